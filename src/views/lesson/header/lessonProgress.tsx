import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonProgression } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getPointsInPlay } from '#/models/progress/points';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { CurrentScore } from './score/scoreBadges';

type Props = { lesson: Lesson; lessonActive: LessonActive | undefined; design: Design };

export function LessonProgressBar({ lesson, lessonActive, design, style }: Props & { style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const progress = getLessonProgression(lesson, lessonActive);
  return (
    <View style={[styles.bar, style]}>
      <SlidingProgressBar
        progress={progress}
        label={t('global-user:lesson.finish.progressionTitle')}
        barColor={design.mainColor}
        containerStyle={styles.track}
      />
    </View>
  );
}

export function LessonProgressWithScore(props: Props) {
  return (
    <View style={styles.row}>
      <LessonProgressBar {...props} />
      <CurrentScore score={getPointsInPlay(props.lesson, props.lessonActive)} design={props.design} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1 },
  track: { height: 10 },
  row: { flex: 1, height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
});
