import { mergeDeep } from '#/models/helpers/mergeDeep';
import { OWN_PROFILE_ID, type ProfilePage, type ProfileSection } from '#/models/profile/profilePage';
import type { TipMetrics } from '#/models/tips/tip';
import type { ById, Id } from '#/models/types';
import type { SignedInUser } from '#/models/user/userProfile';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_USER,
  FETCH_TIP_METRICS,
  FETCH_USER_PROFILE,
  LOGIN,
  LOGOUT,
  ProfilesActionTypes,
  SEND_MARK_BADGE_AS_READ,
  UPDATE_USER_PROFILE,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { toUserRecord } from './userProfile';

/** Profile pages by their user's id; the signed-in user's is under "me". */
export type ProfilesState = {
  readonly profiles: ById<ProfilePage>;
  readonly loading: ById<SectionFlags>;
  readonly hasFetch: ById<SectionFlags>;
};

type SectionFlags = Readonly<Partial<Record<ProfileSection, boolean>>>;

const SECTION_REQUESTS = [
  ['data', ProfilesActionTypes.FETCH_DATA],
  ['ranking', ProfilesActionTypes.FETCH_RANKING],
  ['badges', ProfilesActionTypes.FETCH_BADGES],
  ['lessons', ProfilesActionTypes.FETCH_LESSONS],
  ['tips', ProfilesActionTypes.FETCH_TIPS],
  ['categoryProgression', ProfilesActionTypes.FETCH_CATEGORY_PROGRESSION],
  ['contentStats', ProfilesActionTypes.FETCH_CONTENT_STATS],
  ['progressStats', ProfilesActionTypes.FETCH_PROGRESS_STATS],
] as const;

type SectionAction = RequestActions<
  (typeof SECTION_REQUESTS)[number][1],
  ProfilePage[ProfileSection],
  { profileId: Id }
>;

type OwnRecordRequest = typeof LOGIN | typeof CREATE_USER | typeof UPDATE_USER_PROFILE | typeof FETCH_USER_PROFILE;

type Action =
  | SectionAction
  | SuccessAction<OwnRecordRequest, Partial<SignedInUser> | undefined, unknown>
  | SuccessAction<typeof FETCH_TIP_METRICS, TipMetrics, { tipCid: string; creatorId?: Id }>
  | SuccessAction<typeof SEND_MARK_BADGE_AS_READ, { _id?: Id } | undefined, { badgeId: Id }>
  | RehydrateAction<'profiles', ProfilesState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: ProfilesState = { profiles: {}, loading: {}, hasFetch: {} };

export function profilesReducer(state = initialState, action: Action): ProfilesState {
  switch (action.type) {
    case resolve(LOGIN):
    case resolve(CREATE_USER):
    case resolve(UPDATE_USER_PROFILE):
    case resolve(FETCH_USER_PROFILE): {
      const data = { ...state.profiles[OWN_PROFILE_ID]?.data, ...toUserRecord(action.payload ?? {}) };
      return receiveSection(state, OWN_PROFILE_ID, 'data', data);
    }
    case resolve(FETCH_TIP_METRICS): {
      const { creatorId = '', tipCid } = action.originalData;
      const tips = state.profiles[creatorId]?.tips?.map((tip) =>
        tip.cid === tipCid ? { ...tip, metrics: { ...tip.metrics, ...action.payload } } : tip,
      );
      return tips ? mergeDeep(state, { profiles: { [creatorId]: { tips } } }) : state;
    }
    case resolve(SEND_MARK_BADGE_AS_READ): {
      const badgeId = action.payload?._id ?? action.originalData.badgeId;
      const badges = state.profiles[OWN_PROFILE_ID]?.badges?.map((badge) =>
        badge._id === badgeId ? { ...badge, acknowledged: true } : badge,
      );
      return badges ? mergeDeep(state, { profiles: { [OWN_PROFILE_ID]: { badges } } }) : state;
    }
    case REHYDRATE:
      return action.payload.profiles ? { ...initialState, profiles: action.payload.profiles.profiles ?? {} } : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return reduceSectionRequest(state, action);
  }
}

const SECTION_OF_ACTION = new Map<string, ProfileSection>(
  SECTION_REQUESTS.flatMap(([section, type]) =>
    [type, resolve(type), reject(type)].map((step) => [step, section] as const),
  ),
);

function reduceSectionRequest(state: ProfilesState, action: SectionAction): ProfilesState {
  const section = SECTION_OF_ACTION.get(action.type);
  if (!section) return state;
  const { profileId } = action.originalData;
  if (action.type.endsWith(resolve(''))) return receiveSection(state, profileId, section, action.payload);
  return mergeDeep(state, { loading: { [profileId]: { [section]: !action.type.endsWith(reject('')) } } });
}

const receiveSection = (state: ProfilesState, id: Id, section: ProfileSection, body: unknown): ProfilesState => ({
  ...mergeDeep(state, { loading: { [id]: { [section]: false } }, hasFetch: { [id]: { [section]: true } } }),
  profiles: { ...state.profiles, [id]: { ...state.profiles[id], [section]: body } },
});
