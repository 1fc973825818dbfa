import type { GestureResponderEvent } from 'react-native';
import { reportIfOutside } from '#/services/app-context/clickOutside';
import type { ClickOutsideData } from '#/store/slices/system/appEvents';

/** On a device every touch passes the monitor's view on its way down. */
export function routeTouch(listener: ClickOutsideData | undefined, event: GestureResponderEvent) {
  if (listener) reportIfOutside(listener, event.target);
}

/** Only a browser has a document to listen on. */
export function useClickOutsideContainerWeb(_listener: Partial<ClickOutsideData> | undefined) {}

export const useClickOutsideContainer = useClickOutsideContainerWeb;
