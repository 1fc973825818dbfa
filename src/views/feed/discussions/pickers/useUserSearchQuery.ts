import type { PublicUser } from '#/models/discussions/discussion';
import { resultsOf } from '#/models/helpers/shapes';
import { useAppDispatch } from '#/store/hooks';
import type { RequestThunk } from '#/store/types';
import { useSearchQuery } from '#/views/components/search/useSearchQuery';

export type UserSearch = (text: string) => RequestThunk<{ readonly results?: readonly PublicUser[] }>;

type Options = {
  searchText: string;
  userFetchfunction: UserSearch | undefined;
  /** Only longer texts are searched. */
  minLength?: number;
  onError?: () => void;
};

export function useUserSearchQuery({ searchText, userFetchfunction, minLength = 1, onError }: Options) {
  const dispatch = useAppDispatch();
  const query = (text: string) => userFetchfunction && dispatch(userFetchfunction(text));
  const search = useSearchQuery({ searchText, query, minLength, onError });
  return { ...search, results: resultsOf<PublicUser>(search.results) };
}
