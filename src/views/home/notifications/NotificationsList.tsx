/*
 * Draws the notifications page and turns a press on an item into a move to another page. The
 * container reads the notifications and their request status from the store, and asks for fresh
 * data when it mounts. A press does not navigate by itself: it goes into a subject, an effect
 * hands it to `findDestination`, and the thunk that comes back is dispatched. The effect lives as
 * long as the screen is focused, so leaving the page also abandons a lookup that is still under
 * way.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { switchMap } from 'rxjs';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { getUserNotificationsSortByDate, getUserNotificationsStatus } from '#/models/notifications/selectors';
import type { UserNotification } from '#/models/notifications/userNotification';
import { refreshDiscussionWatchers } from '#/services/discussions/actions';
import { refreshUserNotifications } from '#/services/notifications/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { useRxSubject } from '#/views/components/hooks/useRxSubject';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import {
  DESKTOP_CONTAINER_ELEVATION,
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_CONTAINER_RADIUS,
} from '#/views/components/page/desktopConstants';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { getElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { findDestination } from './findDestination';
import { NotificationList } from './NotificationList';

export function NotificationsList() {
  const t = useTranslation();
  return (
    <View style={styles.page}>
      <HeaderBar title={t('global-user:header.forum')} showMenuButton={useShowMenuButton()} />
      <DesktopLayout>
        <NotificationCentreContainer />
      </DesktopLayout>
    </View>
  );
}

function NotificationCentreContainer() {
  const dispatch = useAppDispatch();
  const design = useDesign();
  const notifs = useAppSelector(getUserNotificationsSortByDate);
  const status = useAppSelector(getUserNotificationsStatus);
  const isDesktopScreen = useAppSelector(isDesktop);
  const open = useOpenNotification();
  useRefreshOnMount(refreshUserNotifications);
  useRefreshOnMount(refreshDiscussionWatchers);

  // A retry dispatches the same action as the refresh on mount, and its outcome reaches the list
  // through `notifs` and `status`, not through a return value.
  return (
    <NotificationList
      {...{ notifs, design, status }}
      onItemPress={open}
      onRetry={() => fireAndForget(dispatch(refreshUserNotifications()))}
      itemStyle={isDesktopScreen ? styles.desktopItem : styles.item}
      contentContainerStyle={[styles.content, isDesktopScreen && styles.card]}
    />
  );
}

/** A page that is slow to come opens only if the learner is still here, and has pressed nothing else. */
function useOpenNotification() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // The subject stands between the press handler and the effect, so that successive presses form
  // one stream in which a later one can cancel an earlier one.
  const presses = useRxSubject<UserNotification>();

  useEffect(() => {
    // Without focus there is no subscription, so a lookup that ends late finds nobody to navigate
    // for it.
    if (!isFocused) return;
    // `switchMap` drops the running lookup when another notification is pressed: press A, then B
    // before A has answered, and only B can open. `toastOnFailure` sits on the inner observable
    // because an error that reached the outer one would end the stream, and later presses would do
    // nothing.
    const subscription = presses
      .pipe(switchMap((notification) => dispatch(findDestination(notification)).pipe(toastOnFailure())))
      .subscribe((destination) => {
        // `'gone'` is a truthy string, so it has to be told apart before the branch that
        // dispatches. An undefined destination passes both tests and nothing happens.
        if (destination === 'gone')
          toast({ type: TOAST_TYPE.WARNING, text: translate('global-user:track.loadingInacessibleTitle') });
        else if (destination) dispatch(destination);
      });
    // Runs on blur as well as on unmount, since `isFocused` is a dependency. Unsubscribing also
    // cancels the inner lookup.
    return () => subscription.unsubscribe();
  }, [isFocused, presses, dispatch]);

  return (notification: UserNotification) => presses.next(notification);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { paddingVertical: 6, backgroundColor: white },
  item: { paddingHorizontal: 12 },
  desktopItem: { paddingHorizontal: 24 },
  card: {
    marginVertical: DESKTOP_CONTAINER_PADDING,
    marginHorizontal: DESKTOP_CONTAINER_ELEVATION,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    ...getElevationStyle(DESKTOP_CONTAINER_ELEVATION),
  },
});
