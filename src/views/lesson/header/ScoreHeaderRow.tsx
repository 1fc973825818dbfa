/*
 * Lays out the row that `LessonHeader` shows outside battles and challenges: the button on the
 * left, the progress bar in the middle and the points in play on the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { headerHeight } from '#/models/app-context/screenClasses';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getPointsInPlay } from '#/models/progress/points';
import { HeaderSlot } from './HeaderSlot';
import { LessonProgressBar } from './lessonProgress';
import { ChapterCurrentScore } from './score/scoreBadges';

type Props = {
  lesson: Lesson;
  lessonActive: LessonActive | undefined;
  design: Design;
  /**
   * May be `false` or null. The slot then stays empty but as wide as before.
   */
  button: ReactNode;
  /**
   * Hides the points but not their slot, so the progress bar does not shift.
   */
  hideScore?: boolean;
};

/** The way out, the progress and the points, side by side. */
export function ScoreHeaderRow({ lesson, lessonActive, design, button, hideScore }: Props) {
  return (
    <View style={styles.row}>
      <HeaderSlot>{button}</HeaderSlot>
      <LessonProgressBar lesson={lesson} lessonActive={lessonActive} design={design} />
      <HeaderSlot>
        {!hideScore && <ChapterCurrentScore score={getPointsInPlay(lesson, lessonActive)} design={design} />}
      </HeaderSlot>
    </View>
  );
}

/**
 * The slots are 100% high, so they rely on the fixed height set here.
 */
const styles = StyleSheet.create({
  row: { width: '100%', height: headerHeight, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
