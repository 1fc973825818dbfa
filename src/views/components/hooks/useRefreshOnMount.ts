import { useEffect } from 'react';
import type { Observable } from 'rxjs';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';

/** Asks once for fresh data, which lands in the store. What is stored stays if that fails. */
export function useRefreshOnMount(refresh: () => Thunk<Observable<unknown>>) {
  const dispatch = useAppDispatch();
  useEffect(() => void fireAndForget(dispatch(refresh())), [dispatch, refresh]);
}
