import type { Reducer, UnknownAction } from 'redux';
import { isEmpty } from '#/models/helpers/collections';
import { isRecord } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { isLogout, isOwnLogout } from './logoutAction';
import { holdsRecord, isDraftIn, joinOutboxes, type Outboxes, readOutboxes, withoutOutboxes } from './outboxes';
import { REHYDRATE } from './rehydrate';
import { endsSession, isBetweenSessions } from './session';
import type { RootState, Slices } from './types';

/** What one learner has made in one organisation, and the server does not have yet. */
export type UnsentWork = {
  readonly userId: Id;
  /** Without one, it belongs to whichever the learner is in next. */
  readonly ownerMemberId: Id | null;
  readonly outboxes: Outboxes;
  /** It waits for its author, and is never sent by itself. */
  readonly isDraft?: true;
};

/**
 * Every slice empties itself on a logout, and most on a change of organisation. This wrapper first sets the outboxes
 * aside, and hands them back when their learner is in their organisation again, whoever has come and gone meanwhile.
 * Only the learner's own logout drops them.
 */
export function keepingUnsentWork(reduceSlices: Reducer<Slices>): Reducer<RootState> {
  return (state, action) => {
    const { unsentWork: held = NONE, ...before } = state ?? {};
    const previous = state && (before as Slices);
    let slices = reduceSlices(previous, action);
    let unsentWork = reduceWork(held, action, previous ?? slices, slices);

    // What comes in late, from a timer or a screen that is leaving, would be the next learner's.
    if (isBetweenSessions(slices)) slices = withoutOutboxes(slices);

    const due = unsentWork.filter((work) => isDue(work, slices));
    if (due.length > 0) {
      slices = due.reduceRight((joined, { outboxes }) => joinOutboxes(joined, outboxes), slices);
      unsentWork = unsentWork.filter((work) => !due.includes(work));
    }
    return state && slices === previous && unsentWork === held ? state : { ...slices, unsentWork };
  };
}

/** All that waits on the device, whoever's it is. */
export function getAllUnsentWork(state: RootState) {
  const isDraft = isDraftIn(state);
  const drafts = withWork(NONE, state, readOutboxes(state, isDraft));
  const others = readOutboxes(state, (place, record) => !isDraft(place, record));
  return [...withWork(state.unsentWork, state, others), ...drafts.map((work) => ({ ...work, isDraft: true as const }))];
}

/** Adds work from another stored state to what is set aside. */
export const takeOverWork = (work: unknown) => ({ type: REHYDRATE, payload: { unsentWork: work } });

const NONE: readonly UnsentWork[] = [];

function reduceWork(held: readonly UnsentWork[], action: UnknownAction, before: Slices, after: Slices) {
  if (action.type === REHYDRATE && isRecord(action.payload)) {
    const restored = [action.payload.unsentWork].flat().filter(isUnsentWork);
    return restored.length > 0 ? [...held, ...restored] : held;
  }
  if (isLogout(action) && isOwnLogout(action)) return held.filter(({ userId }) => userId !== before.userProfile._id);
  if (!endsSession(action)) return held;

  const emptiedOut = readOutboxes(before, (place) => !holdsRecord(after, place));
  const work = withWork(held, before, emptiedOut);
  const heir = isLogout(action) && action.logoutConfig?.fromMerge?.into;
  return heir ? work.map((part) => (part.userId === before.userProfile._id ? { ...part, userId: heir } : part)) : work;
}

function withWork(held: readonly UnsentWork[], slices: Slices, outboxes: Outboxes): readonly UnsentWork[] {
  const userId = slices.userProfile._id;
  return userId && !isEmpty(outboxes) ? [...held, { userId, ownerMemberId: getOwner(slices), outboxes }] : held;
}

const isDue = ({ userId, ownerMemberId }: UnsentWork, slices: Slices) =>
  Boolean(slices.userProfile.token) &&
  userId === slices.userProfile._id &&
  (ownerMemberId === null || ownerMemberId === getOwner(slices));

const isUnsentWork = (stored: unknown): stored is UnsentWork =>
  isRecord(stored) && typeof stored.userId === 'string' && isRecord(stored.outboxes);

const getOwner = (slices: Slices) => slices.appContextNatif._ownerMemberId ?? null;
