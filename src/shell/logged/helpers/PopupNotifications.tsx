import { useEffect, useEffectEvent, useState } from 'react';
import type { IPopupNotification } from '#/models/portals/popupNotification';
import { removeNotification } from '#/services/toasts/popupNotifications';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { PopupNotification } from '#/views/components/toasts/PopupNotification';

/** Shows the queue of pop-up notifications, one at a time. */
export function PopupNotifications() {
  const dispatch = useAppDispatch();
  const notification = useAppSelector((state) => state.notificationSystem.notifications[0]);
  // Most notifications have no id, yet each needs its own timer and its own slide.
  const [closedCount, setClosedCount] = useState(0);

  const close = () => {
    dispatch(removeNotification(0));
    setClosedCount(closedCount + 1);
  };

  return notification ? (
    <Item key={`${notification.id}-${closedCount}`} notification={notification} close={close} />
  ) : null;
}

function Item({ notification, close }: { notification: IPopupNotification; close: () => void }) {
  const { duration } = notification;
  const expire = useEffectEvent(close);

  useEffect(() => {
    if (!duration) return;
    const timer = setTimeout(() => expire(), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  return <PopupNotification {...notification} close={close} />;
}
