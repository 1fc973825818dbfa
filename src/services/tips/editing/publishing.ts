import type { Id } from '#/models/types';
import { editLocalTip } from './localActions';

/** Stores who will see a tip. Without a group, that is everybody in the main feed. */
export const setTipAudience = (tipsCid: string, groupId: Id | undefined) =>
  editLocalTip(tipsCid, (tip) => ({ ...tip, ...audienceOf(groupId) }));

/** The synchronisation loop sends the tip as soon as its files are uploaded. */
export const askForPublication = (tipsCid: string, groupId: Id | undefined) =>
  editLocalTip(tipsCid, (tip) => ({ ...tip, ...audienceOf(groupId), _canBePublished: true }));

const audienceOf = (groupId: Id | undefined) => ({ _accessingUserGroupIds: groupId ? [groupId] : [] });
