import type { FormValues } from '#/models/forms/fieldDefinition';
import { dispensable, isDate, isImages } from '#/models/helpers/fieldShapes';
import { isNumber, isRecord, isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { ManagedGroupStats, ManagedUser, ManagedUserStats } from '#/models/manager/managedUser';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import { isMemberData } from '#/models/user/userShapes';
import { apiRequest, type RequestDescription } from '../request/apiRequest';
import { path } from '../request/path';

export type GroupUsersAnswer = readonly { readonly _groupId: Id; readonly userList?: readonly ManagedUser[] }[];
export type UserOfGroup = { readonly userId: Id; readonly userGroupId: Id };
export type NewUser = { readonly userGroupId: Id; readonly fields: FormValues };

const isManagedUser = recordWith({
  _userId: isText,
  ...dispensable(isText, ['userName', 'login']),
  ...dispensable(isNumber, ['points', 'score', 'nbCompletedLessons', 'timeSpent', 'completedRate']),
  ...dispensable(isImages, ['img', 'userImg']),
  lastConnexionDate: orLeftOut(isDate),
  dataForMember: orLeftOut(isMemberData),
  extData: orLeftOut(isRecord),
});

const isLessonStats = recordWith({
  _id: isText,
  title: orLeftOut(isText),
  images: orLeftOut(isImages),
  maxSuccessRate: orLeftOut(isNumber),
});

const isTrackStats = recordWith({
  trackTitle: orLeftOut(isText),
  ...dispensable(isNumber, ['nbCompletedLessons', 'nbValidatedLessons', 'maxSuccessRate']),
  lessonStats: orLeftOut(listOf(isLessonStats)),
});

const isRegistration = recordWith({
  _userId: isText,
  validations: orLeftOut(recordWith({ managers: orLeftOut(listOf(isRecord)) })),
});

const isSession = recordWith({
  _id: isText,
  title: orLeftOut(isText),
  startDate: orLeftOut(isDate),
  registrations: orLeftOut(listOf(isRegistration)),
});

export const getManagedUsers = (groupIds?: readonly Id[]) =>
  managerRequest<GroupUsersAnswer>({
    path: path`/manager/users`,
    query: { userGroupIds: groupIds?.join(',') },
    accepts: listOf(recordWith({ _groupId: isText, userList: orLeftOut(listOf(isManagedUser)) })),
  });

export const getManagedUsersGlobalStats = (groupIds?: readonly Id[]) =>
  managerRequest<readonly ManagedGroupStats[]>({
    path: path`/manager/users/global-stats`,
    query: { userGroupIds: groupIds?.join(',') },
    accepts: listOf(
      recordWith({
        _groupId: isText,
        groupStats: orLeftOut(recordWith(dispensable(isNumber, ['started', 'completed', 'validatedRate']))),
      }),
    ),
  });

export const fetchSingleManagedUserUrl = ({ userId }: { userId: Id }) =>
  managerRequest<ManagedUser>({ path: path`/manager/user/${userId}`, accepts: isManagedUser });

export const getManagedUserStats = (groupId: Id, userId: Id) =>
  managerRequest<ManagedUserStats>({
    path: path`/manager/${groupId}/users/${userId}/stats`,
    accepts: recordWith({ stats: orLeftOut(listOf(isTrackStats)) }),
  });

export const fetchManagedUsersSessionsUrl = ({ userGroupId }: { userGroupId?: Id }) =>
  managerRequest<readonly LessonSession[]>({
    path: path`/manager/lesson-sessions`,
    query: { userGroupId },
    accepts: listOf(isSession),
  });

export const updateManagedUserRegistrationsStatusesUrl = (sessions: readonly LessonSession[]) =>
  managerRequest({ method: 'PUT', path: path`/manager/lesson-sessions`, body: sessions });

/** Its answer is not checked: whatever it holds, the user exists. */
export const createUserUrl = ({ userGroupId, fields }: NewUser) =>
  managerRequest<{ readonly _id?: Id } | undefined>({
    method: 'POST',
    path: path`/manager/user-group/${userGroupId}/user`,
    body: { fields },
  });

export const updateUserUrl = ({ userId, userGroupId, fields }: UserOfGroup & NewUser) =>
  managerRequest({ method: 'PUT', path: path`/manager/user-group/${userGroupId}/user/${userId}`, body: { fields } });

export const deactivateUserUrl = ({ userId }: { userId: Id }) =>
  managerRequest({ method: 'PUT', path: path`/manager/user/deactivate/${userId}`, body: {} });

const managerRequest = <Body = unknown>(request: RequestDescription) => apiRequest<Body>({ scope: 'user', ...request });
