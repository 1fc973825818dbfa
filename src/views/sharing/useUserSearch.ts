import { useEffect, useEffectEvent, useState } from 'react';
import { defaultIfEmpty, switchMap, timer } from 'rxjs';
import type { PublicUser } from '#/models/discussions/discussion';
import { getUserId } from '#/models/user/selectors';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppSelector } from '#/store/hooks';
import { type FetchUserFunction, MIN_SEARCH_LENGTH } from './userSearch';

const TYPING_PAUSE_MS = 300;

/** Searches once the typing pauses. The former users stay until the answer to the latest text is there. */
export function useUserSearch(fetchUserFunction: FetchUserFunction) {
  const ownId = useAppSelector(getUserId);
  const [searchvalue, setSearchvalue] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [found, setFound] = useState<readonly PublicUser[]>([]);
  const fetchUsers = useEffectEvent(fetchUserFunction);

  useEffect(() => {
    if (searchvalue.length < MIN_SEARCH_LENGTH) return;
    const search = timer(TYPING_PAUSE_MS)
      .pipe(
        switchMap(() => fetchUsers(searchvalue)),
        defaultIfEmpty([]),
      )
      .subscribe({
        next(users) {
          setFound(users);
          setIsLoading(false);
        },
        error() {
          setIsLoading(false);
          defaultErrorToast();
        },
      });
    return () => search.unsubscribe();
  }, [searchvalue]);

  const onSearch = (text: string) => {
    if (text === searchvalue) return;
    const isLongEnough = text.length >= MIN_SEARCH_LENGTH;
    setSearchvalue(text);
    setIsLoading(isLongEnough);
    if (!isLongEnough) setFound([]);
  };

  return { searchvalue, onSearch, isLoading, userList: found.filter(({ _id }) => _id !== ownId) };
}
