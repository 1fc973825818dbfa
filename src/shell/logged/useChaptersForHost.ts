import { useEffect } from 'react';
import { getTrackLessonAwaitingChapters } from '#/services/host-bridge/lmsSelectors';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { isRequestError, wouldMeetAll } from '#/services/request/send';
import { untilAnswered } from '#/services/request/untilAnswered';
import { SAVE_CHAPTERS } from '#/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** A host that embeds a track is told the points of all its lessons, also of those that nobody has opened here. */
export function useChaptersForHost() {
  const dispatch = useAppDispatch();
  const lessonId = useAppSelector(getTrackLessonAwaitingChapters);
  useEffect(() => {
    if (!lessonId) return;
    // One that is refused is worth nothing here, and must not keep the others' points from the host.
    const giveUp = () => dispatch({ type: SAVE_CHAPTERS, chapters: { [lessonId]: [] } });
    const fetch = dispatch(fetchLessonChapters(lessonId)).pipe(untilAnswered(mayPass)).subscribe({ error: giveUp });
    return () => fetch.unsubscribe();
  }, [dispatch, lessonId]);
}

/** Until a broken server works again, the host keeps the points that it holds. */
const mayPass = (error: unknown) => wouldMeetAll(error) || (isRequestError(error) && error.status === 500);
