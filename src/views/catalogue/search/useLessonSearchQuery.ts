import { EMPTY, ignoreElements, merge } from 'rxjs';
import { isCatalogModuleEnabled } from '#/models/app-context/memberOptions';
import { fetchAllPrivateLessonsSinceLastUpdate, fetchCatalogSinceLastUpdate } from '#/services/lessons/listActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useSearchQuery } from '#/views/components/search/useSearchQuery';

type Options = Omit<Parameters<typeof useSearchQuery>[0], 'query'>;

/** The search itself is local. When the learner pauses, this fetches what is new, so that it can be found too. */
export function useLessonSearchQuery(options: Options) {
  const dispatch = useAppDispatch();
  const hasCatalogue = useAppSelector(isCatalogModuleEnabled);
  const query = () =>
    merge(
      dispatch(fetchAllPrivateLessonsSinceLastUpdate()),
      hasCatalogue ? dispatch(fetchCatalogSinceLastUpdate()) : EMPTY,
    ).pipe(ignoreElements());
  useSearchQuery({ ...options, query });
}
