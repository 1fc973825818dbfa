import { useEffect } from 'react';
import { reportIfOutside } from '#/services/app-context/clickOutside';
import type * as native from './clickOutsideContainer';

/** The document's listeners below see every press, those in overlays too. */
export const routeTouch: typeof native.routeTouch = () => {};

export const useClickOutsideContainerWeb: typeof native.useClickOutsideContainerWeb = ({ ref, callback } = {}) => {
  useEffect(() => {
    if (!ref?.current || !callback) return;
    const onPress = (event: Event) => reportIfOutside({ ref, callback }, event.target);
    document.addEventListener('mousedown', onPress);
    document.addEventListener('touchstart', onPress);
    return () => {
      document.removeEventListener('mousedown', onPress);
      document.removeEventListener('touchstart', onPress);
    };
  }, [ref, callback]);
};

export const useClickOutsideContainer = useClickOutsideContainerWeb;
