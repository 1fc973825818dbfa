import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import {
  getProfileBadgeRulesWithoutCertificates,
  getProfileBadgesWithoutCertificates,
  getProfileCertificates,
  getProfileCertificatesRules,
} from '#/models/profile/badges';
import { getProfileCategoryProgressionList } from '#/models/profile/categoryProgression';
import { getProfileProgressStats } from '#/models/profile/selectors';
import {
  goToUserProfileCategoriesProgressionPage,
  goToUserUserProfileBadgesPage,
  goToUserUserProfileCertificatesPage,
} from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { BadgeHorizontalListWithTitle, BadgeVerticalRowListWithTitle } from '../badges/badgeLists';
import {
  BadgeCategoryProgressionVerticalListWithTitle,
  BadgeCategoryProgressionVerticalRowListWithTitle,
} from '../badges/categoryProgressionLists';
import { getTabPadding, type ProfileTabProps } from '../page/profilePageProps';
import { SimpleCard } from '../SimpleCard';
import { sectionTitleKey } from '../sectionTitles';
import { UserProfileStatsList } from '../stats/UserProfileStatsList';
import { UserProfileTimeSpentStats } from '../time-spent/UserProfileTimeSpentStats';

/** What a user has achieved. Only the learner sees the badges that they have yet to win, and their time. */
export function UserProfileProgressTab({ profileId, isOwnUserProfile: isOwn, isLarge }: ProfileTabProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const stats = useAppSelector((state) => getProfileProgressStats(state, profileId));
  const badges = useAppSelector((state) => getProfileBadgesWithoutCertificates(state, profileId));
  const badgeRules = useAppSelector((state) => getProfileBadgeRulesWithoutCertificates(state, profileId, !isOwn));
  const certificates = useAppSelector((state) => getProfileCertificates(state, profileId));
  const certificateRules = useAppSelector((state) => getProfileCertificatesRules(state, profileId, true));
  const categories = useAppSelector((state) => getProfileCategoryProgressionList(state, profileId));

  const Shelf = isLarge ? BadgeHorizontalListWithTitle : BadgeVerticalRowListWithTitle;
  const side = getTabPadding(isLarge);
  const shelf = { side, useBasicView: !isLarge, maxNbrOfItems: isLarge ? 6 : 4, allBadgesAreActive: !isOwn };
  const Categories = isLarge
    ? BadgeCategoryProgressionVerticalRowListWithTitle
    : BadgeCategoryProgressionVerticalListWithTitle;

  return (
    <>
      <UserProfileStatsList stats={stats} isOwnStats={isOwn} isLarge={isLarge} />
      {badges.length > 0 && (
        <Shelf
          {...shelf}
          title={t(sectionTitleKey('badges', isOwn))}
          badgeRules={badgeRules}
          badges={badges}
          onShowMorePress={() => dispatch(goToUserUserProfileBadgesPage({ profileId }))}
        />
      )}
      {certificates.length > 0 && (
        <Shelf
          {...shelf}
          title={t(sectionTitleKey('certificates', isOwn))}
          badgeRules={certificateRules}
          badges={certificates}
          onShowMorePress={() => dispatch(goToUserUserProfileCertificatesPage({ profileId }))}
        />
      )}
      {categories.length > 0 && (
        <Categories
          useBasicView
          title={t(sectionTitleKey('categories', isOwn))}
          categoryProgressions={categories}
          maxNbrOfItems={isLarge ? 4 : 3}
          onShowMorePress={() => dispatch(goToUserProfileCategoriesProgressionPage({ profileId }))}
        />
      )}
      {isOwn && (
        <SimpleCard style={styles.time}>
          <UserProfileTimeSpentStats heightRatio={isLarge ? 0.28 : 0.5} />
        </SimpleCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({ time: { padding: 14 } });
