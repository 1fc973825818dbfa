import type { FormValues } from '#/models/forms/fieldDefinition';
import { findMissingFields } from '#/models/forms/formValues';
import { compact } from '#/models/helpers/collections';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { disableUser } from '../../kit/tokens';
import { groupManagers, groups, groupsOf } from '../../seed/groups';
import { sessions } from '../../seed/sessions';
import { formValues, sessionsToApprove } from '../../seed/team';
import { updateUser, users } from '../../seed/users';
import { groupStatsOf, toManagedUser, trackStatsOf } from './results';

type Form = { fields?: FormValues };

export function mountManager({ api, db }: Platform) {
  const managedBy = (managerId: Id) =>
    [...groups(db).values()].filter(({ _id }) => groupManagers(db).get(_id)?.includes(managerId));

  /** The groups that are named, else all of this manager's. Somebody else's is refused. */
  const groupsFor = (managerId: Id, ids: string | undefined) =>
    ids?.split(',').map((id) => orRefused(managedBy(managerId).find(({ _id }) => _id === id))) ?? managedBy(managerId);

  const groupFor = (managerId: Id, groupId: Id) => orNotFound(groupsFor(managerId, groupId)[0]);
  const membersOf = (group: UserGroup) => compact(group.cached?.userIds?.map((id) => users(db).get(id)));
  const memberOf = (team: readonly UserGroup[], userId: Id) =>
    orRefused(team.flatMap(membersOf).find(({ _id }) => _id === userId));

  api.get('/v1/{scope}/manager/users', ({ user, query }) =>
    groupsFor(user._id, query('userGroupIds')).map((group) => ({
      _groupId: group._id,
      userList: membersOf(group).map((member) => toManagedUser(db, member)),
    })),
  );

  api.get('/v1/{scope}/manager/users/global-stats', ({ user, query }) =>
    groupsFor(user._id, query('userGroupIds')).map((group) => ({
      _groupId: group._id,
      groupStats: groupStatsOf(db, membersOf(group)),
    })),
  );

  api.get('/v1/{scope}/manager/user/:userId', ({ user, param }) =>
    toManagedUser(db, memberOf(managedBy(user._id), param('userId'))),
  );

  api.get('/v1/{scope}/manager/:groupId/users/:userId/stats', ({ user, param }) => ({
    stats: trackStatsOf(db, memberOf(groupsFor(user._id, param('groupId')), param('userId'))),
  }));

  api.post<Form>('/v1/{scope}/manager/user-group/:groupId/user', ({ user, param, body: { fields = {} } }) => {
    const group = groupFor(user._id, param('groupId'));
    const memberIds = group.cached?.userIds ?? [];
    if (memberIds.length >= (group.userCreationConfig?.maxNumberUsers ?? 0)) {
      throw new HttpError(400, { message: 'The group is full' });
    }
    const _id = newId();
    users(db).set(_id, { _id, state: 'enable', date: now(), points: 0, ...toIdentity(db, group, _id, fields) });
    formValues(db).set(_id, fields);
    setMembers(db, group, [...memberIds, _id]);
    return { _id };
  });

  api.put<Form>('/v1/{scope}/manager/user-group/:groupId/user/:userId', ({ user, param, body: { fields = {} } }) => {
    const group = groupFor(user._id, param('groupId'));
    const { _id } = memberOf([group], param('userId'));
    updateUser(db, _id, toIdentity(db, group, _id, fields));
    formValues(db).set(_id, fields);
    return { _id };
  });

  api.put('/v1/{scope}/manager/user/deactivate/:userId', ({ user, param }) => {
    const { _id } = memberOf(managedBy(user._id), param('userId'));
    disableUser(db, _id);
    for (const group of groupsOf(db, _id))
      setMembers(db, group, group.cached?.userIds?.filter((id) => id !== _id) ?? []);
  });

  const memberIdsOf = (team: readonly UserGroup[]) => new Set(team.flatMap((group) => group.cached?.userIds ?? []));

  api.get('/v1/{scope}/manager/lesson-sessions', ({ user, query }) => {
    const memberIds = memberIdsOf(groupsFor(user._id, query('userGroupId')));
    return [...sessionsToApprove(db).values(), ...[...sessions(db).values()].filter(needsManagers)]
      .map((session) => ({
        ...session,
        registrations: session.registrations?.filter(({ _userId }) => memberIds.has(_userId)),
      }))
      .filter(({ registrations }) => registrations?.length);
  });

  // Of all that is sent, only this manager's decisions on their own people count.
  api.put<readonly LessonSession[]>('/v1/{scope}/manager/lesson-sessions', ({ user, body }) => {
    const memberIds = memberIdsOf(managedBy(user._id));
    for (const sent of body) {
      const table = sessionsToApprove(db).has(sent._id) ? sessionsToApprove(db) : sessions(db);
      const session = orNotFound(table.get(sent._id));
      const registrations = session.registrations?.map((registration) => {
        const { validations } = sent.registrations?.find(({ _userId }) => _userId === registration._userId) ?? {};
        const decision = validations?.managers?.find(({ _managerId }) => _managerId === user._id);
        if (!decision || !memberIds.has(registration._userId)) return registration;
        const others = registration.validations?.managers?.filter(({ _managerId }) => _managerId !== user._id) ?? [];
        const status = decision.status === 'request' ? 'waiting-managers-validations' : decision.status;
        return { ...registration, validations: { status, managers: [...others, decision] } };
      });
      table.set(session._id, { ...session, registrations });
    }
  });
}

const needsManagers = ({ registrations }: LessonSession) =>
  registrations?.some(
    ({ validations }) => validations?.managers || validations?.status === 'waiting-managers-validations',
  );

/** Refuses a form that lacks a required value, or whose address is somebody else's. */
function toIdentity(db: Database, group: UserGroup, userId: Id, values: FormValues) {
  const [missing] = findMissingFields(group.userCreationConfig?.fields ?? [], values);
  if (missing) throw new HttpError(400, { message: `${missing} is required` });

  const [firstname, lastname, email] = [values.firstname, values.lastname, values.email].map(String);
  if ([...users(db).values()].some((other) => other.email === email && other._id !== userId)) {
    throw new HttpError(409, { message: 'This address has an account already' });
  }
  return { firstname, lastname, email, login: email, userName: `${firstname} ${lastname}` };
}

function setMembers(db: Database, group: UserGroup, userIds: readonly Id[]) {
  groups(db).set(group._id, { ...group, cached: { userIds }, nbActiveUser: userIds.length, lastUpdate: now() });
}

function orRefused<Found>(found: Found | undefined) {
  if (!found) throw new HttpError(403, { message: 'Not one of your team' });
  return found;
}
