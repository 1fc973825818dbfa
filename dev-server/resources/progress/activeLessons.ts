/*
 * Stores the attempts users make at lessons and lists them again. The writing routes all go
 * through receive, which saves and then tells the session rooms. Attempts are keyed by the
 * clientId the app chose, while the routes with an :id use the server's _id, so withStoredIdentity
 * translates first. A save merges the sent copy with what the server keeps to itself, renumbers
 * the attempts at that lesson and pays the points gained since the last copy.
 */
import { isChapterCompleteSUccess } from '#/models/chapters/chapterProgress';
import { getLessonProgression } from '#/models/lessons/progression';
import { isInSameSession, type LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import { keepFields } from '../../kit/keepFields';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { activeLessons, attemptsOf, type StoredAttempt } from '../../seed/activeLessons';
import { lessons } from '../../seed/lessons';
import { openLesson } from '../catalogue/lessonAccess';
import type { SessionRooms } from '../sessions/rooms';
import { ATTEMPT_FIELDS } from './attemptFields';
import { payProgress } from './userPoints';

export function mountActiveLessons({ api, db }: Platform, rooms: SessionRooms) {
  const receive = (userId: Id, sent: LessonActive, isArchived = false) => {
    const saved = save(db, userId, sent, isArchived);
    rooms.noteChange(saved?._lessonSessionId);
    return saved;
  };

  /** Oldest first: of two attempts at one lesson the app keeps the later. */
  const runningAttemptsOf = (userId: Id) =>
    attemptsOf(db, userId)
      .filter(({ isArchived }) => !isArchived)
      .sort((a, b) => a.lastDate.localeCompare(b.lastDate));

  // The stored clientId and lesson replace those in the body, so an update by _id cannot move to
  // another attempt or lesson. An id that is not among the user's own attempts gives a 404.
  const withStoredIdentity = (userId: Id, id: Id, body: LessonActive): LessonActive => {
    const { clientId, _lessonId } = orNotFound(attemptsOf(db, userId).find(({ _id }) => _id === id));
    return { ...body, clientId, _lessonId };
  };

  // Any value of isSessionsOnly but 'true' lists the attempts outside sessions. The since bound is
  // exclusive, and without it the comparison with '' lets all dates through.
  api.get('/v1/{scope}/active-lessons', ({ user, query }) => ({
    results: runningAttemptsOf(user._id).filter(
      ({ _lessonSessionId, lastDate }) =>
        Boolean(_lessonSessionId) === (query('isSessionsOnly') === 'true') && lastDate > (query('since') ?? ''),
    ),
  }));

  api.get('/v1/{scope}/external-tracking', ({ user }) => ({
    results: runningAttemptsOf(user._id).filter(
      ({ _lessonId, _lessonSessionId }) => !_lessonSessionId && lessons(db).get(_lessonId)?.useExternalResults,
    ),
  }));

  // Archived attempts are included here, unlike in the lists above.
  api.get('/v1/{scope}/lessons/:id/lessons-active', ({ user, param }) => {
    const lesson = openLesson(db, user._id, param('id'));
    return attemptsOf(db, user._id).filter(({ _lessonId }) => _lessonId === lesson._id);
  });

  api.post<LessonActive>('/v1/user/active-lessons', ({ user, body }) => receive(user._id, body));

  api.put<LessonActive>('/v1/user/active-lessons/:id', ({ user, param, body }) =>
    receive(user._id, withStoredIdentity(user._id, param('id'), body)),
  );

  api.post<LessonActive>('/v1/user/active-lessons/archive', ({ user, body }) => receive(user._id, body, true));

  api.post<LessonActive>('/v1/user/active-lessons/archive/:id', ({ user, param, body }) =>
    receive(user._id, withStoredIdentity(user._id, param('id'), body), true),
  );
}

function save(db: Database, _userId: Id, body: LessonActive, isArchived: boolean) {
  const sent = keepFields(body, ATTEMPT_FIELDS);
  const { clientId } = sent;
  // The clientId is the key of the store, and the lesson is needed for the access check and the
  // progress.
  if (!clientId || !sent._lessonId) throw new HttpError(400, { message: 'An attempt needs a client id and a lesson' });
  const lesson = openLesson(db, _userId, sent._lessonId);

  const stored = activeLessons(db).get(clientId);
  // The store is shared by all users, so a known clientId may belong to someone else.
  if (stored && stored._userId !== _userId) throw new HttpError(403, { message: 'This attempt is not yours' });
  // An archive is the attempt's last word, also against a change that was slower on its way.
  if (stored?.isArchived) return stored;

  // What an external platform has reported is not the app's to change.
  const reported = lesson.useExternalResults && {
    score: stored?.score,
    achieved: stored?.achieved,
    stats: stored?.stats,
  };
  // The reported values come last to win over the sent ones. On a first save they are undefined,
  // which drops a score sent by the app; for other lessons the spread adds nothing.
  const merged = { ...sent, ...reported };
  const isPerfectScore = lesson.chapters?.every((chapter) => isChapterCompleteSUccess(chapter, merged));
  // The _id and startDate survive from the first save, and lastDate moves with each one. Fields
  // set after the merge override what the app sent, such as _userId.
  const attempt: StoredAttempt = {
    ...merged,
    _id: stored?._id ?? newId(),
    _userId,
    clientId,
    stats: { ...merged.stats, progressInPercent: getLessonProgression(lesson, merged), isPerfectScore },
    startDate: stored?.startDate ?? now(),
    lastDate: now(),
    ...(isArchived && { isArchived }),
  };
  activeLessons(db).set(clientId, attempt);
  // Must follow the set above, since the numbering reads the attempts from the store. The new copy
  // has no attemptNumber, as ATTEMPT_FIELDS does not list it, and gets one here.
  numberAttempts(db, attempt);
  // stored is still the copy from before this save, so the difference is what gets paid.
  payProgress(db, _userId, lesson, stored, attempt);
  // Read again because numberAttempts replaces the entry with a numbered copy.
  return activeLessons(db).get(clientId);
}

/** Archived ones come first: after retries without a network, they arrive behind the attempt that followed them. */
function numberAttempts(db: Database, latest: StoredAttempt) {
  // With a running attempt stored first and an archived one second, the archived one becomes 1 and
  // the running one 2. The sort is stable, so equals keep their order.
  attemptsOf(db, latest._userId)
    .filter((attempt) => attempt._lessonId === latest._lessonId && isInSameSession(attempt, latest))
    .sort((a, b) => Number(!a.isArchived) - Number(!b.isArchived))
    .forEach((attempt, index) => {
      // Unchanged numbers are skipped to leave lastDate alone; a renumbered attempt gets a new
      // date, so a list asked with since includes it again.
      if (attempt.attemptNumber === index + 1) return;
      activeLessons(db).set(attempt.clientId, { ...attempt, attemptNumber: index + 1, lastDate: now() });
    });
}
