import type { Id } from '#/models/types';
import type { Thunk } from '#/store/types';
import { navigate, pushPage } from '../navigationService';
import type { ProfileParams, UserProfileParams } from '../routes/routeParams';

export const goToUserProfilePage =
  (params?: UserProfileParams): Thunk =>
  () =>
    navigate('UserProfile', params);

export const pushUserProfilePage =
  (params?: UserProfileParams): Thunk =>
  () =>
    pushPage('UserProfile', params);

export const goToUserProfileLessonsPage =
  (params: ProfileParams): Thunk =>
  () =>
    navigate('UserProfileLessons', params);

export const goToUserUserProfileBadgesPage =
  (params: ProfileParams): Thunk =>
  () =>
    navigate('UserProfileBadges', params);

export const goToUserUserProfileCertificatesPage =
  (params: ProfileParams): Thunk =>
  () =>
    navigate('UserProfileCertificates', params);

export const goToUserUserProfileTipsPage =
  (params: ProfileParams): Thunk =>
  () =>
    navigate('UserProfileTips', params);

export const goToUserProfileCategoriesProgressionPage =
  (params: ProfileParams): Thunk =>
  () =>
    navigate('UserProfileCategoriesProgression', params);

export const goToTeamManagement =
  (params?: { groupId?: Id }): Thunk =>
  () =>
    navigate('TeamManagement', { screen: 'TeamManagementHome', params });

export const goToTeamUserStats =
  ({ groupId, userId }: { groupId: Id; userId: Id }): Thunk =>
  () =>
    navigate('TeamManagementUserStats', { groupId, userId });

export const goToManagedUsersRegistrationsRequests =
  ({ groupId }: { groupId: Id }): Thunk =>
  () =>
    navigate('TeamManagementRegistrations', { groupId });
