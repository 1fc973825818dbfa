/*
 * Shows a short ranking on the lesson's start page and opens the full one in a modal. The rankings
 * passed in feed the first rows, the learner's separate row and the modal alike, so nothing is
 * fetched here. The only state is whether the modal is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getUserRank, getUserRankPosition } from '#/models/ranking/selectors';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { LessonStartContentCommonButton } from '#/views/lesson-start/sections/LessonStartContentCommonButton';
import { LessonStartContentSection } from '#/views/lesson-start/sections/LessonStartContentSection';
import { Separator } from '#/views/lesson-start/sections/Separator';
import { RankingItem } from '../RankingItem';
import type { RankingListProps } from '../RankingItemList';
import { RankingModal } from './RankingModal';

/**
 * The learner comes in as `user` here and is handed to the modal as `actualUser`.
 */
type Props = Omit<RankingListProps, 'actualUser'> & { user: RankingListProps['actualUser']; isTablet?: boolean };

/**
 * Sets the rows shown, the position from which the learner gets a separate row, and the length
 * above which the button appears; the three must agree.
 */
const PODIUM = 3;

/** The best three, the learner's own row when it is further down, and a way to the rest. */
export function LessonStartMobileRankingContent({ user, design, rankings, disableItems, isTablet }: Props) {
  const t = useTranslation();
  const [isModalOpen, setIsModalOpen] = useState(false);
  // Compared by identity with the rows below, so it has to be the very object from `rankings`, not
  // a copy.
  const own = getUserRank(rankings, user?._id);

  // The position counts from 0: a learner at 2 is already among the three rows, one at 3 is the
  // first to be added under the separator. With exactly three rankings there is no button, with
  // four there is. The modal is mounted only while open, so its search starts afresh each time,
  // and a failure of the portal resets the flag so that the button can be pressed again.
  return (
    <LessonStartContentSection
      title={t('global-user:ranking.title')}
      description={t('global-user:ranking.lesson.description')}
    >
      <View style={styles.rows}>
        {rankings?.slice(0, PODIUM).map((row, index) => (
          <RankingItem
            key={row._userId}
            user={row}
            design={design}
            disabled={disableItems}
            isCurrentUser={row === own}
            style={index === 0 ? styles.firstRow : styles.row}
          />
        ))}
        {own && getUserRankPosition(rankings, user?._id) >= PODIUM && (
          <>
            <Separator horizontal style={styles.separator} />
            <RankingItem user={own} design={design} disabled={disableItems} isCurrentUser />
          </>
        )}
      </View>
      {(rankings?.length ?? 0) > PODIUM && (
        <LessonStartContentCommonButton
          design={design}
          label={t('global-user:ranking.seeMore')}
          useLargeVersion={isTablet}
          onPress={() => setIsModalOpen(true)}
        />
      )}
      {isModalOpen && (
        <LoggedPortal name="lesson-ranking" onFailure={() => setIsModalOpen(false)}>
          <RankingModal
            rankings={rankings}
            actualUser={user}
            design={design}
            disableItems={disableItems}
            onClose={() => setIsModalOpen(false)}
          />
        </LoggedPortal>
      )}
    </LessonStartContentSection>
  );
}

const styles = StyleSheet.create({
  rows: { marginBottom: 15 },
  firstRow: { marginBottom: 6 },
  row: { marginBottom: 3 },
  separator: { width: '100%', marginVertical: 5 },
});
