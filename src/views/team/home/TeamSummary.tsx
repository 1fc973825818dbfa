/*
 * Sums up a group: a note when it has no users, its statistics, and a button to add a user while
 * there is room. It fetches nothing itself but reads everything from the store by the group's id.
 * The three parts have separate conditions, so one can be absent while the others show.
 */
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import {
  getGlobalStatsForGroup,
  getManagedGroupById,
  getManagerGlobalStats,
  getNbrOfUsersInManagedGroup,
} from '#/models/manager/selectors';
import type { Id } from '#/models/types';
import { getMaxNbrOfUsersInGroup } from '#/models/user/communities';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { useUserForm } from '../useUserForm';
import { TeamSummaryStats } from './TeamSummaryStats';

const AddUserIcon = lineIcon(UserRoundPlus);

export function TeamSummary({ selectedGroupId: groupId }: { selectedGroupId: Id | undefined }) {
  const t = useTranslation();
  // May be undefined, in which case the statistics are left out and the rest still shows.
  const stats = useAppSelector((state) => getGlobalStatsForGroup(getManagerGlobalStats(state), groupId));
  const nbOfUsers = useAppSelector((state) => getNbrOfUsersInManagedGroup(state, groupId));
  const maxNbOfUsers = useAppSelector((state) => getMaxNbrOfUsersInGroup(getManagedGroupById(state, groupId)));
  // The button needs this function; where the hook gives none, it is left out even if the group
  // has room.
  const openForm = useUserForm(groupId);

  // The comparison with the maximum is strict: with a maximum of 10 the button shows at 9 users
  // and is gone at 10. The first test is written `=== 0` so that it yields a boolean; a bare
  // number before `&&` could end up as a child outside a `Text`, which React Native rejects.
  return (
    <View style={styles.summary}>
      {nbOfUsers === 0 && <Text style={styles.noUsers}>{t('global-user:team.summary.noUsers')}</Text>}
      {stats && <TeamSummaryStats globalStats={stats} nbOfUsers={nbOfUsers} maxNbOfUsers={maxNbOfUsers} />}
      {openForm && maxNbOfUsers > nbOfUsers && (
        <RoundedButton
          look="primary"
          text={t('global-user:team.summary.createUser')}
          Icon={AddUserIcon}
          onPress={openForm}
          btnStyle={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { alignItems: 'center', gap: 14, paddingHorizontal: 8, paddingVertical: 14 },
  noUsers: { fontSize: 15, textAlign: 'center', color: darkGrey300 },
  button: { height: 30, maxWidth: '100%', paddingHorizontal: 16 },
});
