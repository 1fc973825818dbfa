import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { addClickOutsideData, removeClickOutsideData } from '#/services/app-context/clickOutside';
import { useAppDispatch } from '#/store/hooks';

/** While `enable` holds, a touch outside the view that has `ref` calls the `callback` of the moment it was enabled. */
export function useClickOutside({ enable, callback }: { enable: boolean; callback: () => void }) {
  const dispatch = useAppDispatch();
  const ref = useRef<View>(null);
  const listen = useEffectEvent(() => dispatch(addClickOutsideData({ ref, callback })));

  useEffect(() => (enable ? listen() : undefined), [enable]);

  return { ref, remove: () => dispatch(removeClickOutsideData()) };
}
