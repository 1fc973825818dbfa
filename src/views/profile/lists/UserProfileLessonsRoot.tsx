/*
 * Shows the lessons of a profile on the catalogue's list pages, with filters kept under a key of
 * their own. Until lessons are stored, or when access is refused, the shared frame stands in with
 * a spinner, a failure or the refusal. After that FilteredLessons takes over the whole page,
 * header title included.
 */
import { isDesktop, isLargeScreen, isTabletteMode } from '#/models/app-context/screenSelectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { filterLessonsWithFilters } from '#/models/lessons/lists/screenFilters';
import { getAvailableProfileLessons } from '#/models/profile/profileLessons';
import { getProfileLessons } from '#/models/profile/selectors';
import type { Id } from '#/models/types';
import { refreshUserProfileLessons } from '#/services/profiles/actions';
import { useAppSelector } from '#/store/hooks';
import { LessonListLarge } from '#/views/catalogue/lists/LessonListLarge';
import { LessonListMobile } from '#/views/catalogue/lists/LessonListMobile';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { ProfileListFrame } from './ProfileListFrame';
import { type ProfileListProps, useProfileList } from './useProfileList';

const filterKey = FILTER_KEYS.PROFILE_LESSON_LIST;

export function UserProfileLessonsRoot(props: ProfileListProps) {
  const { profileId, title, load } = useProfileList(props, 'lessons', refreshUserProfileLessons);
  // An empty list counts as stored; undefined alone means that nothing has been fetched yet.
  const isStored = useAppSelector((state) => getProfileLessons(state, profileId) !== undefined);
  // The frame gets no children and is told it is empty, so its failure and spinner can show.
  // Stored lessons stay on screen after any failure but a 403.
  if (!isStored || load.error?.status === 403) return <ProfileListFrame title={title} load={load} isEmpty />;
  return (
    <PausedWhileCovered>
      <FilteredLessons profileId={profileId} title={title} />
    </PausedWhileCovered>
  );
}

/**
 * Being a component of its own, it runs the filtering selector only once lessons are stored, and
 * beneath PausedWhileCovered.
 */
function FilteredLessons({ profileId, title }: { profileId: Id; title: string }) {
  const lessons = useAppSelector((state) =>
    filterLessonsWithFilters(state, filterKey, getAvailableProfileLessons(state, profileId)),
  );
  const tabletteMode = useAppSelector(isTabletteMode);
  const largeScreen = useAppSelector(isLargeScreen);
  const Page = useAppSelector(isDesktop) ? LessonListLarge : LessonListMobile;
  return <Page {...{ lessons, tabletteMode, largeScreen, filterKey }} headerTitle={title} hideCategory />;
}
