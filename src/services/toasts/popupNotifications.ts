import type { IPopupNotification } from '#/models/portals/popupNotification';
import { ADD_NOTIFICATION, REMOVE_NOTIFICATION, TUTO_SWIPECARDS } from '#/store/action-types/AppContextActionTypes';
import type { Thunk } from '#/store/types';

export const addNotification =
  (notification: IPopupNotification): Thunk =>
  (dispatch) => {
    dispatch({ type: ADD_NOTIFICATION, notification });
  };

export const removeNotification =
  (index: number): Thunk =>
  (dispatch) => {
    dispatch({ type: REMOVE_NOTIFICATION, index });
  };

export const tutorialSwipecardsSeen = (): Thunk => (dispatch) => {
  dispatch({ type: TUTO_SWIPECARDS });
};
