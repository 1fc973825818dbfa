import { StatusBar } from 'react-native';
import { measureWindow } from '#/models/app-context/screenClasses';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import type { Id } from '#/models/types';
import { HIDE_DISPLAY_CGUS, PULL_LESSONS_FROM_DB, SHOW_DISPLAY_CGUS } from '#/store/ActionTypes';
import * as Types from '#/store/action-types/AppContextActionTypes';
import type { PermissionModalProps } from '#/store/slices/account/appContextNatif';
import type { Thunk } from '#/store/types';

export const changeAppState = (appState: string) => ({ type: Types.APP_STATE_CHANGE, appState }) as const;

export const computeWindowBreakPoint = () =>
  ({ type: Types.SCREEN_BREAK_POINTS_CHANGED, windowDimensions: measureWindow() }) as const;

export const changeUserActiveState = (isActive: boolean) =>
  ({ type: Types.CHANGE_USER_ACTIVITY_STATE, isActive }) as const;

export const changeIsUsingMedia = (used: boolean) => ({ type: Types.CHANGE_IS_USING_MEDIA, used }) as const;

export const updateRefreshKey = () => ({ type: Types.UPDATE_REFRESH_KEY, forceRefreshKey: Date.now() }) as const;

/** Asks the device's chapter cache for the lesson's chapters. */
export const lessonDisplayed = (lessonId: Id) => ({ type: PULL_LESSONS_FROM_DB, lessonId }) as const;

/** The signed-in shell opens the link for as long as it is set. */
export const linkPressed = (href: string) => ({ type: Types.LINK_PRESSED, href }) as const;
export const linkUnPressed = () => ({ type: Types.LINK_PRESSED, href: null }) as const;

export const saveMergeToken = (token: string) => ({ type: Types.SAVE_MERGE_TOKEN, token }) as const;
export const removeMergeToken = () => ({ type: Types.REMOVE_MERGE_TOKEN }) as const;

export const showPermissionModal = (props: PermissionModalProps) =>
  ({ type: Types.SHOW_PERMISSION_MODAL, props }) as const;
export const hidePermissionModal = () => ({ type: Types.HIDE_PERMISSION_MODAL }) as const;

export const showSearch = () => ({ type: Types.TOGGLE_SEARCH, display: true }) as const;
export const hideSearch = () => ({ type: Types.TOGGLE_SEARCH, display: false }) as const;

export const toggleSearch = (): Thunk => (dispatch, getState) => {
  dispatch({ type: Types.TOGGLE_SEARCH, display: !getState().appContextNatif.showSearch });
};

/** Opens or closes the terms of use, for reading only. */
export const toggleCgusDisplay = (): Thunk => (dispatch, getState) => {
  dispatch({ type: getState().appContext.displayCgus ? HIDE_DISPLAY_CGUS : SHOW_DISPLAY_CGUS });
};

export const toggleIsSharedDevice =
  (value?: boolean): Thunk =>
  (dispatch, getState) => {
    dispatch({ type: Types.CHANGE_IS_SHARED_DEVICE, isSharedDevice: value ?? !isSharedDevice(getState()) });
  };

export const toggleNeedLoginModal = (show: boolean) => ({ type: Types.TOGGLE_NEED_LOGIN_MODAL, show }) as const;

/** Without a value, the modal stays as it is. */
export const toggleIdentityCheckModal =
  (show?: boolean): Thunk =>
  (dispatch, getState) => {
    const isShown = getState().appContextNatif.showIdentityCheckModal;
    dispatch({ type: Types.TOGGLE_IDENTITY_CHECK_MODAL, show: show ?? isShown });
  };

export const freezeDimensions = () => ({ type: Types.FREEZE_DIMENSIONS, freeze: true }) as const;
export const unFreezeDimensions = () => ({ type: Types.FREEZE_DIMENSIONS, freeze: false }) as const;

/** The size is frozen first and released last, so that the screens below keep their layout while the window turns. */
export const openFullScreen = (): Thunk => (dispatch) => {
  dispatch(freezeDimensions());
  dispatch({ type: Types.TOGGLE_FULL_SCREEN, fullScreenOpen: true });
  StatusBar.setHidden(true);
};

export const disableFullScreen = (): Thunk => (dispatch) => {
  dispatch({ type: Types.TOGGLE_FULL_SCREEN, fullScreenOpen: false });
  dispatch(unFreezeDimensions());
  StatusBar.setHidden(false);
};

export const toggleFullScreen = (): Thunk => (dispatch, getState) =>
  dispatch(getFullScreenOpen(getState()) ? disableFullScreen() : openFullScreen());
