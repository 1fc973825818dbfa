import type { UserActivity } from '#/models/activities/userActivity';
import { filterMap, isEmpty, mapValues, omitKeys, toList } from '#/models/helpers/collections';
import { toComparable } from '#/models/helpers/joins';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import {
  getAttemptKey,
  hasWorkOf,
  isRetryOf,
  isSameAttempt,
  joinAttempts,
  withoutWork,
} from '#/models/progress/attempts';
import { upgradeAnswerLists } from '#/models/progress/legacyAnswers';
import type { LessonActive } from '#/models/progress/lessonActive';
import { findCurrentAttempt, isGivenUp } from '#/models/progress/selectors';
import { withDatedTrackings } from '#/models/progress/trackings';
import { assign } from '#/store/assign';
import { latestDate } from './latestDate';
import type { LessonsActiveState } from './lessonsActive';

// Where two copies of an attempt meet: the learner also works on other devices and in other tabs, and a record is
// always sent whole.

export const ALONE = { confirmed: 'lessonsActive', pending: 'lessonsActiveTemp', mark: 'since' } as const;
export const IN_SESSION = {
  confirmed: 'lessonsActiveSessions',
  pending: 'lessonsActiveTempSessions',
  mark: 'sinceSessions',
} as const;

type Side = typeof ALONE | typeof IN_SESSION;
export type RecordMap = Side['confirmed'] | Side['pending'] | 'lessonsActiveArchiveTemp';

export const sideOf = (record: LessonActive): Side => (record._lessonSessionId ? IN_SESSION : ALONE);

type Unsent = Partial<Pick<LessonsActiveState, Side['pending'] | 'lessonsActiveArchiveTemp'>>;

/** Takes in unsent attempts that were kept elsewhere. */
export function joinUnsentAttempts(state: LessonsActiveState, kept: Unsent): LessonsActiveState {
  return [...toList(kept.lessonsActiveTemp), ...toList(kept.lessonsActiveTempSessions)]
    .map(upgradeAnswerLists)
    .reduce(takeUnsent, toList(kept.lessonsActiveArchiveTemp).reduce(archive, state));
}

/** Of an attempt and its retry, the retry goes on and the other is archived. Two beginnings become one attempt. */
function takeUnsent(state: LessonsActiveState, record: LessonActive) {
  if (isGivenUp(state, record)) return archive(state, record);
  const current = findCurrentAttempt(state, record);
  const isRetry = !current || isRetryOf(record, current) || isGivenUp(state, current);
  if (isRetry) return begin(state, record);
  const joined = joinInto(state, current, record);
  // The confirmed copy may hold the same work: a fetch joins it with what was waiting then.
  return put(joined, sideOf(record).pending, findCurrentAttempt(joined, record) ?? record);
}

/** The server is told which of two beginnings goes on, and with what, and which of those that it knows doesn't. */
function joinInto(state: LessonsActiveState, current: LessonActive, other: LessonActive) {
  const whole = joinAttempts(current, other);
  const dropped = [current, other].filter((record) => record._id && !isSameAttempt(record, whole));
  const next = whole === current ? state : put(state, sideOf(whole).pending, whole);
  return dropped.map(withoutWork).reduce(archive, next);
}

export function mergePage(state: LessonsActiveState, side: Side, page: readonly LessonActive[]) {
  const firsts = findFirsts(state, side, page);
  const dated = mapValues(firsts, (fetched) => withDatedTrackings(fetched, undefined));
  const withFirsts = isEmpty(dated) ? state : { ...state, [side.confirmed]: { ...state[side.confirmed], ...dated } };
  const merged = page
    .filter((fetched) => firsts[fetched._lessonId] !== fetched)
    .reduce((next, fetched) => takeFetched(next, side, fetched), withFirsts);
  return assign(merged, { [side.mark]: latestDate(state[side.mark], page) });
}

/** What meets no other attempt at its lesson: a new device is sent thousands. One by one, each would copy all before it. */
function findFirsts(state: LessonsActiveState, { confirmed, pending }: Side, page: readonly LessonActive[]) {
  const firsts: Record<string, LessonActive> = {};
  for (const fetched of page) firsts[fetched._lessonId] ??= fetched;
  return filterMap(firsts, (fetched) => {
    const isStored = fetched._lessonId in state[confirmed] || fetched._lessonId in state[pending];
    return !isStored && !findCurrentAttempt(state, fetched) && !isGivenUp(state, fetched);
  });
}

function takeFetched(state: LessonsActiveState, { confirmed, pending }: Side, received: LessonActive) {
  const stored = state[confirmed][received._lessonId];
  const fetched = withDatedTrackings(received, stored);
  if (isGivenUp(state, fetched)) return joinArchived(state, fetched);
  const current = findCurrentAttempt(state, fetched);
  if (!current?.clientId || !fetched.clientId) return takeReported(state, fetched, confirmed);

  const isWaiting = state[pending][fetched._lessonId] === current;
  if (isRetryOf(fetched, current)) {
    const next = put(state, confirmed, fetched);
    return isWaiting ? archive(remove(next, pending, current), current) : next;
  }
  if (!isSameAttempt(fetched, current)) return joinInto(state, current, fetched);
  if (stored && isSameAttempt(stored, fetched) && isOvertaken(fetched, stored)) return state;

  // The server's word on a finish counts, unless a later one is yet to reach it.
  const isJudged = !isWaiting && fetched.achieved === 100;
  const whole = mergeDeep(joinAttempts(current, fetched), { stats: isJudged ? fetched.stats : undefined });
  const next = put(state, confirmed, whole);
  // A change that was delayed on its way can arrive after later ones, and take back on the server what they brought.
  const known = isWaiting ? current : fetched;
  return known._id === whole._id && hasWorkOf(known, whole) ? next : put(next, pending, whole);
}

/** What other platforms have reported is not the learner's to add to, and belongs to whatever attempt there is. */
export function takeReported(state: LessonsActiveState, fetched: LessonActive, confirmed: Side['confirmed']) {
  const stored = state[confirmed][fetched._lessonId];
  if (isOvertaken(fetched, stored)) return state;
  const isOther = stored?.clientId && fetched.clientId && !isSameAttempt(stored, fetched);
  // What it leaves empty, it says nothing about.
  const known = filterMap<unknown>(fetched, (value) => toComparable(value) !== undefined) as Partial<LessonActive>;
  return put(state, confirmed, stored && !isOther ? mergeDeep(stored, known) : fetched);
}

/** A slow fetch can be overtaken by the answer to a later change. */
const isOvertaken = (fetched: LessonActive, stored: LessonActive | undefined) =>
  Boolean(stored?.lastDate && fetched.lastDate && fetched.lastDate < stored.lastDate);

/** An attempt that was still under way elsewhere, as in another session, goes on its way to the archive. */
export function begin(state: LessonsActiveState, record: LessonActive) {
  const { pending } = sideOf(record);
  const waiting = state[pending][record._lessonId];
  return put(waiting ? archive(state, waiting) : state, pending, record);
}

export function writeLocally(state: LessonsActiveState, record: LessonActive, updateTimeStamp: number) {
  const changed = { ...record, updateTimeStamp };
  const current = findCurrentAttempt(state, record);
  if (!current || !isSameAttempt(current, record)) return takeUnsent(state, changed);
  // The writer's copy may date from before the server's first answer.
  const _id = record._id ?? current._id;
  return put(state, sideOf(record).pending, { ...changed, ...(_id && { _id }) });
}

/** For time that no screen could add, since its page was gone. */
export function addTimeSpent(state: LessonsActiveState, { _lessonActiveCid, duration = 0 }: UserActivity) {
  const records = [
    state.lessonsActiveTemp,
    state.lessonsActive,
    state.lessonsActiveTempSessions,
    state.lessonsActiveSessions,
  ];
  const record = records.flatMap(toList).find(({ clientId }) => _lessonActiveCid && clientId === _lessonActiveCid);
  return record ? writeLocally(state, { ...record, timeSpent: (record.timeSpent ?? 0) + duration }, Date.now()) : state;
}

export function confirm(state: LessonsActiveState, sent: LessonActive, received: LessonActive) {
  const serverCopy = withDatedTrackings(received, sent);
  if (isGivenUp(state, sent)) return joinArchived(state, serverCopy);
  const current = findCurrentAttempt(state, sent);
  if (current && !isSameAttempt(current, sent)) return joinInto(state, current, serverCopy);

  const { confirmed, pending } = sideOf(sent);
  const stored = state[confirmed][sent._lessonId];
  // Another device may have put an end to it on the server, which then keeps nothing more.
  const whole = hasWorkOf(serverCopy, sent) ? serverCopy : joinAttempts(serverCopy, sent);
  const next = removeIfUnchanged(put(state, confirmed, whole), pending, sent);
  const newer = next[pending][sent._lessonId];
  // What was sent can be older than what the server had by then.
  if (stored && isSameAttempt(stored, sent) && !hasWorkOf(sent, stored)) {
    return put(next, pending, joinAttempts(newer ?? whole, stored));
  }
  return newer && !newer._id ? put(next, pending, { ...newer, _id: serverCopy._id }) : next;
}

/** The server's copy of a given up attempt matters as long as the archive has not arrived. */
const joinArchived = (state: LessonsActiveState, serverCopy: LessonActive) =>
  getAttemptKey(serverCopy) in state.lessonsActiveArchiveTemp ? archive(state, serverCopy) : state;

export function archive(state: LessonsActiveState, record: LessonActive) {
  const key = getAttemptKey(record);
  const known = state.lessonsActiveArchiveTemp[key];
  if (known?._id && hasWorkOf(known, record)) return state;
  return put(state, 'lessonsActiveArchiveTemp', known ? joinAttempts(known, record) : record, key);
}

export function put(state: LessonsActiveState, map: RecordMap, record: LessonActive, key = record._lessonId) {
  return state[map][key] === record ? state : { ...state, [map]: { ...state[map], [key]: record } };
}

const remove = (state: LessonsActiveState, map: RecordMap, { _lessonId }: LessonActive) =>
  assign(state, { [map]: omitKeys(state[map], [_lessonId]) });

export function removeIfUnchanged(state: LessonsActiveState, map: RecordMap, sent: LessonActive, key = sent._lessonId) {
  return state[map][key] === sent ? { ...state, [map]: omitKeys(state[map], [key]) } : state;
}
