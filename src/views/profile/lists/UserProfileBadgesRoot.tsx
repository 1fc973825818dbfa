/*
 * Shows the badges of a profile, certificates left out, as rows in the shared list frame. The hook
 * settles whose badges they are and refreshes them, while the selectors read the store, so stored
 * badges show before the answer comes.
 */
import { getProfileBadgeRulesWithoutCertificates, getProfileBadgesWithoutCertificates } from '#/models/profile/badges';
import { refreshUserProfileBadges } from '#/services/profiles/actions';
import { useAppSelector } from '#/store/hooks';
import { BadgeVerticalRowList } from '../badges/badgeLists';
import { listContentStyle, ProfileListFrame } from './ProfileListFrame';
import { type ProfileListProps, useProfileList } from './useProfileList';

export function UserProfileBadgesRoot(props: ProfileListProps) {
  // After profileId and isOwn are taken out, `page` holds load and title, which the frame takes as
  // they are.
  const { profileId, isOwn, ...page } = useProfileList(props, 'badges', refreshUserProfileBadges);
  const rules = useAppSelector((state) => getProfileBadgeRulesWithoutCertificates(state, profileId, !isOwn));
  const badges = useAppSelector((state) => getProfileBadgesWithoutCertificates(state, profileId));
  return (
    <ProfileListFrame {...page} isEmpty={badges.length === 0}>
      <BadgeVerticalRowList badgeRules={rules} badges={badges} contentContainerStyle={listContentStyle} />
    </ProfileListFrame>
  );
}
