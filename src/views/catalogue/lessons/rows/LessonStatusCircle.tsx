import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { Lesson } from '#/models/lessons/lesson';
import { isBattle, isSessionLesson } from '#/models/lessons/lessonFields';
import { lessonNeedCodeActivation } from '#/models/lessons/locks';
import { getLessonProgression } from '#/models/lessons/progression';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { SessionIndicatorIcon } from '#/views/components/icons/SessionIndicatorIcon';
import { Text } from '#/views/components/text/Text';
import { bodyText, dangerousRed500, darkGrey100, validationGreen500, white } from '#/views/components/theme/palette';
import { BattleIcon, CodeActivationIcon, SuccessIcon } from '../lessonIcons';
import { useReadableDuration } from '../useReadableDuration';

type Props = { lesson: Lesson; size: number; mainColor: string; textStyle?: StyleProp<TextStyle> };

/** The most telling fact about a lesson: that it needs a code, its outcome, its kind, or how far the learner is. */
export function LessonStatusCircle(props: Props) {
  const { lesson, size, mainColor } = props;
  const t = useTranslation();
  const half = { width: size / 2, height: size / 2 };

  if (lessonNeedCodeActivation(lesson)) {
    return (
      <Circle size={size} style={styles.locked}>
        <CodeActivationIcon fill={white} style={half} />
      </Circle>
    );
  }
  if (lesson.lessonAchieved) {
    return isLessonSucceeded(lesson.lessonActive, lesson) ? (
      <Circle size={size} label={t('global-user:lesson.progressStatus.success')} style={styles.success}>
        <SuccessIcon fill={validationGreen500} style={half} />
      </Circle>
    ) : (
      <Circle size={size} label={t('global-user:lesson.progressStatus.failure')} style={styles.failure}>
        <CloseIcon fill={dangerousRed500} style={{ width: size / 3, height: size / 3 }} />
      </Circle>
    );
  }
  if (isBattle(lesson)) {
    return (
      <Circle size={size}>
        <BattleIcon fill={mainColor} style={half} />
      </Circle>
    );
  }
  if (isSessionLesson(lesson)) {
    return (
      <Circle size={size} label={t('global-user:sessionWord')} style={{ borderColor: mainColor }}>
        <SessionIndicatorIcon fill={mainColor} style={half} />
      </Circle>
    );
  }
  return <ProgressCircle {...props} />;
}

/** More than 100, so that a lesson under way never looks full. */
const FULL_AT = 115;

function ProgressCircle({ lesson, size, mainColor, textStyle }: Props) {
  const duration = useReadableDuration(lesson);
  const height = (size * getLessonProgression(lesson, lesson.lessonActive)) / FULL_AT;
  return (
    <Circle size={size}>
      {height > 0 && <View style={[styles.fill, { height, backgroundColor: alpha(mainColor, 0.6) }]} />}
      <Text style={[styles.duration, { color: mainColor, fontSize: Math.max(6, 4 + 0.13 * size) }, textStyle]}>
        {duration}
      </Text>
    </Circle>
  );
}

type CircleProps = { size: number; label?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

function Circle({ size, label, style, children }: CircleProps) {
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: darkGrey100,
    backgroundColor: white,
  },
  locked: { borderColor: bodyText, backgroundColor: bodyText },
  success: { borderColor: validationGreen500 },
  failure: { borderColor: dangerousRed500 },
  fill: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  // The fill has the text's own colour.
  duration: { paddingHorizontal: 2, borderRadius: 4, textAlign: 'center', backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
