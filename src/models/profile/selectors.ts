import { EMPTY_MAP } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { RootState } from '#/store/types';
import { OWN_PROFILE_ID, type ProfileSection, type ProfileStats } from './profilePage';

// Wherever a selector takes an id, the signed-in user may be named by "me" or by their `_id`.

export const getProfiles = (state: RootState) => state.profiles.profiles;

export const getOwnProfileData = (state: RootState): Partial<UserProfile> =>
  getProfiles(state)[OWN_PROFILE_ID]?.data ?? EMPTY_MAP;

/** Who to draw for the signed-in user: a new picture comes with their page's record, which may not be there yet. */
export const getPicturedSelf = (state: RootState): Partial<UserProfile> =>
  getOwnUserId(state) ? getOwnProfileData(state) : state.userProfile;

export const getOwnUserId = (state: RootState) => getOwnProfileData(state)._id;

export const isOwnUserProfile = (state: RootState, id: Id | undefined) =>
  id === OWN_PROFILE_ID || (id !== undefined && id === getOwnUserId(state));

/** The key under which this user's page is fetched and stored. */
export const getRightProfileId = (state: RootState, id: Id) => (isOwnUserProfile(state, id) ? OWN_PROFILE_ID : id);

export const getProfile = (state: RootState, id: Id) => getProfiles(state)[getRightProfileId(state, id)];

export const getProfileData = (state: RootState, id: Id) => getProfile(state, id)?.data;
export const getProfileRanking = (state: RootState, id: Id) => getProfile(state, id)?.ranking;
export const getProfileTips = (state: RootState, id: Id) => getProfile(state, id)?.tips;
export const getProfileLessons = (state: RootState, id: Id) => getProfile(state, id)?.lessons;

export const getProfileContentStats = (state: RootState, id: Id): ProfileStats =>
  getProfile(state, id)?.contentStats ?? EMPTY_MAP;

export const getProfileProgressStats = (state: RootState, id: Id): ProfileStats =>
  getProfile(state, id)?.progressStats ?? EMPTY_MAP;

export const getProfileHasFetchData = (state: RootState, id: Id) =>
  state.profiles.hasFetch[getRightProfileId(state, id)];

const hasFetched =
  (...sections: ProfileSection[]) =>
  (state: RootState, id: Id) =>
    sections.every((section) => getProfileHasFetchData(state, id)?.[section]);

export const hasFetchAllUserProgress = hasFetched('data', 'badges', 'categoryProgression', 'progressStats');
export const hasFetchAllUserContents = hasFetched('data', 'lessons', 'tips', 'contentStats');

export const hasFetchAllUserData = (state: RootState, id: Id) =>
  hasFetchAllUserProgress(state, id) && hasFetchAllUserContents(state, id);
