import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonProgression } from '#/models/lessons/progression';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { BattleIcon } from '../lessonIcons';
import { getLessonProgressionInfos } from '../lessonLabels';
import { SquareLabel } from './SquareLabel';

type Props = { lesson: Lesson; style?: StyleProp<ViewStyle> };

export function LessonBattleSquare({ style }: Pick<Props, 'style'>) {
  return (
    <View style={[styles.battle, style]}>
      <BattleIcon fill={white} style={styles.battleIcon} />
    </View>
  );
}

export function LessonProgressionBar({ lesson, style }: Props) {
  const { progression, progressColor } = useProgress(lesson);
  return (
    <View style={[styles.row, style]}>
      <SlidingProgressBar progress={progression} barColor={progressColor} containerStyle={styles.track} />
      <Text style={styles.percent}>{`${progression}%`}</Text>
    </View>
  );
}

export function LessonProgressStatusSquare({ lesson, style }: Props) {
  const { progressLabel, progressColor } = useProgress(lesson);
  return progressLabel ? <SquareLabel label={progressLabel} color={progressColor} style={style} /> : null;
}

export function LessonPercentProgressSquare({ lesson, style }: Props) {
  const { progression, progressColor } = useProgress(lesson);
  return <SquareLabel inverted label={`${progression}%`} color={progressColor} style={style} />;
}

function useProgress(lesson: Lesson) {
  const t = useTranslation();
  const { lessonActive } = lesson;
  return {
    progression: getLessonProgression(lesson, lessonActive),
    ...getLessonProgressionInfos({ lesson, lessonActive }, t),
  };
}

const styles = StyleSheet.create({
  battle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: darkGrey500,
  },
  battleIcon: { width: 13, height: 13 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  track: { flex: 1, width: 'auto', height: 6, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  percent: { fontSize: 10, fontWeight: 'bold', color: darkGrey500 },
});
