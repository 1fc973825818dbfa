/*
 * Keeps what the app knows of the user's organisations and of its own launch: the applied
 * configuration with its support and terms, the progress of the configuration request, launch
 * values and some overlay flags. A configuration gets in through an answer handled by
 * `receiveConfigs` or directly by `SELECT_MEMBER_CONFIG`, and both ways end in `applyConfig`. A
 * sign-in writes over the same support and terms fields through `receiveUser`. `REHYDRATE`, when
 * there is a stored slice, and `LOGOUT` rebuild the state from `initialState`.
 */
import type {
  MemberConfig,
  MemberConfigs,
  NativeAppsInfos,
  SupportInfos,
  TosContent,
} from '#/models/design/memberConfig';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { Id } from '#/models/types';
import type { SignedInUser } from '#/models/user/userProfile';
import * as Types from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';

export type AppContextState = {
  /** Every organisation that the user belongs to. */
  readonly allConfigs?: readonly MemberConfig[];
  readonly fetchConfigLoading: boolean;
  readonly hasFetchConfigs: boolean;
  /** A request for the configurations has failed since the app started. */
  readonly hasFetchConfigsFailed?: boolean;

  /** The `_memberId` of the applied configuration, which the fields below come from. */
  readonly selectedConfigId?: Id;
  readonly selectedDesign?: Id;
  readonly supportInfos?: SupportInfos;
  readonly appsInfos?: NativeAppsInfos;
  readonly tosVersion?: number;
  readonly tosContent?: TosContent;
  /**
   * A sign-in answer sets this and `legalMentionsUrl`; applying a configuration leaves both alone.
   */
  readonly tosUrl?: string;
  readonly legalMentionsUrl?: string;

  readonly appName?: string;
  readonly appVersion?: string;
  readonly integrationType?: IntegrationType;
  readonly integrationId?: Id;
  readonly isEditionPreview?: boolean;

  readonly displayCgus?: boolean;
  readonly lessonTutorial: boolean | null;
  readonly lessonTutorialDismissed?: boolean;
  /** The threshold of the avatar level whose overlay was closed last. */
  readonly dismissedAvatar?: number;
  readonly enableErrorCodesContainer?: boolean;
  readonly errorCodesContainerCode?: string;
};

type Action =
  | RequestActions<typeof Types.FETCH_USER_CONFIG, MemberConfigs | undefined>
  | { type: typeof Types.SELECT_MEMBER_CONFIG; newConfig: MemberConfig }
  | { type: typeof Types.CLEAR_PARENT_CONFIG }
  | { type: typeof Types.SELECT_DESIGN; designId: Id | undefined }
  | { type: typeof Types.LOGIN }
  | SuccessAction<typeof Types.LOGIN | typeof Types.CREATE_USER, SignedInUser | undefined>
  | { type: typeof Types.SET_ERROR_CODES_CONTAINER_CODE; code: string | undefined }
  | { type: typeof Types.INIT_APP_NAME; appName: string | undefined }
  | { type: typeof Types.INIT_APP_VERSION; appVersion: string | undefined }
  | { type: typeof Types.INIT_INTEGRATION_TYPE; integrationType: IntegrationType | undefined }
  | { type: typeof Types.INIT_INTEGRATION_ID; integrationId: Id | undefined }
  | { type: typeof Types.INIT_IS_EDITION_PREVIEW; isEditionPreview: boolean | undefined }
  | { type: typeof Types.SHOW_DISPLAY_CGUS | typeof Types.HIDE_DISPLAY_CGUS }
  | { type: typeof Types.DISPLAY_QUIZZ_HELP | typeof Types.DISMISS_QUIZZ_HELP }
  | { type: typeof Types.DISMISS_AVATAR_EVOLUTION; points: number | undefined }
  | RehydrateAction<'appContext', AppContextState>
  | LogoutAction;

const initialState: AppContextState = { fetchConfigLoading: false, hasFetchConfigs: false, lessonTutorial: null };

export function appContextReducer(state = initialState, action: Action): AppContextState {
  switch (action.type) {
    case Types.FETCH_USER_CONFIG:
      return assign(state, { fetchConfigLoading: true });
    case resolve(Types.FETCH_USER_CONFIG):
      // The flags come after the spread and are set for an empty answer too, so a preview does not
      // stay in loading.
      return { ...receiveConfigs(state, action.payload), fetchConfigLoading: false, hasFetchConfigs: true };
    case reject(Types.FETCH_USER_CONFIG):
      // The configurations of an earlier success stay in use, and `hasFetchConfigs` stays as it
      // was.
      return assign(state, { fetchConfigLoading: false, hasFetchConfigsFailed: true });
    case Types.SELECT_MEMBER_CONFIG:
      return applyConfig(state, action.newConfig);
    case Types.CLEAR_PARENT_CONFIG:
      // Just the id is cleared, so support and terms stay until something replaces them. The next
      // answer can then no longer match by id, and goes by `currentConfig` or a single entry.
      return assign(state, { selectedConfigId: undefined });
    case Types.SELECT_DESIGN:
      return assign(state, { selectedDesign: action.designId });

    case Types.LOGIN:
      return assign(state, { enableErrorCodesContainer: true, errorCodesContainerCode: undefined });
    case resolve(Types.LOGIN):
    case resolve(Types.CREATE_USER):
      return action.payload ? receiveUser(state, action.payload) : state;
    case Types.SET_ERROR_CODES_CONTAINER_CODE:
      return assign(state, { errorCodesContainerCode: action.code });

    case Types.INIT_APP_NAME:
      return assign(state, { appName: action.appName });
    case Types.INIT_APP_VERSION:
      return assign(state, { appVersion: action.appVersion });
    case Types.INIT_INTEGRATION_TYPE:
      return assign(state, { integrationType: action.integrationType });
    case Types.INIT_INTEGRATION_ID:
      return assign(state, { integrationId: action.integrationId });
    case Types.INIT_IS_EDITION_PREVIEW:
      return assign(state, { isEditionPreview: action.isEditionPreview });

    case Types.SHOW_DISPLAY_CGUS:
    case Types.HIDE_DISPLAY_CGUS:
      return assign(state, { displayCgus: action.type === Types.SHOW_DISPLAY_CGUS });
    case Types.DISPLAY_QUIZZ_HELP:
      return assign(state, { lessonTutorial: true });
    case Types.DISMISS_QUIZZ_HELP:
      return assign(state, { lessonTutorialDismissed: true });
    case Types.DISMISS_AVATAR_EVOLUTION:
      return assign(state, { dismissedAvatar: action.points });

    case REHYDRATE: {
      const stored = action.payload.appContext;
      // The order matters: `initialState` fills fields that an older text lacks, and
      // `NOT_RESTORED` comes last to override stored values. With a stored slice the current state
      // is dropped, so the integration and preview values have to be set after the restore.
      return stored ? { ...initialState, ...stored, ...NOT_RESTORED } : state;
    }
    case Types.LOGOUT:
      // A new state rather than a merge: configurations, support and the launch values other than
      // `appVersion` go back to their initial values.
      return { ...initialState, tosVersion: state.tosVersion, appVersion: state.appVersion };
    default:
      return state;
  }
}

const NOT_RESTORED: Partial<AppContextState> = {
  displayCgus: false,
  errorCodesContainerCode: undefined,
  fetchConfigLoading: false,
  hasFetchConfigsFailed: undefined,
  // Each launch says for itself what it is for.
  integrationType: undefined,
  integrationId: undefined,
  isEditionPreview: undefined,
};

/** A preview's answer has no body. With several organisations and no hint, the user must pick one. */
function receiveConfigs(state: AppContextState, answer: MemberConfigs | undefined): AppContextState {
  if (!answer) return state;
  const { allConfigs, currentConfig } = answer;
  // The check of the id keeps an undefined selection from matching an entry without `_memberId`.
  // With [north, south], no selection and no `currentConfig`, no step gives a result and `config`
  // is undefined; with [north] alone it is north.
  const config =
    allConfigs.find(({ _memberId }) => state.selectedConfigId && _memberId === state.selectedConfigId) ??
    currentConfig ??
    (allConfigs.length === 1 ? allConfigs[0] : undefined);
  // The list is stored even when nothing could be applied, so that there is something to pick
  // from.
  return { ...(config ? applyConfig(state, config) : state), allConfigs };
}

/**
 * These five fields are replaced together, with undefined where the configuration has no value, so
 * that they belong to one organisation.
 */
const applyConfig = (state: AppContextState, config: MemberConfig) =>
  assign(state, {
    selectedConfigId: config._memberId,
    supportInfos: config.support,
    appsInfos: config.nativeAppsInfos,
    tosVersion: config.tosVersion,
    tosContent: config.tosContent,
  });

function receiveUser(state: AppContextState, user: SignedInUser) {
  const { support: supportInfos, tosVersion, tosContent, legalMentionsUrl, tosUrl } = user;
  // The four terms fields change as one group: an answer with version 4 but no `tosUrl` clears the
  // old address, while one without a version keeps all four. Support is replaced in both cases.
  const terms = tosVersion === undefined ? {} : { tosVersion, tosContent, legalMentionsUrl, tosUrl };
  return assign(state, { supportInfos, ...terms });
}
