import { tap } from 'rxjs';
import type { Thunk } from '#/store/types';
import { updateRefreshKey } from '../app-context/actions';
import { fetchAll } from '../full-load/fetchAll';
import { fireAndForget } from '../request/fireAndForget';

/** For an account that has just been given more. The learner goes on meanwhile, and the screens follow at the end. */
export const reloadEverything = (): Thunk => (dispatch) => {
  fireAndForget(dispatch(fetchAll()).pipe(tap({ complete: () => dispatch(updateRefreshKey()) })));
};
