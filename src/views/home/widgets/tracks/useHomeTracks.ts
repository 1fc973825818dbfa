import { use } from 'react';
import { getCategoriesById } from '#/models/categories/selectors';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import { useAppSelector } from '#/store/hooks';
import { EndOfPageContext } from '../../endOfPage';

/** Fills rows of three and of four, and is higher than any window. */
const BATCH = 24;

/** What both track lists draw. There may be hundreds of tracks: they come in batches as the page is scrolled. */
export function useHomeTracks() {
  const tracks = useAppSelector(getTracksWithContent);
  const lessons = useAppSelector(getAllAvailableLessons);
  const categories = useAppSelector(getCategoriesById);
  return { tracks: tracks.slice(0, BATCH * (use(EndOfPageContext) + 1)), lessons, categories };
}
