/*
 * Checks what a user is offered for a session: the label and state of the participation button,
 * the availability of places, the state of the start, and the signatures counted for attendance.
 * Cases combine small sets of fields by spreading them, where a later set replaces the fields of
 * an earlier one. Times are relative to the present, as the checks are given Date.now().
 */
import type { LessonSession } from './lessonSession';
import type { LiveStatus } from './live/liveStatus';
import { getParticipationButton, getParticipationsStatus, getStartState } from './registrationOffer';
import type { LessonRegistrationStatus } from './sessionEnums';
import { getNbrOfSignatureNeeded, getSessionNumberOfSignatures } from './signatures';

type Fields = Partial<LessonSession>;

const me = { _id: 'me' };
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * The session begins in two days unless a case says otherwise, so it has not started by default.
 */
const sessionWith = (fields: Fields): LessonSession => ({ _id: 'session', startDate: inHours(48), ...fields });

const mine = (status: LessonRegistrationStatus) => ({ registrations: [{ _userId: 'me', validations: { status } }] });
/**
 * Somebody else holds one place, so places(1) is full.
 */
const places = (max: number): Fields => ({ quota: { type: 'max', max }, registrations: [{ _userId: 'other' }] });
const VALIDATED: Fields = { registrationConditions: [{ conditionType: 'hr-validation', conditionActivated: true }] };
const RUNNING = { startDate: inHours(-1), endDate: inHours(1) };
const ENDED = { startDate: inHours(-3), endDate: inHours(-1) };
/**
 * `hour` is when the presenter last moved the session, by default an hour ago.
 */
const on = (presenterScreen: LiveStatus, hour = -1): Fields => ({
  hasLive: true,
  statusData: { presenterScreen, updateTime: inHours(hour) },
});
const OPENS_LATER = { registrationsPeriod: { startDate: inHours(1) } };

// Without an active condition, a waiting request counts as confirmed, which is why it can be
// withdrawn. In "confirmed and full", the user's own registration replaces the other one and takes
// the single place, yet leaving must stay possible. A quota of the type "min-max" does not limit.
test.each<[string, Fields, string, boolean]>([
  ['free', {}, 'register', false],
  ['full', places(1), 'register', true],
  ['beyond a quota with a minimum', { ...places(1), quota: { type: 'min-max', max: 1 } }, 'register', false],
  ['not open yet', OPENS_LATER, 'register', true],
  ['to be validated', VALIDATED, 'request', false],
  ['requested', { ...VALIDATED, ...mine('request') }, 'register', true],
  ['requested, before the condition was dropped', mine('request'), 'unregister', false],
  ['rejected', { ...VALIDATED, ...mine('rejected') }, 'request', false],
  ['rejected, before the condition was dropped', mine('rejected'), 'register', false],
  ['confirmed and full', { ...places(1), ...mine('confirmed') }, 'unregister', false],
  ['confirmed by a validation', { ...VALIDATED, ...mine('confirmed') }, 'unregister', true],
  ['confirmed and begun', { ...RUNNING, ...mine('confirmed') }, 'unregister', true],
])('the button of a session that is %s', (_, fields, label, isDisabled) => {
  expect(getParticipationButton(sessionWith(fields), me, Date.now())).toEqual({ label, isDisabled });
});

// One place is taken, so a limit of 11 leaves 10, which is still open, while a limit of 10 leaves
// 9 and gives a warning. Registration that has yet to open comes before a full session, and a
// session that has begun is closed even if its registration period still runs.
test.each<[Fields, string]>([
  [places(11), 'open'],
  [places(10), 'warning'],
  [places(1), 'full'],
  [{ ...places(1), ...OPENS_LATER }, 'wait'],
  [{ registrationsPeriod: { endDate: inHours(-1) } }, 'closed'],
  [{ ...RUNNING, registrationsPeriod: { endDate: inHours(1) } }, 'closed'],
])('availability %# is as it should be', (fields, status) => {
  expect(getParticipationsStatus(sessionWith(fields), undefined, Date.now())).toBe(status);
});

// A session past its end can still be entered while its presenter leads it. The last move may be
// at most three hours old for that: one from an hour ago lets the learner in, one from four hours
// ago does not. A signature that is still missing also keeps the entry open after the end.
test.each<[string, Fields, string | undefined]>([
  ['a stranger', { ...RUNNING, hasLive: true }, undefined],
  ['a stranger, before registration opens', OPENS_LATER, 'registration-ahead'],
  ['a rejected learner', { ...RUNNING, hasLive: true, ...VALIDATED, ...mine('rejected') }, undefined],
  ['the presenter, beforehand', { presenters: ['me'] }, 'soon'],
  ['a learner, live', { ...RUNNING, hasLive: true, ...mine('confirmed') }, 'enter'],
  ['a learner, with nothing to do in the app', { ...RUNNING, ...mine('confirmed') }, 'in-progress'],
  ['a learner, afterwards', { ...ENDED, hasLive: true, ...mine('confirmed') }, 'over'],
  ['a learner, while it overruns', { ...ENDED, ...on('question'), ...mine('confirmed') }, 'enter'],
  ['a learner, after it has overrun', { ...ENDED, ...on('finished'), ...mine('confirmed') }, 'over'],
  ['a learner, where its presenter never ended it', { ...ENDED, ...on('question', -4), ...mine('confirmed') }, 'over'],
  ['a learner who has yet to sign', { ...ENDED, isSignedSession: true, ...mine('confirmed') }, 'enter'],
])('the start, for %s', (_, fields, state) => {
  expect(getStartState(sessionWith(fields), me, Date.now())).toBe(state);
});

test('the attendance sheet counts neither presenters nor the rejected', () => {
  // Three are registered, but without the presenter and the rejected learner one signature is
  // needed. Two lines are signed, of which the presenter's does not count.
  const session = sessionWith({
    presenters: ['presenter'],
    registrations: [{ _userId: 'presenter' }, { _userId: 'learner' }, ...mine('rejected').registrations],
    resultData: { rankings: ['presenter', 'learner'].map((userId) => ({ userId, isSigned: true })) },
  });
  expect([getSessionNumberOfSignatures(session), getNbrOfSignatureNeeded(session)]).toEqual([1, 1]);
});
