/*
 * Compares the private lessons in the store with the ids that the server still grants, and removes
 * the rest together with their files. The answer passes through to the subscriber unchanged; the
 * removal is a side effect of it. Lessons leave the store first, then files leave the disk, and
 * their entries go last.
 */
import { map, type Observable, tap } from 'rxjs';
import { getPrivateLessons } from '#/models/lessons/selectors';
import { getOfflineFiles } from '#/models/offline/selectors';
import type { Id } from '#/models/types';
import { REMOVE_LESSONS_ACCESS, REMOVE_OFFLINE_FILES } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { fetchLessonsAccess } from '../lessons/listActions';
import { removeFilesFromDisk } from '../offline/actions';
import { fireAndForget } from '../request/fireAndForget';

/** Asks which lessons the learner may still open, and removes the others. An empty list removes nothing. */
export const fetchLessonsAccessAndHandleOffline = (): Thunk<Observable<readonly Id[] | undefined>> => (dispatch) =>
  dispatch(fetchLessonsAccess()).pipe(
    map(({ body }) => body),
    tap((accessible) => accessible?.length && dispatch(removeLessonsOtherThan(new Set(accessible)))),
  );

const removeLessonsOtherThan =
  (accessible: ReadonlySet<Id>): Thunk =>
  (dispatch, getState) => {
    // With lessons A and B in the store and only B granted, `lost` holds A. A file used by A alone
    // then goes, and one used by A and B stays.
    const lost = new Set(Object.keys(getPrivateLessons(getState())).filter((id) => !accessible.has(id)));
    if (lost.size === 0) return;

    // A file that another lesson, a track or the design also uses stays.
    const urls = Object.entries(getOfflineFiles(getState()))
      .filter(([, { ids }]) => ids.length > 0 && ids.every((id) => lost.has(id)))
      .map(([url]) => url);

    dispatch({ type: REMOVE_LESSONS_ACCESS, payload: [...lost] });
    if (urls.length === 0) return;
    const forgetFiles = () => dispatch({ type: REMOVE_OFFLINE_FILES, payload: urls });
    // The entries are forgotten only on completion, so a removal that errors leaves them in the
    // store.
    fireAndForget(dispatch(removeFilesFromDisk(urls)).pipe(tap({ complete: forgetFiles })));
  };
