/*
 * Runs the profile page: settles whose page it is, refreshes its parts together and hands the
 * result to the desktop or the mobile layout. The outer component reads the route and the inner
 * one holds the selected tab and the load. What shows comes from the store, so parts appear as
 * their answers are stored, while the load state tells about waiting, failure and refusal.
 */
import { useEffect, useState } from 'react';
import { merge, type Observable, share, timer } from 'rxjs';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getOwnBadgesNotAknowledged } from '#/models/profile/badges';
import { OWN_PROFILE_ID, USER_PROFILE_TABS } from '#/models/profile/profilePage';
import { getProfileData, getRightProfileId, hasFetchAllUserData } from '#/models/profile/selectors';
import type { Id } from '#/models/types';
import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { markBadgeAsRead } from '#/services/badges/actions';
import * as profiles from '#/services/profiles/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { useLoad } from '#/views/components/hooks/useLoad';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import type { ProfileTab } from './profilePageProps';
import { UserProfileDesktopInner } from './UserProfileDesktopInner';
import { UserProfileMobileInner } from './UserProfileMobileInner';

/** Keeps the placeholders of a page that is new from flashing. */
const LEAST_LOADING_MS = 625;

const REFRESHES: readonly ((key: { profileId: Id }) => Thunk<Observable<unknown>>)[] = [
  profiles.refreshUserProfileData,
  profiles.refreshUserProfileTips,
  profiles.refreshUserProfileBadges,
  profiles.refreshUserProfileCategoriesProgression,
  profiles.refreshUserProfileLessons,
  profiles.refreshUserProfileRankings,
  profiles.refreshUserProfileProgressStats,
  profiles.refreshUserProfileContentStats,
];

/** Anybody's page; without a `profileId`, the learner's own. */
export function UserProfileRoot({ route }: MainScreenProps<'UserProfile'>) {
  const profileId = useAppSelector((state) => getRightProfileId(state, route.params?.profileId ?? OWN_PROFILE_ID));
  // A tab name from the route that is not among the known tabs becomes undefined, and the page
  // opens on its default tab.
  const initialTab = Object.values(USER_PROFILE_TABS).find((tab) => tab === route.params?.initialTab);
  // The key mounts a new inner component for another profile, so neither the chosen tab nor a
  // refusal is carried over.
  return (
    <UserProfileInner key={profileId} profileId={profileId} initialTab={initialTab} fromDrawer={useShowMenuButton()} />
  );
}

function UserProfileInner({
  profileId,
  initialTab,
  fromDrawer,
}: {
  profileId: Id;
  initialTab?: ProfileTab;
  fromDrawer: boolean;
}) {
  const dispatch = useAppDispatch();
  const Layout = useAppSelector(isLargeScreen) ? UserProfileDesktopInner : UserProfileMobileInner;
  const profile = useAppSelector((state) => getProfileData(state, profileId));
  const isStored = useAppSelector((state) => hasFetchAllUserData(state, profileId));
  const isOwn = profileId === OWN_PROFILE_ID;

  const [selectedTab, setSelectedTab] = useState(initialTab ?? USER_PROFILE_TABS.PROGRESS);
  // useState reads its initial value just once, so a tab that arrives through the route later
  // needs this effect. Without one, the tab the reader chose stays.
  useEffect(() => {
    if (initialTab) setSelectedTab(initialTab);
  }, [initialTab]);

  // merge completes when its slowest member does: with nothing stored and all answers in after 200
  // ms, the timer holds it until 625 ms, while answers that take 900 ms end it at 900. An error
  // ends it at once, whatever the timer. By default share would then cancel the open requests, as
  // merge was their last subscriber; resetOnRefCountZero: false lets them run on.
  const load = useLoad(profileId, () =>
    merge(
      // The first failure ends the wait, but not the other requests: each answer is stored under its own profile.
      ...REFRESHES.map((refresh) => dispatch(refresh({ profileId })).pipe(share({ resetOnRefCountZero: false }))),
      timer(isStored ? 0 : LEAST_LOADING_MS),
    ),
  );

  // The layouts read a defined onRetry as the sign of a failure, so it is passed on only after
  // one.
  return (
    <>
      {isOwn && <UserProfileBadgeToSeeHandler />}
      <Layout
        {...{ profileId, profile, fromDrawer, selectedTab }}
        isOwnUserProfile={isOwn}
        isLoading={load.isLoading}
        haveAccessToUser={load.error?.status !== 403}
        onTabPress={setSelectedTab}
        onRetry={load.hasFailed ? load.retry : undefined}
      />
    </>
  );
}

/** A learner who looks at their page has seen their new badges. */
function UserProfileBadgeToSeeHandler() {
  const dispatch = useAppDispatch();
  const unseen = useAppSelector(getOwnBadgesNotAknowledged);
  // The effect runs again whenever the selector returns another list, so badges that arrive while
  // the page is open are marked too. An empty list dispatches nothing.
  useEffect(() => {
    for (const { _id } of unseen) dispatch(markBadgeAsRead(_id));
  }, [dispatch, unseen]);
  // Nothing is drawn: as a component it can be mounted on the learner's own page alone, which a
  // hook in the parent could not.
  return null;
}
