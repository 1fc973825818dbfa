import type { Filters } from '#/models/app-context/filters';
import { isMultiAccountApp } from '#/models/app-context/flavours';
import { measureWindow, type WindowMetrics } from '#/models/app-context/screenClasses';
import type { FilterKey, FilterName, FilterValue } from '#/models/filters/filterKeys';
import { isDeepEqual, mergeDeep } from '#/models/helpers/mergeDeep';
import { getOriginalOwnerMemberId } from '#/models/launch/originalOwner';
import type { Id } from '#/models/types';
import type { Permission, PermissionResult } from '#/platform/system/permissions';
import {
  CHANGE_OWNER_MEMBER_ID,
  CLEAR_PARENT_CONFIG,
  CREATE_USER,
  INIT_APP_FLAVOUR,
  SAVE_FCM_TOKEN,
  SET_OWNER_MEMBER_ID,
} from '#/store/ActionTypes';
import * as Types from '#/store/action-types/AppContextActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { rejectLoading, resolve } from '#/store/requestActions';

/** The device, and how it is being used. */
export type AppContextNatifState = {
  readonly _ownerMemberId?: Id | null;
  readonly appFlavour?: string;
  readonly locale?: string;
  readonly preferredLocale?: string;
  readonly mergeToken: string | null;
  /** The push key that the server was last sent. */
  readonly currentFCMKey: string | null;

  readonly windowDimensions: WindowMetrics;
  readonly frozenDimensions: WindowMetrics | null;
  readonly fullScreenOpen?: boolean;

  readonly appState: string;
  readonly userIsActive: boolean;
  readonly usingMedia: boolean;
  /** When the app last left the foreground. */
  readonly lastTimeUserWasActive: number | null;

  /** The user's own answer: `null` until there is one. */
  readonly isSharedDevice: boolean | null;
  readonly showNeedLoginModal: boolean;
  readonly showIdentityCheckModal: boolean;

  readonly showPermissionModal: boolean;
  readonly permissionModalProps: PermissionModalProps | null;
  readonly filters: Readonly<Partial<Record<FilterKey, Filters>>>;
  readonly followLink?: string | null;
  readonly showSearch?: boolean;
  readonly tutoSwipcards?: boolean;
  readonly 'global-loading'?: boolean;
  readonly forceRefreshKey?: number;
};

export type PermissionModalProps = {
  readonly permissions: readonly Permission[];
  readonly permissionsStatus?: PermissionResult;
  readonly onValidate?: () => void;
  readonly onCancel?: (props: PermissionModalProps) => void;
};

type Action =
  | { type: typeof CHANGE_OWNER_MEMBER_ID | typeof SET_OWNER_MEMBER_ID; _ownerMemberId: Id | null | undefined }
  | { type: typeof CLEAR_PARENT_CONFIG }
  | { type: typeof INIT_APP_FLAVOUR; appFlavour: string | undefined }
  | { type: typeof Types.CHANGE_LOCALE | typeof Types.CHANGE_PREFERRED_LOCALE; locale: string | undefined }
  | { type: typeof Types.SAVE_MERGE_TOKEN; token: string }
  | { type: typeof Types.REMOVE_MERGE_TOKEN }
  | { type: typeof SAVE_FCM_TOKEN; originalData: { token: string } }
  | { type: typeof Types.SCREEN_BREAK_POINTS_CHANGED; windowDimensions: WindowMetrics }
  | { type: typeof Types.FREEZE_DIMENSIONS; freeze: boolean }
  | { type: typeof Types.TOGGLE_FULL_SCREEN; fullScreenOpen: boolean }
  | { type: typeof Types.APP_STATE_CHANGE; appState: string }
  | { type: typeof Types.CHANGE_USER_ACTIVITY_STATE; isActive: boolean }
  | { type: typeof Types.CHANGE_IS_USING_MEDIA; used: boolean }
  | { type: typeof Types.CHANGE_IS_SHARED_DEVICE; isSharedDevice: boolean }
  | { type: typeof Types.TOGGLE_NEED_LOGIN_MODAL | typeof Types.TOGGLE_IDENTITY_CHECK_MODAL; show: boolean }
  | { type: `${typeof Types.LOGIN | typeof CREATE_USER}_RESOLVED` }
  | { type: typeof Types.SHOW_PERMISSION_MODAL; props: PermissionModalProps }
  | { type: typeof Types.HIDE_PERMISSION_MODAL }
  | { type: typeof Types.UPDATE_FILTER; filterKey: FilterKey; filter: keyof Filters; value: FilterValue | null }
  | { type: typeof Types.RESET_FILTERS; filterKey: FilterKey; exclude?: readonly FilterName[] }
  | { type: typeof Types.LINK_PRESSED; href: string | null }
  | { type: typeof Types.TOGGLE_SEARCH; display: boolean }
  | { type: typeof Types.TUTO_SWIPECARDS }
  | { type: `${typeof Types.GLOBAL_LOADING}${'' | '_RESOLVED' | '_REJECT'}` }
  | { type: typeof Types.UPDATE_REFRESH_KEY; forceRefreshKey: number }
  | RehydrateAction<'appContextNatif', AppContextNatifState>
  | LogoutAction;

const initialState: AppContextNatifState = {
  _ownerMemberId: null,
  mergeToken: null,
  currentFCMKey: null,
  windowDimensions: measureWindow(),
  frozenDimensions: null,
  appState: 'active',
  userIsActive: false,
  usingMedia: false,
  lastTimeUserWasActive: null,
  isSharedDevice: null,
  showNeedLoginModal: false,
  showIdentityCheckModal: false,
  showPermissionModal: false,
  permissionModalProps: null,
  filters: {},
};

export function appContextNatifReducer(state = initialState, action: Action): AppContextNatifState {
  switch (action.type) {
    case CHANGE_OWNER_MEMBER_ID:
    case SET_OWNER_MEMBER_ID:
      return assign(state, { _ownerMemberId: action._ownerMemberId, filters: initialState.filters });
    case CLEAR_PARENT_CONFIG:
      return assign(state, { _ownerMemberId: undefined });
    case INIT_APP_FLAVOUR:
      return assign(state, { appFlavour: action.appFlavour });
    case Types.CHANGE_LOCALE:
      return assign(state, { locale: action.locale });
    case Types.CHANGE_PREFERRED_LOCALE:
      return assign(state, { preferredLocale: action.locale });
    case Types.SAVE_MERGE_TOKEN:
      return assign(state, { mergeToken: action.token });
    case Types.REMOVE_MERGE_TOKEN:
      return assign(state, { mergeToken: null });
    case SAVE_FCM_TOKEN:
      return assign(state, { currentFCMKey: action.originalData.token });

    case Types.SCREEN_BREAK_POINTS_CHANGED:
      return assign(state, { windowDimensions: mergeDeep(state.windowDimensions, action.windowDimensions) });
    case Types.FREEZE_DIMENSIONS:
      return assign(state, { frozenDimensions: action.freeze ? state.windowDimensions : null });
    case Types.TOGGLE_FULL_SCREEN:
      return assign(state, { fullScreenOpen: action.fullScreenOpen });

    case Types.APP_STATE_CHANGE:
      return changeAppState(state, action.appState);
    case Types.CHANGE_USER_ACTIVITY_STATE:
      return assign(state, { userIsActive: action.isActive });
    case Types.CHANGE_IS_USING_MEDIA:
      return assign(state, { usingMedia: action.used });

    case Types.CHANGE_IS_SHARED_DEVICE:
      return assign(state, { isSharedDevice: action.isSharedDevice });
    case Types.TOGGLE_NEED_LOGIN_MODAL:
      return assign(state, { showNeedLoginModal: action.show });
    case Types.TOGGLE_IDENTITY_CHECK_MODAL:
      return assign(state, { showIdentityCheckModal: action.show, ...(action.show ? {} : NOT_AWAY) });
    case resolve(Types.LOGIN):
    case resolve(CREATE_USER):
      return assign(state, { showNeedLoginModal: false, showIdentityCheckModal: false, ...NOT_AWAY });

    case Types.SHOW_PERMISSION_MODAL:
      return assign(state, { showPermissionModal: true, permissionModalProps: action.props });
    case Types.HIDE_PERMISSION_MODAL:
      return assign(state, { showPermissionModal: false, permissionModalProps: null });
    case Types.UPDATE_FILTER:
      return setFilters(state, action.filterKey, { ...state.filters[action.filterKey], [action.filter]: action.value });
    case Types.RESET_FILTERS: {
      const filters = state.filters[action.filterKey];
      return filters ? setFilters(state, action.filterKey, clearFilters(filters, action.exclude)) : state;
    }
    case Types.LINK_PRESSED:
      return assign(state, { followLink: action.href });
    case Types.TOGGLE_SEARCH:
      return assign(state, { showSearch: action.display });
    case Types.TUTO_SWIPECARDS:
      return assign(state, { tutoSwipcards: true });
    case Types.GLOBAL_LOADING:
      return assign(state, { 'global-loading': true });
    case resolve(Types.GLOBAL_LOADING):
    case rejectLoading(Types.GLOBAL_LOADING):
      return assign(state, { 'global-loading': false });
    case Types.UPDATE_REFRESH_KEY:
      return assign(state, { forceRefreshKey: action.forceRefreshKey });

    case REHYDRATE: {
      const stored = action.payload.appContextNatif;
      return stored ? { ...initialState, ...stored, ...NOT_RESTORED, windowDimensions: state.windowDimensions } : state;
    }
    case Types.LOGOUT:
      return keepDeviceSettings(state, action._ownerMemberId);
    default:
      return state;
  }
}

/** Whoever has just said who they are is here: an earlier absence must not count against them. */
const NOT_AWAY = { lastTimeUserWasActive: null };

/** What was going on when the app stopped. The permission modal's callbacks died with it. */
const NOT_RESTORED: Partial<AppContextNatifState> = {
  appState: 'active',
  userIsActive: false,
  usingMedia: false,
  fullScreenOpen: false,
  frozenDimensions: null,
  showPermissionModal: false,
  permissionModalProps: null,
  filters: initialState.filters,
  followLink: undefined,
  showSearch: undefined,
  'global-loading': undefined,
};

function keepDeviceSettings(state: AppContextNatifState, ownerId: Id | null | undefined): AppContextNatifState {
  const { preferredLocale, windowDimensions, locale, appFlavour, isSharedDevice } = state;
  const _ownerMemberId = isMultiAccountApp(appFlavour) ? null : (ownerId ?? getOriginalOwnerMemberId());
  const kept = { preferredLocale, windowDimensions, locale, appFlavour, isSharedDevice, _ownerMemberId };
  return { ...initialState, ...kept };
}

function changeAppState(state: AppContextNatifState, appState: string): AppContextNatifState {
  if (appState === state.appState) return state;
  const isLeaving = /background|inactive/.test(appState);
  return { ...state, appState, lastTimeUserWasActive: isLeaving ? Date.now() : state.lastTimeUserWasActive };
}

const setFilters = (state: AppContextNatifState, key: FilterKey, filters: Filters) =>
  isDeepEqual(state.filters[key], filters) ? state : { ...state, filters: { ...state.filters, [key]: filters } };

const clearFilters = (filters: Filters, kept: readonly string[] | undefined): Filters =>
  kept?.length
    ? Object.fromEntries(Object.entries(filters).map(([name, value]) => [name, kept.includes(name) ? value : null]))
    : {};
