import * as Types from '#/store/ActionTypes';
import { afterRestart, answered, continueWith, failed, started, stateAfter } from '#test/stateAfter';

const signedIn = stateAfter(answered(Types.LOGIN, { _id: 'u', token: 'secret', alias: 'first', points: 10 }));

describe('two changes of one field that overlap', () => {
  const second = { alias: 'second' };
  const third = { alias: 'third' };
  const accept = (sent: object) => answered(Types.UPDATE_USER_PROFILE, sent, sent);
  const refuse = (sent: object) => failed(Types.UPDATE_USER_PROFILE, sent);

  it.each([
    ['both refused', [refuse(second), refuse(third)], 'first'],
    ['both refused, the later one first', [refuse(third), refuse(second)], 'first'],
    ['the later one refused', [accept(second), refuse(third)], 'second'],
    ['the earlier one refused', [refuse(second), accept(third)], 'third'],
  ])('end on what the server holds: %s', (_, answers, alias) => {
    const starts = [second, third].map((sent) => started(Types.UPDATE_USER_PROFILE, sent));
    expect(continueWith(signedIn, ...starts, ...answers).userProfile.alias).toBe(alias);
  });
});

it('keeps the points that were won while a refused change was under way', () => {
  const sent = { alias: 'second', points: 10 };
  const { userProfile } = continueWith(
    signedIn,
    started(Types.UPDATE_USER_PROFILE, sent),
    { type: Types.ADD_POINTS_FOR_CORRECT_ANSWER, points: 5 },
    failed(Types.UPDATE_USER_PROFILE, sent),
  );
  expect(userProfile).toMatchObject({ alias: 'first', points: 15 });
});

it('counts points from zero for an account that has none', () => {
  expect(stateAfter({ type: Types.ADD_POINTS_SUCCESS_LESSON, points: 10 }).userProfile.points).toBe(10);
});

it('keeps no copy of the token on the own profile page', () => {
  expect(signedIn.profiles.profiles.me?.data).toEqual({ _id: 'u', alias: 'first', points: 10 });
});

it('holds the error of a login until the next one', () => {
  const refused = stateAfter(started(Types.LOGIN), failed(Types.LOGIN));
  expect(refused.userProfile).toMatchObject({ loading: false, error: { status: 500 } });
  expect(continueWith(refused, started(Types.LOGIN)).userProfile.error).toBeUndefined();
});

it('marks the merge of one organisation only as seen', () => {
  const { userProfile } = continueWith(
    signedIn,
    answered(Types.FETCH_USER_PROFILE, { accountsMerge: [{ _ownerId: 'north' }, { _ownerId: 'south' }] }),
    started(Types.UPDATE_MERGE_ACCOUNT_SEEN_DATA, { seen: true, ownerMemberId: 'south' }),
  );
  expect(userProfile.accountsMerge).toEqual([{ _ownerId: 'north' }, { _ownerId: 'south', seen: true }]);
});

it('comes back signed in and idle from a restart during a fetch', () => {
  const { userProfile } = afterRestart(continueWith(signedIn, started(Types.FETCH_USER_PROFILE)));
  expect(userProfile).toMatchObject({ token: 'secret', loading: false });
});
