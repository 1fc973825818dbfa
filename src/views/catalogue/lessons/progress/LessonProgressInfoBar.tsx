import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { isBattle, isSessionLesson } from '#/models/lessons/lessonFields';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { kelvoraBlue500, newNeutral00, white } from '#/views/components/theme/palette';
import { LessonDurationLine, LessonScoreLine, LessonSessionLine } from '../info/infoLines';
import { OpenIcon } from '../lessonIcons';
import { type LessonPressHandler, useOpenLesson } from '../useOpenLesson';
import {
  LessonBattleSquare,
  LessonPercentProgressSquare,
  LessonProgressionBar,
  LessonProgressStatusSquare,
} from './progressPieces';

export const LessonProgressInfoBarTypes = { FULL: 'full', NORMAL: 'normal', SHRINKED: 'shrinked' } as const;

type Props = {
  lesson: Lesson;
  type?: (typeof LessonProgressInfoBarTypes)[keyof typeof LessonProgressInfoBarTypes];
  /** For the button of the full bar. */
  onPress?: LessonPressHandler;
  style?: StyleProp<ViewStyle>;
};

export function LessonProgressInfoBar(props: Props) {
  if (props.type === LessonProgressInfoBarTypes.FULL) return <FullBar {...props} />;
  return props.type === LessonProgressInfoBarTypes.SHRINKED ? <ShrinkedBar {...props} /> : <NormalBar {...props} />;
}

function FullBar({ lesson, onPress, style }: Props) {
  const t = useTranslation();
  const open = useOpenLesson(lesson, onPress);
  return (
    <View style={[styles.row, styles.framed, styles.full, style]}>
      <KindAndDuration lesson={lesson} />
      {!isSessionLesson(lesson) && <LessonScoreLine lesson={lesson} textStyle={styles.text} />}
      <LessonProgressionBar lesson={lesson} />
      <LessonProgressStatusSquare lesson={lesson} />
      <RoundedButton
        accessibilityLabel={t('global-user:start')}
        Icon={OpenIcon}
        iconPosition="right"
        iconColor={white}
        iconStyle={styles.buttonIcon}
        bgColor={kelvoraBlue500}
        btnStyle={styles.button}
        onPress={open}
      />
    </View>
  );
}

function NormalBar({ lesson, style }: Props) {
  return (
    <View style={[styles.row, styles.framed, styles.normal, style]}>
      <View style={[styles.row, styles.shrinking]}>
        <KindAndDuration lesson={lesson} />
      </View>
      <View style={styles.row}>
        <LessonPercentProgressSquare lesson={lesson} />
        <LessonProgressStatusSquare lesson={lesson} />
      </View>
    </View>
  );
}

function ShrinkedBar({ lesson, style }: Props) {
  return (
    <View style={[styles.row, style]}>
      {isBattle(lesson) && <LessonBattleSquare />}
      <LessonDurationLine lesson={lesson} style={styles.shrinking} textStyle={styles.text} />
      <LessonPercentProgressSquare lesson={lesson} />
    </View>
  );
}

function KindAndDuration({ lesson }: { lesson: Lesson }) {
  return (
    <>
      {isBattle(lesson) && <LessonBattleSquare />}
      {isSessionLesson(lesson) ? (
        <LessonSessionLine iconColor={kelvoraBlue500} textColor={kelvoraBlue500} textStyle={styles.text} />
      ) : (
        <LessonDurationLine lesson={lesson} style={styles.shrinking} textStyle={styles.text} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  shrinking: { flexShrink: 1 },
  framed: { borderRadius: 6, backgroundColor: newNeutral00 },
  full: { height: 44, gap: 12, paddingHorizontal: 10 },
  normal: { height: 34, paddingHorizontal: 6 },
  text: { fontSize: 10, fontWeight: 'bold' },
  button: { width: 28, height: 28, paddingHorizontal: 0 },
  buttonIcon: { width: 12, height: 12 },
});
