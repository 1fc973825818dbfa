/*
 * Selects the filtered lessons and hands them to the page layout that suits the screen. The title,
 * the lessons and the page's filter controls all work from one `filterKey`, so they can't speak of
 * different filters.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { getFilters } from '#/models/app-context/filters';
import { isLargeScreen, isTabletteMode } from '#/models/app-context/screenSelectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { getAllFilteredLessons } from '#/models/lessons/lists/screenFilters';
import { useAppSelector } from '#/store/hooks';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { getLessonFilterLabel } from '../lessons/lessonLabels';
import { LessonListLarge } from './LessonListLarge';
import { LessonListMobile } from './LessonListMobile';

const filterKey = FILTER_KEYS.LESSON_LIST;

/** Every lesson that the filters let through, under the name of their order. */
export function LessonListScreen() {
  return (
    <PausedWhileCovered>
      <FilteredLessons />
    </PausedWhileCovered>
  );
}

/**
 * A component of its own, so that its store subscriptions sit inside `PausedWhileCovered` and not
 * above it.
 */
function FilteredLessons() {
  const t = useTranslation();
  const social = useAppSelector((state) => getFilters(state, filterKey).social);
  const lessons = useAppSelector((state) =>
    filterLessonsOnlyAvailableInTracks(getAllFilteredLessons(state, filterKey)),
  );
  const tabletteMode = useAppSelector(isTabletteMode);
  const largeScreen = useAppSelector(isLargeScreen);
  // Tablet mode wins over screen size: a large screen in tablet mode gets `LessonListMobile`,
  // which then shows cards instead of rows.
  const Page = largeScreen && !tabletteMode ? LessonListLarge : LessonListMobile;
  return <Page {...{ lessons, tabletteMode, largeScreen, filterKey }} headerTitle={getLessonFilterLabel(social, t)} />;
}
