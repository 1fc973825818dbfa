import { omitKeys, toList } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import { getAttemptKey, hasWorkOf, isSameAttempt, isSameWork, joinAttempts } from '#/models/progress/attempts';
import { upgradeAnswerLists } from '#/models/progress/legacyAnswers';
import type { LessonActive } from '#/models/progress/lessonActive';
import { withDatedTrackings } from '#/models/progress/trackings';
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

/**
 * Takes in unsent attempts that were kept elsewhere. Two copies of one attempt become one. Of two attempts at one
 * lesson the one that was changed last goes on, and the other is archived, as after a retry.
 */
export function joinUnsentAttempts(state: LessonsActiveState, kept: Unsent): LessonsActiveState {
  const archived = { ...kept.lessonsActiveArchiveTemp, ...state.lessonsActiveArchiveTemp };
  return [...toList(kept.lessonsActiveTemp), ...toList(kept.lessonsActiveTempSessions)]
    .map(upgradeAnswerLists)
    .reduce(joinAttempt, { ...state, lessonsActiveArchiveTemp: archived });
}

function joinAttempt(state: LessonsActiveState, kept: LessonActive): LessonsActiveState {
  const { confirmed, pending } = sideOf(kept);
  if (isGivenUp(state, kept)) return archive(state, kept);
  const present = state[pending][kept._lessonId];
  if (!present) {
    const stored = state[confirmed][kept._lessonId];
    const whole = stored && isSameWork(stored, kept) ? joinAttempts(kept, stored) : kept;
    // As when it began: or a fetch could join a retry to what it has replaced.
    const isRetry = toList(state.lessonsActiveArchiveTemp).some(({ _lessonId }) => _lessonId === kept._lessonId);
    return put(isRetry && !stored ? put(state, confirmed, whole) : state, pending, whole);
  }
  if (isSameWork(present, kept)) return put(state, pending, joinAttempts(present, kept));

  const isKeptNewer = (kept.updateTimeStamp ?? 0) > (present.updateTimeStamp ?? 0);
  return isKeptNewer ? put(archive(state, present), pending, kept) : archive(state, kept);
}

export function mergePage(state: LessonsActiveState, side: Side, page: readonly LessonActive[]) {
  const merged = page.map(withDatedTrackings).reduce((next, fetched) => takeFetched(next, side, fetched), state);
  return set(merged, side.mark, latestDate(state[side.mark], page));
}

function takeFetched(state: LessonsActiveState, { confirmed, pending }: Side, fetched: LessonActive) {
  const stored = state[confirmed][fetched._lessonId];
  const waiting = state[pending][fetched._lessonId];
  if (isGivenUp(state, fetched)) return archive(state, fetched);
  const isRetryOnItsWay = stored && !stored._id && waiting && isSameAttempt(stored, waiting);
  if (isOvertaken(fetched, stored) || (isRetryOnItsWay && !isSameAttempt(stored, fetched))) return state;

  if (stored && isOtherAttempt(stored, fetched)) {
    // Retried on another device. A session's attempt stands beside those of other sessions.
    const isRetried = waiting && !waiting._lessonSessionId && !isSameAttempt(waiting, fetched);
    const next = put(state, confirmed, fetched);
    return isRetried ? archive(remove(next, pending, waiting), waiting) : next;
  }

  const whole = stored ? joinCopies(stored, fetched) : fetched;
  const next = put(state, confirmed, whole);
  if (waiting) {
    // Without a stored copy, it was begun before the learner's own progress had arrived.
    const isJoined = !stored || isSameWork(waiting, whole);
    const isWhole = isSameAttempt(waiting, whole) && hasWorkOf(waiting, whole);
    return isJoined && !isWhole ? put(next, pending, joinAttempts(waiting, whole)) : next;
  }
  // A change that was delayed on its way can arrive after later ones, and take back on the server what they brought.
  const onServer = isSameAttempt(fetched, whole) ? fetched : stored;
  return stored?.clientId && onServer && !hasWorkOf(onServer, whole) ? put(next, pending, whole) : next;
}

/** What other platforms have reported is not the learner's to add to. */
export function takeReported(state: LessonsActiveState, fetched: LessonActive) {
  const stored = state.lessonsActive[fetched._lessonId];
  if (isOvertaken(fetched, stored)) return state;
  const isNew = !stored || isOtherAttempt(stored, fetched);
  return put(state, 'lessonsActive', isNew ? fetched : mergeDeep(stored, fetched));
}

/** A slow fetch can be overtaken by the answer to a later change. */
const isOvertaken = (fetched: LessonActive, stored: LessonActive | undefined) =>
  Boolean(stored?.lastDate && fetched.lastDate && fetched.lastDate < stored.lastDate);

// Imported results have no client id. They belong to whatever attempt there is, and are the server's alone.

const isOtherAttempt = (stored: LessonActive, fetched: LessonActive) =>
  Boolean(stored.clientId && fetched.clientId) && !isSameWork(stored, fetched);

const joinCopies = (stored: LessonActive, fetched: LessonActive) =>
  stored.clientId && fetched.clientId ? joinAttempts(stored, fetched) : mergeDeep(stored, fetched);

/** An attempt that was still under way elsewhere, as in another session, goes on its way to the archive. */
export function begin(state: LessonsActiveState, record: LessonActive) {
  const { pending } = sideOf(record);
  const waiting = state[pending][record._lessonId];
  const next = waiting && !isSameWork(waiting, record) ? archive(state, waiting) : state;
  return put(next, pending, record);
}

export function writeLocally(state: LessonsActiveState, record: LessonActive, updateTimeStamp: number) {
  const { pending } = sideOf(record);
  const current = currentOf(state, record);
  const changed = { ...record, updateTimeStamp };
  if (!current) return put(state, pending, changed);
  // The writer's copy may date from before the server's first answer.
  if (isSameAttempt(current, record)) {
    const _id = record._id ?? current._id;
    return put(state, pending, { ...changed, ...(_id && { _id }) });
  }

  // A screen may still hold the attempt that has been given up for the current one, or has become one with it.
  const isOneWithCurrent = !isGivenUp(state, record) && (isSameWork(current, record) || !record._id);
  return isOneWithCurrent ? put(state, pending, joinAttempts(current, changed)) : archive(state, changed);
}

export function confirm(state: LessonsActiveState, sent: LessonActive, serverCopy: LessonActive) {
  const current = currentOf(state, sent);
  if (current && !isSameAttempt(current, sent)) {
    const archived = state.lessonsActiveArchiveTemp[getAttemptKey(sent)];
    return archived && !archived._id ? archive(state, { ...archived, _id: serverCopy._id }) : state;
  }

  const { confirmed, pending } = sideOf(sent);
  const stored = state[confirmed][sent._lessonId];
  const next = removeIfUnchanged(put(state, confirmed, serverCopy), pending, sent);
  const newer = next[pending][sent._lessonId];
  // What was sent can be older than what the server had by then.
  if (stored && isSameAttempt(stored, sent) && !hasWorkOf(sent, stored)) {
    return put(next, pending, joinAttempts(newer ?? serverCopy, stored));
  }
  return newer && !newer._id ? put(next, pending, { ...newer, _id: serverCopy._id }) : next;
}

function currentOf(state: LessonsActiveState, record: LessonActive) {
  const { confirmed, pending } = sideOf(record);
  return state[pending][record._lessonId] ?? state[confirmed][record._lessonId];
}

/** Given up for another attempt, which the server may not know yet. */
const isGivenUp = (state: LessonsActiveState, record: LessonActive) =>
  getAttemptKey(record) in state.lessonsActiveArchiveTemp;

export function archive(state: LessonsActiveState, record: LessonActive) {
  const key = getAttemptKey(record);
  const known = state.lessonsActiveArchiveTemp[key];
  if (known?._id && hasWorkOf(known, record)) return state;
  return put(state, 'lessonsActiveArchiveTemp', known ? joinAttempts(known, record) : record, key);
}

export function put(state: LessonsActiveState, map: RecordMap, record: LessonActive, key = record._lessonId) {
  return state[map][key] === record ? state : set(state, map, { ...state[map], [key]: record });
}

const remove = (state: LessonsActiveState, map: RecordMap, { _lessonId }: LessonActive) =>
  set(state, map, omitKeys(state[map], [_lessonId]));

export function removeIfUnchanged(state: LessonsActiveState, map: RecordMap, sent: LessonActive, key = sent._lessonId) {
  return state[map][key] === sent ? set(state, map, omitKeys(state[map], [key])) : state;
}

export function set<Field extends keyof LessonsActiveState>(
  state: LessonsActiveState,
  field: Field,
  value: LessonsActiveState[Field],
): LessonsActiveState {
  return state[field] === value ? state : { ...state, [field]: value };
}
