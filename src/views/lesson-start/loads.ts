import { useEffect, useEffectEvent, useState } from 'react';
import { getLessonActivationCodeFromUrl } from '#/models/launch/selectors';
import { isActivationCodeOf } from '#/models/lessons/accessCodes';
import type { Lesson } from '#/models/lessons/lesson';
import { doesLessonHaveChapters } from '#/models/lessons/lessonChapters';
import { isBattle } from '#/models/lessons/lessonFields';
import { getLessonFromId, getLessonFromIdIncludingHidden } from '#/models/lessons/mergedLessons';
import { getOwnProfileData } from '#/models/profile/selectors';
import { isProgressAwaited } from '#/models/progress/selectors';
import { hasFetchSessionsFromLesson } from '#/models/sessions/sessionsOfLesson';
import type { Id } from '#/models/types';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { lessonDisplayed } from '#/services/app-context/actions';
import { fetchLessonSessionsForLesson } from '#/services/lesson-sessions/actions';
import { fetchLesson, fetchLessonChapters } from '#/services/lessons/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { isRequestError } from '#/services/request/send';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RequestThunk } from '#/store/types';
import { useLoad } from '#/views/components/hooks/useLoad';

/** A link that carries the code of a hidden lesson starts it, which makes it visible. */
export function useLaunchCodeStart(lessonId: Id) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getOwnProfileData);
  const lessonToReveal = useAppSelector((state) => {
    if (getLessonFromId(state, lessonId) || isProgressAwaited(state, lessonId)) return undefined;
    const hidden = getLessonFromIdIncludingHidden(state, lessonId);
    return isActivationCodeOf(hidden, getLessonActivationCodeFromUrl(state)) ? hidden : undefined;
  });

  useEffect(() => {
    if (lessonToReveal) dispatch(startLesson(profile, lessonToReveal));
  }, [dispatch, profile, lessonToReveal]);
}

/** For a block that the page can do without: a failure leaves it with what the store holds. */
export function useSideRequest(isWanted: boolean, request: (lessonId: Id) => RequestThunk<unknown>, lessonId: Id) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isWanted && lessonId) fireAndForget(dispatch(request(lessonId)));
  }, [dispatch, isWanted, request, lessonId]);
}

/** Only the first list of sessions is waited for. */
export function useSessionsLoad(lessonId: Id, isWanted: boolean) {
  const dispatch = useAppDispatch();
  const hasSessions = useAppSelector((state) => hasFetchSessionsFromLesson(state, lessonId));
  const load = useLoad(isWanted ? lessonId : undefined, () => dispatch(fetchLessonSessionsForLesson(lessonId)));
  return { ...load, isLoading: load.isLoading && !hasSessions };
}

/** An HTTP status; 500 stands for whatever another try may mend. */
export type LessonErrorCode = 403 | 404 | 500;

/**
 * Fetches what the store lacks of the lesson, also later on: a full load may replace a copy that a link has brought.
 */
export function useLessonLoad(lessonId: Id, lesson: Lesson | undefined) {
  const dispatch = useAppDispatch();
  const isStored = useAppSelector((state) => getLessonFromIdIncludingHidden(state, lessonId) !== undefined);
  const awaitsProgress = useAppSelector((state) => isProgressAwaited(state, lessonId));
  const [failure, setFailure] = useState<LessonErrorCode>();
  const [isFetched, setIsFetched] = useState(false);

  const lacking = !lesson ? 'lesson' : doesLessonHaveChapters(lesson) ? undefined : 'chapters';
  const isDisplayed = lesson !== undefined && !isBattle(lesson);
  const fail = (error: unknown) =>
    setFailure(isRequestError(error) && (error.status === 403 || error.status === 404) ? error.status : 500);

  const loadLesson = () => {
    if (!lessonId) return setFailure(404);
    setFailure(undefined);
    dispatch(fetchLesson(lessonId)).subscribe({ next: () => setIsFetched(true), error: fail });
  };
  const loadWhole = useEffectEvent(loadLesson);
  const loadChapters = useEffectEvent(() => dispatch(fetchLessonChapters(lessonId)).subscribe({ error: fail }));

  useEffect(() => {
    if (isDisplayed) return runAfterInteractionsWithDelay(() => dispatch(lessonDisplayed(lessonId)));
  }, [dispatch, isDisplayed, lessonId]);

  useEffect(() => {
    if (lacking === 'lesson') loadWhole();
    if (lacking === 'chapters') return runAfterInteractionsWithDelay(() => loadChapters());
  }, [lacking]);

  // Without a network the chapters may still come from the device, and then nothing is wrong.
  const error = failure === 500 && !lacking ? undefined : failure;
  const staysHidden = isFetched && isStored && !lesson && !awaitsProgress;
  return { lessonErrorCode: error ?? (staysHidden ? 403 : undefined), loadLesson };
}
