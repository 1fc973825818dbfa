import { type Collection, EMPTY_LIST, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id, Maybe } from '#/models/types';
import type { CreatorLesson } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import { type ILessonHistoryEntry, isInForce, type LessonChange } from './historyEntry';

type Entries = readonly ILessonHistoryEntry[];
type Versioned = Pick<CreatorLesson, '_id' | 'version'>;
type ChangeTest = (change: LessonChange) => unknown;

export const isAutoSaveInProgress = (state: CreatorState) => state.memberLesson?.isAutoSaveInProgress;

/** The lesson as its history has it. The store keeps one baseline, which may be another lesson's. */
export function getBaseline(state: CreatorState, lessonId: Id) {
  const baseline = state.memberLesson?.lastSyncVersion;
  return baseline?._id === lessonId ? baseline : undefined;
}

// What the server still lacks

export const selectUnsynchronizedHistories = entriesWhere(({ toSynchronize }) => toSynchronize);

export const selectUpdatedUnsynchronizeHistories = entriesWhere(({ toUpdate }) => toUpdate);

export const remainingSynchronizeOperations = (state: CreatorState, lessonId: Id) =>
  selectUnsynchronizedHistories(state, lessonId).length + selectUpdatedUnsynchronizeHistories(state, lessonId).length;

// The two stacks, of the lesson's current version, the newest first

export const selectAutoSaveHistory = stackOf(isInForce);

export const selectAutoSaveArchivedHistory = stackOf(({ archived, deleted }) => archived && !deleted);

export const getAutoSaveHistoryForVersion = (state: CreatorState, lesson: Versioned, version: number): Entries =>
  version === (lesson.version ?? 0) ? selectAutoSaveHistory(state, lesson) : EMPTY_LIST;

/** What undo takes back. */
export const getLatestPatch = (state: CreatorState, lesson: Versioned) =>
  selectAutoSaveHistory(state, lesson)[0]?.changes;

/** What redo brings back: the oldest undone change is the one that was undone last. */
export const getFirstUnPatch = (state: CreatorState, lesson: Versioned) =>
  selectAutoSaveArchivedHistory(state, lesson).at(-1)?.changes;

/** Gives each published version, the last first, the changes that led to it: those made on the version before. */
export function groupByProductionVersion<Version extends { readonly version: number }>(
  versions: Maybe<readonly Version[]>,
  entries: Collection<ILessonHistoryEntry>,
  currentVersion = 0,
) {
  if (!versions?.length) return { unpublished: entries, combination: versions };
  if (!entries) return { combination: versions };
  const madeOn = (version: number) => keep(entries, (change) => change.sourceHistoryVersion === version);
  return {
    productionVersions: versions.map((each) => ({ ...each, autosave: madeOn(each.version - 1) })).reverse(),
    unpublished: madeOn(currentVersion),
  };
}

function getEntries(state: CreatorState, lessonId: Id) {
  return state.memberLesson?.autosave?.data?.[lessonId];
}

function entriesWhere(test: ChangeTest) {
  return createSelector([getEntries], (entries) => keep(entries, test));
}

/** Of two entries of the same millisecond, the one that was stored later is the newer. */
function stackOf(test: ChangeTest) {
  return createSelector(
    [
      (state: CreatorState, lesson: Versioned) => getEntries(state, lesson._id),
      (_: CreatorState, lesson: Versioned) => lesson.version ?? 0,
    ],
    (entries, version): Entries => {
      const stack = keep(entries, (change) => change.sourceHistoryVersion === version && test(change));
      if (stack.length === 0) return stack;
      return sortByNumber(stack, ({ changes }) => changes.creationDate ?? changes.lastUpdate, 'ASC').reverse();
    },
  );
}

function keep(entries: Collection<ILessonHistoryEntry>, test: ChangeTest): Entries {
  const kept = toList(entries).filter(({ changes }) => changes && test(changes));
  return kept.length > 0 ? kept : EMPTY_LIST;
}
