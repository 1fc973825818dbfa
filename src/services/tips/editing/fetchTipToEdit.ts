import { type Observable, tap } from 'rxjs';
import { getUserId } from '#/models/user/selectors';
import { KEEP_MEMBER_TIP } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { fetchSingleTip } from '../actions';

/** For a tip that was opened by its link. Only the member's own can be edited: nobody else's is kept. */
export const fetchTipToEdit =
  (tipsCid: string): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    dispatch(fetchSingleTip(tipsCid)).pipe(
      tap(({ body: tip }) => {
        if (tip._creatorId === getUserId(getState())) dispatch({ type: KEEP_MEMBER_TIP, tip });
      }),
    );
