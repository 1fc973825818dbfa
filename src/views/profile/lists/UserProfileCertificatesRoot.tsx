/*
 * Shows the certificates of a profile in the same rows and frame as the badges page. It also runs
 * the same refresh as that page, so a change to that action touches both.
 */
import { getProfileCertificates, getProfileCertificatesRules } from '#/models/profile/badges';
import { refreshUserProfileBadges } from '#/services/profiles/actions';
import { useAppSelector } from '#/store/hooks';
import { BadgeVerticalRowList } from '../badges/badgeLists';
import { listContentStyle, ProfileListFrame } from './ProfileListFrame';
import { type ProfileListProps, useProfileList } from './useProfileList';

export function UserProfileCertificatesRoot(props: ProfileListProps) {
  const { profileId, title, load } = useProfileList(props, 'certificates', refreshUserProfileBadges);
  // The last argument is true whoever owns the profile, whereas the badges page passes false for
  // the learner's own.
  const rules = useAppSelector((state) => getProfileCertificatesRules(state, profileId, true));
  const certificates = useAppSelector((state) => getProfileCertificates(state, profileId));
  return (
    <ProfileListFrame title={title} load={load} isEmpty={rules.length === 0}>
      <BadgeVerticalRowList badgeRules={rules} badges={certificates} contentContainerStyle={listContentStyle} />
    </ProfileListFrame>
  );
}
