/*
 * Shows the tips of a profile as wrapped cards in the shared list frame. The hook settles the
 * profile and refreshes the tips, and the cards are drawn from the store.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { getProfileTips } from '#/models/profile/selectors';
import { refreshUserProfileTips } from '#/services/profiles/actions';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsVerticalCardWrappedHorizontalList } from '#/views/tips/cards/TipsVerticalCardWrappedHorizontalList';
import { listContentStyle, ProfileListFrame } from './ProfileListFrame';
import { type ProfileListProps, useProfileList } from './useProfileList';

export function UserProfileTipsRoot(props: ProfileListProps) {
  const { profileId, title, load } = useProfileList(props, 'tips', refreshUserProfileTips);
  // Tips not yet fetched become the shared empty list, the same object at each render. Not fetched
  // and fetched without any then look alike here, and the load state tells them apart in the
  // frame.
  const tips = useAppSelector((state) => getProfileTips(state, profileId)) ?? EMPTY_LIST;
  const design = useDesign();
  return (
    <ProfileListFrame title={title} load={load} isEmpty={tips.length === 0}>
      <TipsVerticalCardWrappedHorizontalList tips={tips} design={design} contentContainerStyle={listContentStyle} />
    </ProfileListFrame>
  );
}
