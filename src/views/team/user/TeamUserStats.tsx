/*
 * Loads one user's details and track statistics, and shows them as a list of tracks under a block
 * of summary cards. Data flows from the route's ids to the store selectors, then through the
 * search filter to the list. The search text lives here because the page header edits it while
 * both the list and its own header depend on it. Anything already in the store is shown at once,
 * and the loader or the failure message takes only the place of what is absent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { ManagedUser } from '#/models/manager/managedUser';
import { getManagedUser, getManagedUserTracksStats } from '#/models/manager/selectors';
import { selectTracksStatsFromSearch } from '#/models/manager/trackSearch';
import type { Id } from '#/models/types';
import { fetchManagedUserStats, fetchSingleManagedUser } from '#/services/manager/actions';
import { allOf } from '#/services/request/allOf';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DESKTOP_SMALL_CONTAINER_WIDTH } from '#/views/components/page/desktopConstants';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TeamLoader } from '../TeamLoader';
import type { TeamScreenProps } from '../teamScreenProps';
import { TeamUserExpirationWarning } from './TeamUserExpirationWarning';
import { TeamUserStatsHeader } from './TeamUserStatsHeader';
import { TeamUserSummary } from './TeamUserSummary';
import { TeamUserTimeStats } from './TeamUserTimeStats';
import { TeamUserTracksStats } from './TeamUserTracksStats';

/** The report on one user of a managed group. */
export function TeamUserStats({ route }: TeamScreenProps<'TeamManagementUserStats'>) {
  const { groupId, userId } = route.params;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  // An empty string means no search: the summary blocks show again and no message about missing
  // results appears.
  const [search, setSearch] = useState('');
  const user = useAppSelector((state) => getManagedUser(state, groupId, userId));
  const tracks = useAppSelector((state) => getManagedUserTracksStats(state, groupId, userId));
  // Both ids are in the key, so the same user in another group counts as a different load. The two
  // requests are joined by `allOf` into one, which gives a single loading state, a single failure
  // and a single retry.
  const load = useLoad(`${groupId} ${userId}`, () =>
    allOf(
      dispatch(fetchSingleManagedUser({ userGroupId: groupId, userId })),
      dispatch(fetchManagedUserStats(groupId, userId)),
    ),
  );

  // Its length is read below even before `tracks` has arrived.
  const found = selectTracksStatsFromSearch(tracks, search);
  // Loading is tested before failure, so the loader wins if both are set. Null once the load is
  // over without failure.
  const pending = load.isLoading ? <TeamLoader /> : load.hasFailed ? <LoadFailure onRetry={load.retry} /> : null;
  // Without a search, a user who has no tracks gets no message.
  const noMatch = search ? <Text style={styles.noMatch}>{t('global-user:team.users.searchNoResults')}</Text> : null;

  // With a user but no `tracks`, the summary shows and `pending` stands where the tracks will be.
  // Once `tracks` is there, an empty list can only mean no match or no track, hence `noMatch`. The
  // list header is passed as an element, not as an inline component, which would be a new type on
  // each keystroke and remount its children.
  return (
    <View style={styles.page}>
      <TeamUserStatsHeader
        title={t('global-user:header.teamUser')}
        placeholder={t('global-user:team.users.searchPlaceholder')}
        search={search}
        onSearch={setSearch}
      />
      <View style={[styles.body, { backgroundColor: alpha(mainColor, 0.06) }]}>
        <View style={styles.column}>
          {user || tracks ? (
            <TeamUserTracksStats
              tracksStats={found}
              ListHeaderComponent={
                <TeamUserStatsListHeader
                  {...{ groupId, userId, user }}
                  isSearching={Boolean(search)}
                  hasTracks={found.length > 0}
                />
              }
              ListEmptyComponent={tracks ? noMatch : pending}
            />
          ) : (
            pending
          )}
        </View>
      </View>
    </View>
  );
}

type HeaderProps = { groupId: Id; userId: Id; user?: ManagedUser; isSearching: boolean; hasTracks: boolean };

/**
 * Typed text, not the mere opening of the search field, removes the summary blocks and brings the
 * matches to the top. Removing them unmounts the time statistics, which start afresh when the text
 * is cleared. The section title follows the filtered tracks, so it goes when nothing matches.
 */
function TeamUserStatsListHeader({ groupId, userId, user, isSearching, hasTracks }: HeaderProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <View style={styles.blocks}>
      {!isSearching && (
        <>
          {user && <TeamUserExpirationWarning groupId={groupId} user={user} />}
          {user && <TeamUserSummary groupId={groupId} managedUser={user} />}
          <TeamUserTimeStats key={userId} userId={userId} />
        </>
      )}
      {hasTracks && <SectionTitle title={t('global-user:team.users.followedTracks')} barColor={mainColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  body: { flex: 1, alignItems: 'center' },
  column: { flex: 1, width: '100%', maxWidth: DESKTOP_SMALL_CONTAINER_WIDTH, backgroundColor: white },
  blocks: { gap: 24 },
  noMatch: { padding: 24, fontSize: 15, textAlign: 'center', color: darkGrey300 },
});
