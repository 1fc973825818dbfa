/*
 * Describes the HTTP requests about lesson sessions and the shapes that their answers have to fit.
 * The smaller shapes build up to isSession, which the requests use for single sessions and,
 * through listOf, for lists. The socket handlers use it as well, so a change to it also decides
 * which "updated" events reach the store. Reading goes through apiRequest or actingRequest, while
 * creating, registering, unregistering and signing share sessionChange.
 */
import { type DateValue, toTime } from '#/models/helpers/dates';
import { dispensable, isDate, isIds, isImages, isRecords } from '#/models/helpers/fieldShapes';
import { either, isNumber, isText, listOf, orLeftOut, recordWith, type Shape } from '#/models/helpers/shapes';
import type { LessonSession, NewLessonSession } from '#/models/sessions/lessonSession';
import { LIVE_STATUS } from '#/models/sessions/live/liveStatus';
import type { Id } from '#/models/types';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';
import { actingRequest } from '#/services/request/actingRequest';
import { apiRequest, type RequestDescription } from '../request/apiRequest';
import { path } from '../request/path';

/**
 * The id ends up in the path and the signature in the body, so the two travel together only as far
 * as signLessonSessionUserUrl.
 */
export type SessionSigning = { readonly lessonSessionId: Id; readonly signatureBase64: string };

/**
 * Compares with the values of LIVE_STATUS, not with its keys. The unknown type argument lets
 * includes take a value of any type.
 */
const isLiveStatus: Shape = (value) => Object.values<unknown>(LIVE_STATUS).includes(value);

/**
 * A value can look like a date and still give no time, in which case toTime yields NaN. isDate has
 * to come first, since the cast relies on it.
 */
const isReadableDate: Shape = (value) => isDate(value) && !Number.isNaN(toTime(value as DateValue));

const isPeriod = recordWith(dispensable(isReadableDate, ['startDate', 'endDate']));

/**
 * Only userId is asked for outright; a line without a name, image or score is still meant to be
 * usable.
 */
const isRankingLine = recordWith({
  userId: isText,
  userName: orLeftOut(isText),
  img: orLeftOut(isImages),
  ...dispensable(isNumber, ['rank', 'score', 'points']),
});

/**
 * An answer's val may be text or a number, and nb is required with it, whereas the list of userIds
 * may be missing.
 */
const isAnswerStats = recordWith({
  _questionId: isText,
  ...dispensable(isNumber, ['nbParticipants', 'nbAnswers', 'nbCorrectAnswers', 'nbIncorrectAnswers']),
  values: orLeftOut(listOf(recordWith({ val: either(isText, isNumber), nb: isNumber, userIds: orLeftOut(isIds) }))),
});

/**
 * Only _id is asked for outright; the other fields go through orLeftOut or dispensable. Inside a
 * list that is present, entries can still have required fields, such as userId in a ranking line.
 * The period dates must give a real time, while statusData.updateTime is only held to isDate.
 */
export const isSession = recordWith({
  _id: isText,
  ...dispensable(isText, ['title', 'guid', 'code', 'externalClassRoomUrl']),
  ...dispensable(isReadableDate, ['creationDate', 'startDate', 'endDate']),
  ...dispensable(isIds, ['presenters', 'visibilityModes']),
  ...dispensable(isRecords, ['registrationConditions', 'presentersSignatures']),
  registrations: orLeftOut(
    listOf(recordWith({ validations: orLeftOut(recordWith({ managers: orLeftOut(isRecords) })) })),
  ),
  codes: orLeftOut(listOf(recordWith(dispensable(isText, ['type', 'value'])))),
  quota: orLeftOut(recordWith({ max: orLeftOut(isNumber) })),
  registrationsPeriod: orLeftOut(isPeriod),
  statusData: orLeftOut(
    recordWith({
      ...dispensable(isLiveStatus, ['presenterScreen', 'clientScreen']),
      updateTime: orLeftOut(isDate),
      progress: orLeftOut(isNumber),
    }),
  ),
  resultData: orLeftOut(
    recordWith({
      users: orLeftOut(isNumber),
      rankings: orLeftOut(listOf(isRankingLine)),
      answerStats: orLeftOut(listOf(isAnswerStats)),
    }),
  ),
  location: orLeftOut(recordWith(dispensable(isText, ['name', 'room']))),
  presentersData: orLeftOut(listOf(recordWith(IDENTITY_FIELDS))),
});

/**
 * With apiRequest the scope is given apart from the path; the paths for actingRequest below begin
 * with /user themselves.
 */
export const fetchLessonSessionsUrl = () =>
  apiRequest<readonly LessonSession[]>({ scope: 'user', path: path`/lesson-sessions`, accepts: listOf(isSession) });

/**
 * Looks a session up by its code instead of its _id, and expects one session, not a list.
 */
export const fetchLessonSessionByCodeUrl = (code: string) =>
  apiRequest<LessonSession>({ scope: 'user', path: path`/lesson-sessions/code/${code}`, accepts: isSession });

/** The lesson's id stands where the other paths have a session's. */
export const getLessonSessionsForLessonUrl = (lessonId: Id) =>
  actingRequest<readonly LessonSession[]>({
    path: path`/user/lesson-sessions/${lessonId}`,
    accepts: listOf(isSession),
  });

export const createLessonSessionUrl = (session: NewLessonSession) =>
  sessionChange({ path: path`/user/lesson-sessions`, body: session });

export const registerLessonSessionUserUrl = (sessionId: Id) =>
  sessionChange({ path: path`/user/lesson-sessions/${sessionId}/register` });

export const unregisterLessonSessionUserUrl = (sessionId: Id) =>
  sessionChange({ path: path`/user/lesson-sessions/${sessionId}/unregister` });

/**
 * Takes the two values apart: the id picks the session in the path, and the body carries nothing
 * but signatureBase64.
 */
export const signLessonSessionUserUrl = ({ lessonSessionId, signatureBase64 }: SessionSigning) =>
  sessionChange({ path: path`/user/lesson-sessions/${lessonSessionId}/sign`, body: { signatureBase64 } });

/**
 * method and accepts come after the spread, so a description cannot replace them: these requests
 * are POSTs that must be answered with a whole session.
 */
const sessionChange = (description: RequestDescription) =>
  actingRequest<LessonSession>({ ...description, method: 'POST', accepts: isSession });
