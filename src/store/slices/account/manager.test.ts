import type { UnknownAction } from 'redux';
import * as Types from '#/store/ActionTypes';
import type { RootState } from '#/store/types';
import { afterRestart, answered, continueWith, failed, started, stateAfter } from '#test/stateAfter';

const loaded = stateAfter(
  answered(Types.FETCH_MANAGED_USERS, [
    { _groupId: 'sales', userList: [{ _userId: 'hugo' }, { _userId: 'ines' }] },
    { _groupId: 'lyon', userList: [{ _userId: 'hugo' }] },
  ]),
  answered(Types.FETCH_MANAGED_USERS_SESSIONS, [
    { _id: 's', registrations: [{ _userId: 'hugo' }, { _userId: 'ines' }] },
  ]),
);

const members = ({ manager }: RootState) =>
  Object.values(manager.usersByGroup).map(({ _groupId, userList }) => [_groupId, ...Object.keys(userList)].join(' '));

it('takes a deactivated user out of every group', () => {
  const state = continueWith(loaded, answered(Types.DEACTIVATE_MANAGED_USER, {}, { userId: 'hugo' }));
  expect(members(state)).toEqual(['sales ines', 'lyon']);
  expect(state.manager.deactivateUserLoadingStatus).toBe('loading-success');
});

it('files a single user under a group that was never fetched', () => {
  const fetch = answered(
    Types.FETCH_SINGLE_MANAGED_USER,
    { _userId: 'omar' },
    { userId: 'omar', userGroupId: 'lille' },
  );
  expect(members(continueWith(loaded, fetch))).toEqual(['sales hugo ines', 'lyon hugo', 'lille omar']);
});

it('lays the decisions that are not saved yet over the sessions that are fetched', () => {
  const session = (managers: object[]) => ({
    _id: 's',
    registrations: [{ _userId: 'hugo', ...(managers.length > 0 && { validations: { managers } }) }],
  });
  const decide = (status: string) => ({
    type: Types.UPDATE_MANAGED_USER_LOCAL_REGISTRATION_STATUS,
    ...{ sessionId: 's', userId: 'hugo', managerId: 'camille', status },
  });
  const fetched = answered(Types.FETCH_MANAGED_USERS_SESSIONS, [session([])]);
  const saved = (status: string) =>
    answered(Types.SAVE_MANAGED_USERS_REGISTRATIONS, undefined, {
      sessions: [session([{ _managerId: 'camille', status }])],
    });
  const statusAfter = (...actions: UnknownAction[]) => {
    const [registration] = continueWith(loaded, ...actions).manager.managedUsersSessions.s?.registrations ?? [];
    return registration?.validations?.managers?.[0]?.status;
  };

  expect(statusAfter(decide('confirmed'), fetched)).toBe('confirmed');
  expect(statusAfter(decide('confirmed'), saved('confirmed'), fetched)).toBeUndefined();
  expect(statusAfter(decide('confirmed'), decide('rejected'), saved('confirmed'), fetched)).toBe('rejected');
});

it("holds each manager's last decision on a registration", () => {
  const decide = (managerId: string, status: string) => ({
    type: Types.UPDATE_MANAGED_USER_LOCAL_REGISTRATION_STATUS,
    sessionId: 's',
    userId: 'hugo',
    managerId,
    status,
  });
  const { manager } = continueWith(
    loaded,
    decide('camille', 'accepted'),
    decide('nora', 'accepted'),
    decide('camille', 'refused'),
  );
  const managers = [
    { _managerId: 'camille', status: 'refused' },
    { _managerId: 'nora', status: 'accepted' },
  ];
  expect(manager.managedUsersSessions.s?.registrations).toEqual([
    { _userId: 'hugo', validations: { managers } },
    { _userId: 'ines' },
  ]);
});

it('is left loading neither by a failure nor by a restart', () => {
  const loading = continueWith(loaded, started(Types.FETCH_MANAGED_USERS_GLOBAL_STATS));
  const statuses = ({ manager }: RootState) => [manager.globalStatsLoadingStatus, manager.usersByGroupLoadingStatus];

  expect(statuses(loading)).toEqual(['loading', 'loading-success']);
  expect(statuses(continueWith(loading, failed(Types.FETCH_MANAGED_USERS_GLOBAL_STATS)))).toEqual([
    'loading-error',
    'loading-success',
  ]);
  expect(statuses(afterRestart(loading))).toEqual([null, 'loading-success']);
});
