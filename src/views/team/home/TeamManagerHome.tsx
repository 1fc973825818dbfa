/*
 * Home of one managed group: the group selector, and under it a spinner, a failure with a retry,
 * or the summary with the user lists. The group's id ties it together. The selector writes it to
 * the route's params, the hook below loads users and statistics for it, and the summary and lists
 * are given the same id. The window's size decides whether those two are stacked or side by side.
 */
import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions, isDesktop } from '#/models/app-context/screenSelectors';
import { getFirstManagedGroupId, getGroupUsers } from '#/models/manager/selectors';
import type { Id } from '#/models/types';
import { isDrawerRoute } from '#/navigation/navigationState';
import { MAIN_STACK_ROUTES } from '#/navigation/routes/routeNames';
import type { TeamManagementStackParams } from '#/navigation/routes/routeParams';
import { fetchManagedUsers, fetchManagedUsersGlobalStats } from '#/services/manager/actions';
import { allOf } from '#/services/request/allOf';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { white } from '#/views/components/theme/palette';
import { TeamUsersTabs } from '../lists/TeamUsersTabs';
import { TeamLoader } from '../TeamLoader';
import type { TeamScreenProps } from '../teamScreenProps';
import { ManagerGroupsSelector } from './ManagerGroupsSelector';
import { TeamSummary } from './TeamSummary';

/** In a lower window the summary would leave no room for the lists beneath it, so it stands beside them. */
const LEAST_STACKED_HEIGHT = 500;

/** One managed group: the one that the route names, else the first. */
export function TeamManagerHome({ route }: TeamScreenProps<'TeamManagementHome'>) {
  const t = useTranslation();
  const navigation = useNavigation<NavigationProp<TeamManagementStackParams, 'TeamManagementHome'>>();
  const isCard = useAppSelector(isDesktop);
  // The selector returns a boolean and not the height, so resizing matters only when it crosses
  // the limit: 499 is low, 500 is not.
  const isLow = useAppSelector((state) => getWindowDimensions(state).height < LEAST_STACKED_HEIGHT);
  const groupId = useAppSelector((state) => route.params?.groupId ?? getFirstManagedGroupId(state));
  const { isLoading, isMissing, retry } = useGroupLoad(groupId);

  // Loading is tested before failure, so the failure message never shows during a load.
  return (
    <View style={styles.page}>
      <HeaderBar
        title={t('global-user:header.team')}
        showMenuButton={isDrawerRoute({ routeName: MAIN_STACK_ROUTES.TeamManagement, navigation })}
      />
      <DesktopLayout>
        <View style={[styles.page, isCard && desktopCardStyle]}>
          <ManagerGroupsSelector
            selectedGroupId={groupId}
            onChoose={(chosen) => navigation.setParams({ groupId: chosen })}
          />
          {isLoading ? (
            <TeamLoader />
          ) : isMissing ? (
            <LoadFailure onRetry={retry} />
          ) : (
            <View style={[styles.body, isLow && styles.row]}>
              <ScrollView style={isLow ? styles.body : styles.summary}>
                <TeamSummary selectedGroupId={groupId} />
              </ScrollView>
              <TeamUsersTabs selectedGroupId={groupId} />
            </View>
          )}
        </View>
      </DesktopLayout>
    </View>
  );
}

/**
 * The store holds the users of one group at a time. So this screen doesn't begin to fetch while it lies under another,
 * as it does after a link, and fetches again when it finds that the other one has replaced its users.
 */
function useGroupLoad(groupId: Id | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Undefined means that the store doesn't hold this group's users. A group with an empty list
  // counts as loaded.
  const hasUsers = useAppSelector((state) => getGroupUsers(state, groupId) !== undefined);
  // False for a screen that is mounted beneath another, which holds its fetch back until it gets
  // the focus.
  const [wasWanted, setWasWanted] = useState(isFocused);
  // Focus makes the group wanted. Without focus it stays wanted as long as its users are in the
  // store, so coming back to them changes nothing. Once they are replaced it turns false and stays
  // so, and the next focus takes the load's key from undefined to the id again, which starts a new
  // fetch.
  const isWanted = isFocused || (wasWanted && hasUsers);
  // Setting state during render makes React render again at once, before the screen is painted.
  // The condition ends this after one round, since the second pass computes the same `isWanted`.
  if (isWanted !== wasWanted) setWasWanted(isWanted);

  const groupIds = groupId ? [groupId] : [];
  // An undefined key stands for nothing to load. The two fetches count as one load.
  const load = useLoad(isWanted ? groupId : undefined, () =>
    allOf(dispatch(fetchManagedUsers(groupIds)), dispatch(fetchManagedUsersGlobalStats(groupIds))),
  );
  // A failed load with users still in the store isn't shown as a failure: the lists stay on
  // screen.
  return { ...load, isMissing: load.hasFailed && !hasUsers };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  body: { flex: 1 },
  row: { flexDirection: 'row' },
  summary: { flexGrow: 0, flexShrink: 0 },
});
