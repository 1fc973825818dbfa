import { WIDGETS, type WidgetName } from '#/models/app-context/homeWidgets';
import { CHANGE_OWNER_MEMBER_ID, FETCH_APP_WIDGET_DATA, LOGOUT } from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

/** The data of the home widgets that fetch their own. */
export type WidgetsState = Readonly<Record<WidgetName, WidgetEntry>>;

type WidgetEntry = {
  readonly loading: boolean;
  readonly error: boolean;
  /** A request has ended, either way. */
  readonly hasFetchData: boolean;
  /** The last answer, as it came. */
  readonly data: object;
};

type Action =
  | RequestActions<typeof FETCH_APP_WIDGET_DATA, object, { widgetName: WidgetName }>
  | RehydrateAction<'widgets', WidgetsState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const emptyEntry: WidgetEntry = { loading: false, error: false, hasFetchData: false, data: {} };

const initialState = Object.fromEntries(Object.values(WIDGETS).map((name) => [name, emptyEntry])) as WidgetsState;

export function widgetsReducer(state = initialState, action: Action): WidgetsState {
  switch (action.type) {
    case FETCH_APP_WIDGET_DATA:
      return update(state, action.payload, { loading: true, error: false });
    case resolve(FETCH_APP_WIDGET_DATA):
      return update(state, action.originalData, {
        loading: false,
        error: false,
        hasFetchData: true,
        data: action.payload,
      });
    case reject(FETCH_APP_WIDGET_DATA):
      return update(state, action.originalData, { loading: false, error: true, hasFetchData: true });
    case REHYDRATE:
      return action.payload.widgets ? { ...initialState, ...action.payload.widgets } : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

const update = (state: WidgetsState, { widgetName }: { widgetName: WidgetName }, fields: Partial<WidgetEntry>) =>
  assign(state, { [widgetName]: assign(state[widgetName], fields) });
