/*
 * Connects the device's push messages to the app, and renders nothing except a loader while a
 * notification is being followed. If push is available and the organisation allows it, one effect
 * registers the device and displays messages that arrive in front, while the other follows the
 * notification that started the app and those opened later. What the second has under way hangs on
 * one subscription, so an unmount stops it and clears the loader.
 */
import { useEffect, useState } from 'react';
import { Subscription } from 'rxjs';
import { doNotUseFirebase } from '#/models/app-context/memberOptions';
import { type PushMessage, pushMessages } from '#/platform/push/pushMessages';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { saveFcmToken } from '#/services/push/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppStore } from '#/store/hooks';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { NotificationLoadingModal } from './NotificationLoadingModal';
import { getDestinationText, openNotificationDestination } from './openNotificationDestination';

const OPENING_DELAY_MS = 100;

/** Registers the device, and follows the notifications that are opened. */
export function PushNotificationsHandler() {
  const { dispatch, getState } = useAppStore();
  // Decided once per mount: a later change of the option has no effect until the component is
  // mounted anew.
  const [isOn] = useState(() => pushMessages.isAvailable() && !doNotUseFirebase(getState()));
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isOn) return;
    dispatch(registerDevice());
    return pushMessages.onMessage(({ notification, data }) => {
      if (!notification) return;
      const { title, body } = notification;
      pushMessages.display({ title, body, data }).catch(warn('Failed to display a notification'));
    });
  }, [dispatch, isOn]);

  useEffect(() => {
    if (!isOn) return;
    // What a change of organisation interrupts opens nothing, and its loader must not stay.
    const work = new Subscription(() => setIsLoading(false));
    const open = (message: PushMessage | undefined) => {
      // The promise of the initial notification cannot be cancelled and may answer after the
      // unmount, hence the check on closed. A message without destination text ends here too,
      // before any loader is shown.
      if (work.closed || !message || !getDestinationText(message)) return;
      setIsLoading(true);
      const follow = () => {
        // The loader is hidden by a teardown, which runs on completion, failure and unsubscription
        // alike. If the opening has already finished when the teardown is added, as it can for a
        // page that needs no fetch, it runs at once.
        const opening = fireAndForget(dispatch(openNotificationDestination(message)));
        opening.add(() => setIsLoading(false));
        work.add(opening);
      };
      work.add(runAfterInteractionsWithDelay(follow, OPENING_DELAY_MS));
    };

    pushMessages.takeInitialNotification().then(open, warn('Failed to get initial notification'));
    work.add(pushMessages.onOpened(open));
    return () => work.unsubscribe();
  }, [dispatch, isOn]);

  // Closing the loader only hides it; the opening goes on and may still navigate.
  return isLoading ? <NotificationLoadingModal onClose={() => setIsLoading(false)} /> : null;
}

const registerDevice = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Taken before the first wait, since the learner may sign out or change while the permission is
  // asked. A token that arrives after that is not saved.
  const isSameSession = watchSession(getState);
  // First: android asks for the permission only once the app has a channel.
  await pushMessages.createChannel().catch(warn('Failed to create the notification channel'));
  // A refusal or failure is only logged, and the token is still asked for.
  await pushMessages.requestPermission().catch(warn('Failed to request notification permission'));
  const token = await pushMessages.getToken().catch(warn('Failed to request notification token'));
  if (token && isSameSession()) fireAndForget(dispatch(saveFcmToken(token)));
};

/**
 * The handler it returns gives undefined, so a failed token request leaves token empty and nothing
 * is saved.
 */
const warn = (text: string) => () => console.warn(text);
