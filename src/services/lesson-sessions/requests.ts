import { dispensable, isDate, isIds, isRecords } from '#/models/helpers/fieldShapes';
import { isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { LessonSession, NewLessonSession } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';
import { actingRequest } from '#/services/request/actingRequest';
import { apiRequest, type RequestDescription } from '../request/apiRequest';
import { path } from '../request/path';

export type SessionSigning = { readonly lessonSessionId: Id; readonly signatureBase64: string };

const isSession = recordWith({
  _id: isText,
  ...dispensable(isText, ['title', 'code', 'externalClassRoomUrl']),
  ...dispensable(isDate, ['creationDate', 'startDate', 'endDate']),
  ...dispensable(isIds, ['presenters', 'visibilityModes']),
  ...dispensable(isRecords, ['codes', 'registrations']),
  location: orLeftOut(recordWith(dispensable(isText, ['name', 'room']))),
  presentersData: orLeftOut(listOf(recordWith(IDENTITY_FIELDS))),
});

export const fetchLessonSessionsUrl = () =>
  apiRequest<readonly LessonSession[]>({ scope: 'user', path: path`/lesson-sessions`, accepts: listOf(isSession) });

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

export const signLessonSessionUserUrl = ({ lessonSessionId, signatureBase64 }: SessionSigning) =>
  sessionChange({ path: path`/user/lesson-sessions/${lessonSessionId}/sign`, body: { signatureBase64 } });

const sessionChange = (description: RequestDescription) =>
  actingRequest<LessonSession>({ ...description, method: 'POST', accepts: isSession });
