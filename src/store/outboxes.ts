import { finishActivity, isRunning, type UserActivity } from '#/models/activities/userActivity';
import { withWaitingItems } from '#/models/discussions/discussionChanges';
import { filterMap, isEmpty, type Keyed, mapValues, toList } from '#/models/helpers/collections';
import type { Join } from '#/models/helpers/joins';
import { joinAttempts } from '#/models/progress/attempts';
import { joinViewings } from '#/models/tips/viewings/joinViewings';
import type { ById } from '#/models/types';
import { addTimeSpent, joinUnsentAttempts } from './slices/progress/attemptCopies';
import type { SliceName, Slices } from './types';

type Outbox<T> = {
  /** Makes one of two records under the same key: the one that is here, and one that was kept elsewhere. */
  readonly join: Join<T>;
  /** Tells the work from the server's copies, in a field that holds both. */
  readonly isUnsent?: (record: T, slices: Slices) => unknown;
  /** Whether it waits for its author rather than for the network. */
  readonly isDraft?: (record: T, slices: Slices) => unknown;
  /** What has become of a record that was kept elsewhere. */
  readonly restore?: (record: T) => T;
};

const finishCutShort = (activity: UserActivity) => finishActivity(activity, Date.now());

/** For what a learner makes in one place. */
const keepPresent = <T>(present: T) => present;

const MADE_ONCE = { join: keepPresent };

/**
 * The fields in which a learner's work waits until the server has it, each a map of records. They outlive an expired
 * token, a change of organisation and a closed tab.
 */
const OUTBOXES: {
  readonly [Name in SliceName]?: {
    readonly [Field in keyof Slices[Name]]?: Slices[Name][Field] extends Keyed<infer T> ? Outbox<T> : never;
  };
} = {
  // Progress. Attempts are joined by lesson (`joinUnsentAttempts`).
  lessonsActive: {
    lessonsActiveTemp: { join: joinAttempts },
    lessonsActiveTempSessions: { join: joinAttempts },
    lessonsActiveArchiveTemp: { join: joinAttempts },
  },
  battles: { tempBattles: MADE_ONCE, battleActiveLessonUpdates: { join: joinAttempts } },
  revisions: { revisions: MADE_ONCE },
  badgeRules: { badgesToMarkAsRead: MADE_ONCE },
  // Lessons
  lessonsSuggestion: { lessonsSuggestionTemp: MADE_ONCE },
  tracksPlaylist: { favoriteChanges: MADE_ONCE },
  // Terms of use
  userProfile: { acceptancesToSend: MADE_ONCE },
  // Time spent
  userActivity: {
    userActivities: {
      join: keepPresent,
      isUnsent: (activity) => activity.toCreate || isRunning(activity),
      // What was still running has ended with its session: it must not take up the pulse of this one.
      restore: (activity) => (isRunning(activity) ? finishCutShort(activity) : activity),
    },
  },
  // What a team manager has decided, until they save it
  manager: { registrationDecisions: { join: keepPresent, isDraft: () => true } },
  // Tips, discussions and shares
  memberTips: {
    tempTips: { join: keepPresent, isDraft: (tip) => !tip._canBePublished },
    tipsToDelete: MADE_ONCE,
    uploads: {
      join: keepPresent,
      isDraft: ({ tipCid, isAwaited }, { memberTips }) =>
        !isAwaited && memberTips.tempTips[tipCid]?._canBePublished !== true,
    },
    tips: {
      join: keepPresent,
      isUnsent: (tip, { memberTips }) =>
        Object.values(memberTips.uploads).some(({ tipCid, isAwaited }) => isAwaited && tipCid === tip.cid),
    },
  },
  tipsActive: { tipsActive: { join: joinViewings } },
  tipsMetrics: { actions: MADE_ONCE },
  comment: {
    discussions: {
      join: withWaitingItems,
      isUnsent: ({ toCreate, comments }) => toCreate || comments?.some((item) => item.toCreate),
    },
    commentsToRemove: MADE_ONCE,
    commentsToReport: MADE_ONCE,
    drafts: { join: keepPresent, isDraft: () => true },
  },
  share: { lessonsSharedTemp: MADE_ONCE, tipsSharedTemp: MADE_ONCE },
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
  for (const [name] of entriesOf<unknown>(OUTBOXES)) {
    for (const [field, { isUnsent = () => true }] of Object.entries(getOutboxes(name))) {
      const records = filterMap(
        fieldsOf(slices, name)[field] ?? {},
        (record, key) => isUnsent(record, slices) && isWanted({ name, field, key }, record),
      );
      if (!isEmpty(records)) outboxes[name] = { ...outboxes[name], [field]: records };
    }
  }
  return outboxes;
}

export const isDraftIn =
  (slices: Slices) =>
  ({ name, field }: Place, record: unknown) =>
    Boolean(getOutboxes(name)[field]?.isDraft?.(record, slices));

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
  const next: Slices = { ...slices, ...Object.fromEntries(joined) };
  const activities = kept.userActivity?.userActivities as ById<UserActivity> | undefined;
  const cutShort = toList(activities).filter(isRunning).map(finishCutShort);
  return { ...next, lessonsActive: cutShort.reduce(addTimeSpent, next.lessonsActive) };
}

function joinSlice(slices: Slices, name: SliceName, kept: Fields) {
  if (name === 'lessonsActive') return joinUnsentAttempts(slices.lessonsActive, kept);

  const slice = fieldsOf(slices, name);
  const joined = Object.entries(kept).map(([field, records]) => {
    const { join = keepPresent, restore = keepPresent } = getOutboxes(name)[field] ?? {};
    const present = Object.entries(slice[field] ?? {}).map(([key, record]) => [
      key,
      key in records ? join(record, records[key]) : record,
    ]);
    return [field, { ...mapValues(records, restore), ...Object.fromEntries(present) }];
  });
  return { ...slice, ...Object.fromEntries(joined) };
}

const getOutboxes = (name: SliceName) => (OUTBOXES[name] ?? {}) as Keyed<Outbox<unknown>>;

const fieldsOf = (slices: Slices, name: SliceName) => slices[name] as object as Fields;

const entriesOf = <Value>(bySlice: { readonly [Name in SliceName]?: Value }) =>
  Object.entries(bySlice) as [SliceName, Value][];
