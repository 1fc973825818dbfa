import type { USER_PROFILE_TABS } from '#/models/profile/profilePage';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';

export type ProfileTab = (typeof USER_PROFILE_TABS)[keyof typeof USER_PROFILE_TABS];

export type ProfileProps = {
  /** A user's id, or "me". */
  profileId: Id;
  /** Missing until it has been fetched. */
  profile: Partial<UserProfile> | undefined;
  isOwnUserProfile: boolean;
  isLoading: boolean;
};

export type ProfileTabProps = Pick<ProfileProps, 'profileId' | 'isOwnUserProfile'> & { isLarge?: boolean };

export type ProfileLayoutProps = ProfileProps & {
  fromDrawer: boolean;
  haveAccessToUser: boolean;
  selectedTab: ProfileTab;
  onTabPress: (tab: ProfileTab) => void;
  /** Given when a part of the page could not be fetched. */
  onRetry?: () => void;
};

/** What a tab keeps free at its sides. */
export const getTabPadding = (isLarge: boolean | undefined) => (isLarge ? 24 : 16);
