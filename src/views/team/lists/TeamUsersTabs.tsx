/*
 * Shows a group's users as three lists, one to a page, under a tab bar of its own. The index held
 * here drives both: a change of page and a press on a tab each set it, and from it follow the page
 * shown and the tab marked. A list is mounted when its page is first reached, and the pages other
 * than the current one are wrapped as inert.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { useTranslation } from '#/i18n/useTranslation';
import { getGroupUsers, getNbrOfUsersInManagedGroup } from '#/models/manager/selectors';
import type { Id } from '#/models/types';
import { KEYBOARD_DISMISS_MODE, UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { black, darkGrey300, divider } from '#/views/components/theme/palette';
import { TeamUsersAll, TeamUsersInactive, TeamUsersTop } from './teamUserLists';

/**
 * Each key is also the end of a translation's name, so renaming one calls for a new text. The
 * array stays outside the component because the current page is found by object identity, which
 * fresh objects at each render would upset.
 */
const ROUTES = [
  { key: 'All', List: TeamUsersAll } as const,
  { key: 'Top', List: TeamUsersTop } as const,
  { key: 'Inactive', List: TeamUsersInactive } as const,
];

export function TeamUsersTabs({ selectedGroupId }: { selectedGroupId: Id | undefined }) {
  const [index, setIndex] = useState(0);
  // Undefined as long as the group's users are not there, even if their number is known, and the
  // tab then shows no count. An empty list is truthy, so a group of nobody still gets its number,
  // and the tab bar shows a 0 too.
  const count = useAppSelector(
    (state) => getGroupUsers(state, selectedGroupId) && getNbrOfUsersInManagedGroup(state, selectedGroupId),
  );
  return (
    <TabView
      lazy
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderTabBar={() => <TabBar index={index} count={count} onPress={setIndex} />}
      renderScene={({ route }) => (
        <Inert when={route !== ROUTES[index]}>
          <route.List selectedGroupId={selectedGroupId} />
        </Inert>
      )}
      style={UNSCROLLABLE}
    />
  );
}

function TabBar({ index, count, onPress }: { index: number; count?: number; onPress: (index: number) => void }) {
  const t = useTranslation();
  return (
    <View role="tablist" style={styles.bar}>
      {ROUTES.map(({ key }, position) => (
        <Tab key={key} isActive={position === index} onPress={() => onPress(position)} style={styles.tab}>
          <Text numberOfLines={1} style={[styles.label, position === index && styles.current]}>
            {t(`global-user:team.users.${key}`)}
            {key === 'All' && count !== undefined && <Text style={styles.count}>{` (${count})`}</Text>}
          </Text>
        </Tab>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 40, borderTopWidth: 1, borderBottomWidth: 1, borderColor: divider },
  tab: { flex: 1, borderBottomWidth: 3 },
  label: { fontSize: 14, color: darkGrey300 },
  current: { fontWeight: 'bold', color: black },
  count: { fontSize: 11 },
});
