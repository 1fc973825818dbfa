/*
 * Gives tests of the lesson editor a store, or a bare state, that holds the learner's slices and a
 * back office's together. `createBackOffice` runs the app's reducers and `memberLesson` on each
 * action and records the actions, while the two state builders lay fixed slices over one initial
 * learner state.
 */
import type { Middleware, Reducer, UnknownAction } from 'redux';
import type { AccessingAccount } from '#/models/creator/account/memberProfile';
import type { CreatorState } from '#/models/creator/creatorState';
import type { Authorisation } from '#/models/creator/rights/authorisation';
import { buildReducers } from '#/store/buildReducers';
import { configureStore } from '#/store/store';
import type { RootState } from '#/store/types';
import { memberLesson } from './memberLesson';

export type BackOfficeSlices = Omit<CreatorState, keyof RootState>;

/** The app's real store, with a back office's slices beside its own. Only `memberLesson` changes. */
export function createBackOffice(slices: BackOfficeSlices = {}) {
  // The learner's state is kept in this closure, so its reducers are handed their own slices
  // without those of the back office.
  const ofLearner = buildReducers();
  let learnerState: RootState | undefined;
  const reducer = (state: CreatorState | undefined, action: UnknownAction): CreatorState => {
    learnerState = ofLearner(learnerState, action);
    // Before the first action there is no state, so the lessons start from the given slice, or
    // from the reducer's default.
    const lessons = (memberLesson as Reducer)(state?.memberLesson ?? slices.memberLesson, action);
    // `memberLesson` comes last, or the starting slice would overwrite each edit.
    return { ...learnerState, ...slices, memberLesson: lessons };
  };

  const actions: UnknownAction[] = [];
  const record: Middleware = () => (next) => (action) => {
    actions.push(action as UnknownAction);
    return next(action);
  };

  const { dispatch, getState } = configureStore([record])(reducer);
  return { dispatch, getState: (): CreatorState => getState(), actions };
}

const LEARNER_STATE = buildReducers()(undefined, { type: 'START' });

export const stateWith = (slices: BackOfficeSlices = {}): CreatorState => ({ ...LEARNER_STATE, ...slices });

/** Ann, who acts for the account "org" with these rights. */
export const stateActingWith = (
  rights: Omit<Authorisation, '_id'>,
  slices: BackOfficeSlices = {},
  account?: Partial<AccessingAccount>,
): CreatorState => ({
  ...stateWith(slices),
  appContext: { ...LEARNER_STATE.appContext, actingUserId: 'other', actingAuthorisationId: 'granted' },
  memberUserProfile: {
    profile: { _id: 'ann', options: ['enterprise'] },
    options: ['tips'],
    accessingAccounts: [
      { _id: 'other', authorisation: { _id: 'unused' } },
      { _id: 'org', authorisation: { _id: 'granted', ...rights }, ...account },
    ],
  },
});

/** Whatever then tries to change it throws. */
export function deepFreeze<Value>(value: Value): Value {
  // An object already frozen is passed over with what it holds, which also ends the walk on a
  // cycle.
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.values(Object.freeze(value)).forEach(deepFreeze);
  }
  return value;
}
