/*
 * Holds at most one registration for touches outside a view. Adding stores it, and removing or
 * logging out clears it.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { LOGOUT } from '#/store/ActionTypes';
import { ADD_CLICK_OUTSIDE_DATA, REMOVE_CLICK_OUTSIDE_DATA } from '#/store/action-types/AppContextActionTypes';
import type { LogoutAction } from '#/store/logoutAction';

/**
 * Holds a live view reference and a function, neither of which could be written out and read back.
 */
export type ClickOutsideData = {
  readonly ref: RefObject<View | null>;
  readonly callback: () => void;
  readonly id: string;
};

/** The one view that listens for touches outside itself, if any. Never written to the device. */
export type AppEventsState = { readonly clickOutsideData?: ClickOutsideData };

type Action =
  | { type: typeof ADD_CLICK_OUTSIDE_DATA; payload: ClickOutsideData }
  | { type: typeof REMOVE_CLICK_OUTSIDE_DATA }
  | LogoutAction;

const initialState: AppEventsState = {};

export function appEventsReducer(state = initialState, action: Action): AppEventsState {
  switch (action.type) {
    case ADD_CLICK_OUTSIDE_DATA:
      // A new registration replaces the previous one, whose callback is then no longer held here.
      return { clickOutsideData: action.payload };
    // The action carries no `id`, so it clears whichever registration is current.
    case REMOVE_CLICK_OUTSIDE_DATA:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}
