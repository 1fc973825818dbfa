/*
 * Decides whether an empty list may say that it is empty. Each kind of data in `needs` has a
 * function that gives null once the data is there, and its loading status until then. The first
 * status that means loading or failure goes to `EmptyList` along with the children. A retry
 * fetches everything, not just the kind that is missing.
 */
import type { ReactNode } from 'react';
import { hasCategories } from '#/models/categories/selectors';
import { isEmpty } from '#/models/helpers/collections';
import { getPrivateLessons } from '#/models/lessons/selectors';
import { getAllLiveSessions } from '#/models/sessions/selectors';
import { isLiveLessonSession } from '#/models/sessions/sessionFields';
import { getMissingTipsStatus } from '#/models/tips/tipsSelectors';
import { getTracks } from '#/models/tracks/selectors';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { EmptyList } from '#/views/components/lists/EmptyList';

type Props = {
  /** What the list is made from. */
  needs: readonly (keyof typeof STATUS_WHILE_MISSING)[];
  children?: ReactNode;
};

/**
 * The keys are also the values that `needs` accepts, so a new entry here becomes available to
 * callers at once.
 */
const STATUS_WHILE_MISSING = {
  lessons: (state: RootState) => (isEmpty(getPrivateLessons(state)) ? state.loadingStatus.lessons : null),
  tracks: (state: RootState) => (isEmpty(getTracks(state)) ? state.tracks.status : null),
  // Sessions of other sorts don't count: without one live lesson session, the status still
  // applies.
  liveSessions: (state: RootState) =>
    Object.values(getAllLiveSessions(state)).some(isLiveLessonSession) ? null : state.lessonSession.liveListStatus,
  categories: (state: RootState) => (hasCategories(state) ? null : state.categories.status),
  tips: getMissingTipsStatus,
};

/** Wraps what an empty list says, which isn't true while what it is made from is on its way, or failed to come. */
export function UnlessMissing({ needs, children }: Props) {
  const dispatch = useAppDispatch();
  // With `['lessons', 'tracks']`, lessons present and tracks failed, the statuses are null and
  // `loading-error`, so the failure is shown. If both are pending, the order of `needs` decides.
  const status = useAppSelector((state) =>
    needs.map((kind) => STATUS_WHILE_MISSING[kind](state)).find((one) => one === 'loading' || one === 'loading-error'),
  );
  return (
    <EmptyList status={status ?? null} onRetry={() => fireAndForget(dispatch(fetchAll()))}>
      {children}
    </EmptyList>
  );
}
