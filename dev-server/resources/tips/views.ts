/*
 * Decides who may see a tip and shapes stored tips for the responses. The lookup applies the
 * visibility rule while it searches, so hidden and absent tips end the same way. Presenting a tip
 * also counts its moods, shares and viewings afresh from their tables.
 */
import type { Tip, TipMetrics } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { orNotFound } from '../../kit/HttpError';
import { groupsOf } from '../../seed/groups';
import { shares } from '../../seed/shares';
import { isPublished, type StoredTip, tipMoods, tips, tipViewings } from '../../seed/tips';
import { findPublicUser } from '../../seed/users';

/** Its author sees a tip even before it is validated. */
export function canSeeTip(db: Database, userId: Id, tip: StoredTip) {
  // The author is settled here: publication and groups don't matter to them, only deletion.
  if (tip._creatorId === userId) return !tip.isDeleted;
  const groupIds = tip._accessingUserGroupIds ?? [];
  // An empty group list opens a published tip to everyone. With groups A and B, belonging to B
  // alone is enough.
  return isPublished(tip) && (groupIds.length === 0 || groupsOf(db, userId).some(({ _id }) => groupIds.includes(_id)));
}

/** A tip that the user may not see does not exist for them. */
export const getVisibleTip = (db: Database, userId: Id, key: '_id' | 'cid', value: string) =>
  orNotFound([...tips(db).values()].find((tip) => tip[key] === value && canSeeTip(db, userId, tip)));

export function presentTip(db: Database, stored: StoredTip): Tip {
  const { isDeleted: _, ...tip } = stored;
  const creator = findPublicUser(db, tip._creatorId);
  // With no creator found, author stays undefined and the tip is still presented; an empty alias
  // falls back to the user name.
  const author = creator && { ...creator, _userId: creator._id, alias: creator.alias || creator.userName };
  return { ...tip, author, creatorDisplayName: author?.userName, metrics: countMetrics(db, tip._id) };
}

export function countMetrics(db: Database, tipId: Id): TipMetrics {
  const moods = [...(tipMoods(db).get(tipId)?.values() ?? [])];
  return {
    likes: moods.filter((mood) => mood === 'like').length,
    usefulls: moods.filter((mood) => mood === 'usefull').length,
    shares: [...shares(db).values()].filter(({ _tipsId }) => _tipsId === tipId).length,
    views: [...tipViewings(db).values()].filter(({ _tipsId }) => _tipsId === tipId).length,
  };
}
