import type { View } from 'react-native';
import { createClientId } from '#/models/ids';
import { ADD_CLICK_OUTSIDE_DATA, REMOVE_CLICK_OUTSIDE_DATA } from '#/store/action-types/AppContextActionTypes';
import type { ClickOutsideData } from '#/store/slices/system/appEvents';
import type { RootState, Thunk } from '#/store/types';

export const getClickOutsideData = (state: RootState) => state.appEvents.clickOutsideData;

/** Makes this view the one that hears of touches outside itself. Returns what ends that, unless another has taken over. */
export const addClickOutsideData =
  ({ ref, callback }: Omit<ClickOutsideData, 'id'>): Thunk<() => void> =>
  (dispatch, getState) => {
    const id = createClientId();
    dispatch({ type: ADD_CLICK_OUTSIDE_DATA, payload: { ref, callback, id } });
    return () => {
      if (getClickOutsideData(getState())?.id === id) dispatch(removeClickOutsideData());
    };
  };

export const removeClickOutsideData = (): Thunk => (dispatch) => {
  dispatch({ type: REMOVE_CLICK_OUTSIDE_DATA });
};

/** Calls the listener unless `touched` lies within its view. Native views and web elements both answer `contains`. */
export function reportIfOutside({ ref, callback }: Omit<ClickOutsideData, 'id'>, touched: unknown) {
  const view: (View & { contains?(other: unknown): boolean }) | null = ref.current;
  if (!view?.contains?.(touched)) callback();
}
