import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { Thunk } from '#/store/types';
import { updateLocalTip } from './localActions';

/** Stores who will see a tip. Without a group, that is everybody in the main feed. */
export const setTipAudience = (tipsCid: string, groupId: Id | undefined) => changeTip(tipsCid, audienceOf(groupId));

/** Asks for the publication of a tip. The synchronisation loop sends it as soon as its files are uploaded. */
export const askForPublication = (tipsCid: string, groupId: Id | undefined) =>
  changeTip(tipsCid, { ...audienceOf(groupId), _canBePublished: true });

const audienceOf = (groupId: Id | undefined) => ({ _accessingUserGroupIds: groupId ? [groupId] : [] });

/** Of the tip as it is now: what was typed last may have been stored since the screen was drawn. */
const changeTip =
  (tipsCid: string, changes: Partial<Tip>): Thunk =>
  (dispatch, getState) => {
    const tip = getCurrentEditedTip(getState(), tipsCid);
    if (tip) dispatch(updateLocalTip({ ...tip, ...changes }));
  };
