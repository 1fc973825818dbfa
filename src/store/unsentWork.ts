import type { Reducer, UnknownAction } from 'redux';
import type { Id } from '#/models/types';
import { LOGOUT } from './ActionTypes';
import type { LogoutAction } from './logoutAction';
import { OUTBOXES } from './outboxes';
import { REHYDRATE, type RehydrateAction } from './rehydrate';
import type { RootState, SliceName, Slices } from './types';

/** The outboxes of a learner who was signed out without asking for it. */
export type UnsentWork = {
  readonly userId: Id;
  readonly ownerMemberId: Id | null;
  readonly outboxes: { readonly [Name in SliceName]?: Fields };
};

type Fields = Readonly<Record<string, unknown>>;

/**
 * Every slice empties itself on a logout. When the learner did not choose that logout, this wrapper first sets the
 * outboxes aside, and hands them back when the same learner signs in again. Anybody else's sign-in drops them.
 */
export function keepingUnsentWork(reduceSlices: Reducer<Slices>): Reducer<RootState> {
  return (state, action) => {
    const { unsentWork: held = null, ...before } = state ?? {};
    const previous = state && (before as Slices);
    const slices = reduceSlices(previous, action);

    let unsentWork = held;
    if (isRehydrate(action)) unsentWork = restoreUnsentWork(action.payload.unsentWork) ?? held;
    if (state && isForcedLogout(action)) unsentWork = setAside(state) ?? held;

    const { _id, token } = slices.userProfile;
    if (unsentWork && token && _id) {
      if (_id !== unsentWork.userId) return { ...slices, unsentWork: null };
      // A choice of organisation empties the slices once more, so the work waits until its own is the current one.
      if (unsentWork.ownerMemberId === getOwner(slices)) return { ...handBack(slices, unsentWork), unsentWork: null };
    }
    return state && slices === previous && unsentWork === held ? state : { ...slices, unsentWork };
  };
}

const isRehydrate = (action: UnknownAction): action is RehydrateAction<'unsentWork', UnsentWork> =>
  action.type === REHYDRATE;

const isLogout = (action: UnknownAction): action is LogoutAction => action.type === LOGOUT;

const isForcedLogout = (action: UnknownAction) =>
  isLogout(action) && Boolean(action.logoutConfig?.fromAuthError || action.logoutConfig?.fromLaunch);

const getOwner = (slices: Slices) => slices.appContextNatif._ownerMemberId ?? null;

function restoreUnsentWork(stored: Partial<UnsentWork> | null | undefined): UnsentWork | undefined {
  if (!stored?.userId || !stored.outboxes) return undefined;
  return { userId: stored.userId, ownerMemberId: stored.ownerMemberId ?? null, outboxes: stored.outboxes };
}

function setAside(slices: Slices): UnsentWork | undefined {
  const userId = slices.userProfile._id;
  const outboxes = Object.entries(OUTBOXES).flatMap(([name, fields]) => {
    const slice: Fields = slices[name as SliceName];
    const filled = fields.filter((field) => Object.keys(slice[field] ?? {}).length > 0);
    return filled.length > 0 ? [[name, Object.fromEntries(filled.map((field) => [field, slice[field]]))]] : [];
  });
  if (!userId || outboxes.length === 0) return undefined;
  return { userId, ownerMemberId: getOwner(slices), outboxes: Object.fromEntries(outboxes) };
}

/** The kept records join those that the learner has made meanwhile, in another organisation. */
function handBack(slices: Slices, { outboxes }: UnsentWork): Slices {
  const refilled = Object.entries(outboxes).map(([name, fields]) => {
    const slice: Fields = slices[name as SliceName];
    const joined = Object.entries(fields).map(([field, kept]) => [field, Object.assign({}, kept, slice[field])]);
    return [name, { ...slice, ...Object.fromEntries(joined) }];
  });
  return { ...slices, ...Object.fromEntries(refilled) };
}
