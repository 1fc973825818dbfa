import { toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { LessonSession, SessionRegistration } from '#/models/sessions/lessonSession';
import { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import type { Id, IsoDate } from '#/models/types';
import type { RootState } from '#/store/types';
import type { ManagedUser } from './managedUser';
import { getGroupUsers } from './selectors';

/** A session with the registrations on which a manager decides. `user` is missing for one from outside the group. */
export type TeamSession = Omit<LessonSession, 'registrations'> & {
  readonly registrations: readonly (SessionRegistration & { readonly user?: ManagedUser })[];
};

export type SessionRow = {
  readonly sessionId: Id;
  readonly sessionTitle?: string;
  readonly startDate?: IsoDate;
  readonly registrations: readonly RegistrationRow[];
};

/** `status` is this manager's own decision, whatever the others have said. */
type RegistrationRow = {
  readonly userId: Id;
  readonly user?: ManagedUser;
  readonly status: LessonRegistrationStatus;
};

export const getManagedUsersSessions = (state: RootState) => state.manager.managedUsersSessions;

/** Without the manager's own registrations, nor the sessions that have no other. */
export const getManagedUsersSessionsRegistrations = createSelector(
  [getManagedUsersSessions, getGroupUsers, (_: RootState, _groupId: Id | undefined, ownId: Id | undefined) => ownId],
  (sessions, users, ownId): readonly TeamSession[] =>
    toList(sessions)
      .map((session) => ({
        ...session,
        registrations: toList(session.registrations)
          .filter(({ _userId }) => _userId !== ownId)
          .map((registration) => ({ ...registration, user: users?.[registration._userId] })),
      }))
      .filter(({ registrations }) => registrations.length > 0),
);

export const getManagedUsersSessionsTableData = memo(
  (sessions: readonly TeamSession[], managerId: Id | undefined): readonly SessionRow[] =>
    sessions.map(({ _id, title, startDate, registrations }) => ({
      sessionId: _id,
      sessionTitle: title,
      startDate,
      registrations: registrations.map(({ _userId, user, validations }) => {
        const decision = validations?.managers?.find(({ _managerId }) => _managerId === managerId);
        return { userId: _userId, user, status: decision?.status ?? LessonRegistrationStatus.REQUEST };
      }),
    })),
);
