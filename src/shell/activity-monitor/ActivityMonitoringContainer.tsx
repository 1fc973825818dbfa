/*
 * Wraps the app in a view that notices interaction without consuming it. A touch that starts is
 * first routed to the click-outside data and then counted as activity; moves only count as
 * activity. Independently of touches, an interval pulses the running activities while the view is
 * mounted.
 */
import { type ReactNode, useEffect } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { PULSE_INTERVAL_MS } from '#/models/activities/userActivity';
import { updateUserActivitiesLastPulseTimestamp } from '#/services/activities/pulse';
import { getClickOutsideData } from '#/services/app-context/clickOutside';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { routeTouch, useClickOutsideContainerWeb } from '#/views/components/hooks/clickOutsideContainer';
import { useInactivityTimer } from './useInactivityTimer';

/** Sees every touch in the app before the view that it is meant for, and never takes one. */
export function ActivityMonitoringContainer({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const clickOutside = useAppSelector(getClickOutsideData);
  const onInteraction = useInactivityTimer();
  useClickOutsideContainerWeb(clickOutside);

  useEffect(() => {
    const pulse = setInterval(() => dispatch(updateUserActivitiesLastPulseTimestamp()), PULSE_INTERVAL_MS);
    return () => clearInterval(pulse);
  }, [dispatch]);

  // Answering false refuses the responder role, so the children still get the gesture. Answering
  // true would take it away from them.
  function onTouchMove() {
    onInteraction();
    return false;
  }

  function onTouchStart(event: GestureResponderEvent) {
    routeTouch(clickOutside, event);
    return onTouchMove();
  }

  // `collapsable={false}` keeps the native view from being flattened away. `onPointerMove` adds
  // mouse moves without a pressed button, which the responder handlers do not report.
  return (
    <View
      collapsable={false}
      style={styles.container}
      onStartShouldSetResponderCapture={onTouchStart}
      onMoveShouldSetResponderCapture={onTouchMove}
      onPointerMove={onInteraction}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
});
