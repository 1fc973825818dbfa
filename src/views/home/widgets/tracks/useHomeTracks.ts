import { use } from 'react';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { getCategoriesById } from '#/models/categories/selectors';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import { useAppSelector } from '#/store/hooks';
import { EndOfPageContext } from '../../endOfPage';

/** They fill rows of three and of four, and make the page scroll in a window of that height. */
const BATCH = { tracks: 12, height: 900 };

/** What both track lists draw. There may be hundreds of tracks: they come in batches as the page is scrolled. */
export function useHomeTracks() {
  const tracks = useAppSelector(getTracksWithContent);
  const lessons = useAppSelector(getAllAvailableLessons);
  const categories = useAppSelector(getCategoriesById);
  const firstBatches = useAppSelector((state) => Math.ceil(getWindowDimensions(state).height / BATCH.height));
  return { tracks: tracks.slice(0, BATCH.tracks * (firstBatches + use(EndOfPageContext))), lessons, categories };
}
