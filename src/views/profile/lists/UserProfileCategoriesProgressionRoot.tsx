/*
 * Shows how far a profile has come in each category, inside the shared list frame. The hook
 * settles the profile and refreshes its progress, and the list is drawn from what the store holds
 * for that profile.
 */
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getProfileCategoryProgressionList } from '#/models/profile/categoryProgression';
import { refreshUserProfileCategoriesProgression } from '#/services/profiles/actions';
import { useAppSelector } from '#/store/hooks';
import {
  BadgeCategoryProgressionVerticalList,
  BadgeCategoryProgressionVerticalRowList,
} from '../badges/categoryProgressionLists';
import { listContentStyle, ProfileListFrame } from './ProfileListFrame';
import { type ProfileListProps, useProfileList } from './useProfileList';

export function UserProfileCategoriesProgressionRoot(props: ProfileListProps) {
  const { profileId, title, load } = useProfileList(props, 'categories', refreshUserProfileCategoriesProgression);
  const entries = useAppSelector((state) => getProfileCategoryProgressionList(state, profileId));
  // Both lists take the same props, so one element serves the two widths. Crossing the
  // large-screen limit changes the component type, and React then mounts the list afresh, without
  // its former local state.
  const List = useAppSelector(isLargeScreen)
    ? BadgeCategoryProgressionVerticalRowList
    : BadgeCategoryProgressionVerticalList;
  return (
    <ProfileListFrame title={title} load={load} isEmpty={entries.length === 0}>
      <List categoryProgressions={entries} contentContainerStyle={listContentStyle} />
    </ProfileListFrame>
  );
}
