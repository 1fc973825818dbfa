import { use } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { getAllFilteredLessons } from '#/models/lessons/lists/screenFilters';
import { useAppSelector } from '#/store/hooks';
import { PlainLessonList } from '#/views/catalogue/lists/PlainLessonList';
import { HomeRoutesContext } from '../HomeRoutesContext';
import { getSceneTopPadding } from '../header/headerSizes';

/** Every lesson of the catalogue. Its categories, tracks and tips aren't here yet. */
export function HomeExploreTab() {
  const t = useTranslation();
  const { scrollAnimation } = use(HomeRoutesContext);
  const paddingTop = useAppSelector((state) => getSceneTopPadding(state) + (isDesktop(state) ? 0 : 20));
  const lessons = useAppSelector((state) =>
    filterLessonsOnlyAvailableInTracks(getAllFilteredLessons(state, FILTER_KEYS.CATALOG)),
  );
  return (
    <PlainLessonList
      lessons={lessons}
      title={t('global-user:allLessons')}
      paddingTop={paddingTop}
      scrollAnimation={scrollAnimation}
    />
  );
}
