/*
 * Provides the three lists of a group's users: all by deactivation, the best by capsules, and the
 * inactive. Each takes the users from the store, sorts or filters them, and hands the result to
 * one shared list, which draws the rows or a message when there are none. Flags passed along
 * decide whether rows show a rank or the last connection. The clock ticks by the minute, but
 * sorting and rows use the start of the day.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import type { ManagedUser } from '#/models/manager/managedUser';
import { getGroupUsers } from '#/models/manager/selectors';
import { filterInactiveUsers, sortByDeactivation, sortByNbCapsules } from '#/models/manager/userLists';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { useMinute } from '#/views/components/hooks/useMinute';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ROW_HEIGHT, TeamUserRow } from './TeamUserRow';

type Props = { selectedGroupId: Id | undefined };

export function TeamUsersAll({ selectedGroupId }: Props) {
  // The same number from midnight to midnight, local time: 14:35 and 14:36 both give 00:00. The
  // order can thus change with the day, not with each tick.
  const today = useToday();
  const users = useAppSelector((state) => sortByDeactivation(getGroupUsers(state, selectedGroupId), today));
  return <UserList users={users} selectedGroupId={selectedGroupId} />;
}

export function TeamUsersTop({ selectedGroupId }: Props) {
  const users = useAppSelector((state) => sortByNbCapsules(getGroupUsers(state, selectedGroupId)));
  return <UserList users={users} selectedGroupId={selectedGroupId} isRanked />;
}

export function TeamUsersInactive({ selectedGroupId }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const everybody = useAppSelector((state) => getGroupUsers(state, selectedGroupId));
  // Unlike the rows, the filter gets the current minute, so someone can enter this list in the
  // course of the day.
  const users = filterInactiveUsers(everybody, useMinute());

  // Tells a group in which nobody is inactive from one without users. With 12 users and none
  // inactive this message appears; an empty group goes on to the shared list, which has its own
  // text for that.
  if (users.length === 0 && !isEmpty(everybody)) {
    const texts = 'global-user:team.users.noInactiveUsersMessage';
    return <NobodyListed title={t(`${texts}.title`)} text={t(`${texts}.subTitle`)} />;
  }
  return (
    <>
      {users.length > 0 && (
        <Text style={[styles.banner, { color: mainColorText, backgroundColor: mainColor }]}>
          {t('global-user:team.inactive.headerInfos')}
        </Text>
      )}
      <UserList users={users} selectedGroupId={selectedGroupId} dated />
    </>
  );
}

/**
 * With isRanked, a user's position becomes the rank, so the users must arrive already sorted, best
 * first.
 */
type ListProps = Props & { users: readonly ManagedUser[]; isRanked?: boolean; dated?: boolean };

function UserList({ users, selectedGroupId, isRanked, dated }: ListProps) {
  const t = useTranslation();
  const today = useToday();
  // Comes after the hooks, whose order React needs unchanged between renders. It also narrows the
  // group's id, which the rows require.
  if (!selectedGroupId || users.length === 0)
    return <NobodyListed title={t('global-user:team.summary.noUsersStats')} />;
  // The fixed height lets the list place a row without measuring it: the one at index 10 starts at
  // 720. This holds only while nothing else, such as a header or a gap, stands between the rows.
  // Ranks are the index plus 1, since the row treats 0 as no rank.
  return (
    <UniversalFlatlist
      data={users}
      keyExtractor={({ _userId }) => _userId}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialNumToRender={6}
      maxToRenderPerBatch={10}
      windowSize={5}
      renderItem={({ item, index }) => (
        <TeamUserRow
          managedUser={item}
          selectedGroupId={selectedGroupId}
          rank={isRanked ? index + 1 : undefined}
          dated={dated}
          now={today}
        />
      )}
    />
  );
}

function NobodyListed({ title, text }: { title: string; text?: string }) {
  const { mainColor } = useDesign();
  return (
    <View style={styles.nobody}>
      <Text style={[styles.title, { color: mainColor }]}>{title}</Text>
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  );
}

/** Its first moment: the lists are about days, and are drawn again with each. */
const useToday = () => dayjs(useMinute()).startOf('day').valueOf();

const styles = StyleSheet.create({
  banner: { padding: 6, fontSize: 11, textAlign: 'center' },
  nobody: { gap: 8, padding: 32 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: darkGrey300 },
});
