import { finishActivity, isRunning, type UserActivity } from '#/models/activities/userActivity';
import type { Discussion } from '#/models/discussions/discussion';
import { withWaitingItems } from '#/models/discussions/discussionChanges';
import { filterMap, isEmpty, type Keyed, mapValues } from '#/models/helpers/collections';
import type { Join } from '#/models/helpers/joins';
import { joinAttempts } from '#/models/progress/attempts';
import type { Tip, TipUpload } from '#/models/tips/tip';
import { joinViewings } from '#/models/tips/viewings/joinViewings';
import { joinUnsentAttempts } from './slices/progress/attemptCopies';
import type { RootState, SliceName, Slices } from './types';

/**
 * The fields in which a learner's work waits until the server has it, each a map of records. They outlive an expired
 * token, a change of organisation and a closed tab.
 */
const OUTBOXES: { readonly [Name in SliceName]?: readonly (keyof RootState[Name])[] } = {
  // Progress
  lessonsActive: ['lessonsActiveTemp', 'lessonsActiveTempSessions', 'lessonsActiveArchiveTemp'],
  battles: ['tempBattles', 'battleActiveLessonUpdates'],
  revisions: ['revisions'],
  badgeRules: ['badgesToMarkAsRead'],
  // Lessons
  lessonsSuggestion: ['lessonsSuggestionTemp'],
  tracksPlaylist: ['favoriteChanges'],
  // Terms of use
  userProfile: ['acceptancesToSend'],
  // Time spent
  userActivity: ['userActivities'],
  // What a team manager has decided, until they save it
  manager: ['registrationDecisions'],
  // Tips, discussions and shares
  memberTips: ['tempTips', 'tipsToDelete', 'uploads', 'tips'],
  tipsActive: ['tipsActive'],
  tipsMetrics: ['actions'],
  comment: ['discussions', 'commentsToRemove', 'commentsToReport', 'drafts'],
  share: ['lessonsSharedTemp', 'tipsSharedTemp'],
};

/** Some of those fields also hold the server's copies. These rules tell the work among them. */
const IS_UNSENT: Keyed<(record: never, slices: Slices) => unknown> = {
  'userActivity.userActivities': (activity: UserActivity) => activity.toCreate || isRunning(activity),
  'comment.discussions': ({ toCreate, comments }: Discussion) => toCreate || comments?.some((item) => item.toCreate),
  'memberTips.tips': (tip: Tip, { memberTips }) =>
    Object.values(memberTips.uploads).some(({ tipCid, isAwaited }) => isAwaited && tipCid === tip.cid),
};

/** These wait for their author rather than for the network. */
const IS_DRAFT: Keyed<(record: never, slices: Slices) => unknown> = {
  'manager.registrationDecisions': () => true,
  'memberTips.tempTips': (tip: Tip) => !tip._canBePublished,
  'memberTips.uploads': ({ tipCid, isAwaited }: TipUpload, { memberTips }) =>
    !isAwaited && memberTips.tempTips[tipCid]?._canBePublished !== true,
  'comment.drafts': () => true,
};

/** Records out of the outboxes: by slice, then by field. Neither level has an empty entry. */
export type Outboxes = { readonly [Name in SliceName]?: Fields };

type Fields = Keyed<Keyed<unknown>>;

type Place = { readonly name: SliceName; readonly field: string; readonly key: string };

/** The unsent records, or those of them that `isWanted` picks. */
export function readOutboxes(
  slices: Slices,
  isWanted: (place: Place, record: unknown) => boolean = () => true,
): Outboxes {
  const outboxes: { [Name in SliceName]?: Fields } = {};
  for (const [name, fields] of entriesOf<readonly string[]>(OUTBOXES)) {
    for (const field of fields) {
      const isUnsent = IS_UNSENT[`${name}.${field}`] ?? (() => true);
      const records = filterMap(
        fieldsOf(slices, name)[field] ?? {},
        (record, key) => isUnsent(record as never, slices) && isWanted({ name, field, key }, record),
      );
      if (!isEmpty(records)) outboxes[name] = { ...outboxes[name], [field]: records };
    }
  }
  return outboxes;
}

export const isDraftIn =
  (slices: Slices) =>
  ({ name, field }: Place, record: unknown) =>
    Boolean(IS_DRAFT[`${name}.${field}`]?.(record as never, slices));

export const holdsRecord = (slices: Slices, { name, field, key }: Place) =>
  key in (fieldsOf(slices, name)[field] ?? {});

/** The same object when nothing waits in it. */
export function withoutOutboxes<State extends Slices>(state: State): State {
  const emptied = entriesOf(readOutboxes(state)).map(([name, unsent]) => {
    const slice = fieldsOf(state, name);
    const rest = Object.entries(unsent).map(([field, records]) => [
      field,
      filterMap(slice[field] ?? {}, (_, key) => !(key in records)),
    ]);
    return [name, { ...slice, ...Object.fromEntries(rest) }];
  });
  return emptied.length > 0 ? { ...state, ...Object.fromEntries(emptied) } : state;
}

/** Puts records that were kept elsewhere among those that the learner has made meanwhile. */
export function joinOutboxes(slices: Slices, kept: Outboxes): Slices {
  const joined = entriesOf(kept)
    .filter(([name]) => name in OUTBOXES)
    .map(([name, fields]) => [name, joinSlice(slices, name, fields)]);
  return { ...slices, ...Object.fromEntries(joined) };
}

function joinSlice(slices: Slices, name: SliceName, kept: Fields) {
  if (name === 'lessonsActive') return joinUnsentAttempts(slices.lessonsActive, kept);

  const slice = fieldsOf(slices, name);
  const joined = Object.entries(kept).map(([field, records]) => {
    const join = JOINS[`${name}.${field}`] ?? keepPresent;
    return [field, join(records as Keyed<never>, (slice[field] ?? {}) as Keyed<never>)];
  });
  return { ...slice, ...Object.fromEntries(joined) };
}

const keepPresent = <T>(kept: Keyed<T>, present: Keyed<T>) => ({ ...kept, ...present });

const joinUnder =
  <T>(join: Join<T>) =>
  (kept: Keyed<T>, present: Keyed<T>) => ({
    ...kept,
    ...Object.fromEntries(
      Object.entries(present).map(([key, record]) => [key, kept[key] ? join(record, kept[key]) : record]),
    ),
  });

/** Where it is not enough that, of two records under one key, the present one stays. */
const JOINS: Keyed<(kept: Keyed<never>, present: Keyed<never>) => Keyed<unknown>> = {
  // What was still running has ended with its session: it must not take up the pulse of this one.
  'userActivity.userActivities': (kept: Keyed<UserActivity>, present: Keyed<UserActivity>) =>
    keepPresent(
      mapValues(kept, (activity) => (isRunning(activity) ? finishActivity(activity, Date.now()) : activity)),
      present,
    ),
  'tipsActive.tipsActive': joinUnder(joinViewings),
  'battles.battleActiveLessonUpdates': joinUnder(joinAttempts),
  'comment.discussions': (kept: Keyed<Discussion>, present: Keyed<Discussion>) =>
    keepPresent(
      kept,
      mapValues(present, (discussion) => withWaitingItems(discussion, kept[discussion._id])),
    ),
};

const fieldsOf = (slices: Slices, name: SliceName) => slices[name] as object as Fields;

const entriesOf = <Value>(bySlice: { readonly [Name in SliceName]?: Value }) =>
  Object.entries(bySlice) as [SliceName, Value][];
