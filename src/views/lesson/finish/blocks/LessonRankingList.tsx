/*
 * Shows the ranking of a lesson with the learner's own points worked in, cut to the rows that the
 * measured height can hold. The fetched rankings pass through `placeLearner`, then the learner's
 * position is looked up in that result, and `fitRows` splits it into the best rows and, where
 * needed, one row set apart below a line. Without rankings or a user id, a spinner or a message
 * takes the place of the rows.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { pointsWon } from '#/models/progress/points';
import { fitRows, placeLearner } from '#/models/ranking/finishRanking';
import type { Rankings } from '#/models/ranking/score';
import { getLessonRankingStatus, getUserRankPosition } from '#/models/ranking/selectors';
import { getUserProfile } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { useLayout } from '#/views/components/hooks/useLayout';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import type { BlockProps } from './blockProps';
import { ITEM_TOTAL_HEIGHT, LessonRankingRow } from './LessonRankingRow';
import { useIsOlderThanFinish } from './useIsOlderThanFinish';

type Props = BlockProps & { rankings: Rankings | undefined };

/** As many rows as fit, the learner's among them. */
export function LessonRankingList({ rankings, lesson, lessonActive, isFinishing }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const { _id, email, userImg } = useAppSelector(getUserProfile);
  // Read only when there is nothing to list, so rankings already at hand stay on screen while new
  // ones load.
  const status = useAppSelector((state) => getLessonRankingStatus(state, lesson._id));
  const isUncounted = useIsOlderThanFinish(rankings, { lesson, isFinishing });
  const { height, onLayout } = useLayout();

  if (!rankings?.length || !_id) {
    return (
      <View onLayout={onLayout} style={[styles.room, styles.empty]}>
        {status === 'loading' ? (
          <GridSpinner size={60} color={mainColor} />
        ) : (
          <Text>{t('global-user:ranking.noResult')}</Text>
        )}
      </View>
    );
  }

  // Points won now are marked as uncounted when the fetched rankings predate this finish. Lessons
  // with external results are never marked so, whatever the age of the rankings.
  const placed = placeLearner(rankings, {
    user: { _id, email, userImg },
    won: pointsWon(lesson, lessonActive),
    isUncounted: isUncounted && !lesson.useExternalResults,
  });
  // Has to be looked up in `placed`, not in `rankings`, since placing the learner can change the
  // order. It counts from 0, as the row's `index` does.
  const position = getUserRankPosition(placed, _id);
  // A height of 390 gives (390 - 10) / 38 = 10 rows. The 10 held back covers the separator, which
  // takes 1 + 2 × 3 = 7.
  const { best, apart } = fitRows(placed, position, Math.floor((height - 10) / ITEM_TOTAL_HEIGHT));

  return (
    <View onLayout={onLayout} style={styles.room}>
      <View style={styles.rows}>
        {best.map((row, index) => (
          <LessonRankingRow key={row._userId} scoreBoard={row} index={index} />
        ))}
        {apart && (
          <>
            <View style={styles.separator} />
            <LessonRankingRow scoreBoard={apart} index={position} />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  // Out of the flow: the rows follow the room, and never widen it.
  rows: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  separator: { height: 1, marginVertical: 3, marginHorizontal: 12, backgroundColor: '#979797' },
});
