import type { Id, Maybe } from '#/models/types';
import type { CreatorGroupNode } from './creatorGroupTree';
import type { CreatorLesson } from './creatorLesson';

type Access<Scope> = { readonly edit?: Scope | 'none'; readonly view?: Scope | 'none' };

/** What a creator may do to keep learners engaged. Without `enabled`, nothing. */
export type AnimationRights = {
  readonly enabled?: boolean;
  readonly forum?: Access<'all' | 'ownCapsules'>;
  readonly notifications?: Access<'all'>;
  readonly campaign?: Access<'all'>;
  readonly live?: { readonly edit?: 'all' | 'ownCapsules' };
  readonly suggestions?: { readonly edit?: 'all' };
  readonly recommendedTracks?: { readonly enabled?: boolean };
  readonly reward?: { readonly canEditCertificates?: boolean; readonly canEditBadges?: boolean };
};

export const DEPUTY_ANIMATION_RIGHTS: AnimationRights = {
  enabled: true,
  forum: { edit: 'all', view: 'all' },
  notifications: { edit: 'all', view: 'all' },
  campaign: { edit: 'all', view: 'all' },
  live: { edit: 'all' },
  recommendedTracks: { enabled: true },
  reward: { canEditCertificates: true, canEditBadges: true },
};

/** A creator's own lessons are those that they or their group made. Co-authors do not count. */
export function canAccessForumOnLesson(
  rights: Maybe<AnimationRights>,
  actingCreatorGroup: Maybe<CreatorGroupNode>,
  memberId: Id | undefined,
  lesson: Maybe<CreatorLesson>,
): boolean {
  if (!rights?.enabled) return false;
  const scopes = [rights.forum?.view, rights.forum?.edit];
  if (scopes.includes('all')) return true;
  if (!lesson || !scopes.includes('ownCapsules')) return false;
  return (
    Boolean(memberId && lesson._creatorId === memberId) ||
    Boolean(actingCreatorGroup && lesson._creatorGroupId === actingCreatorGroup._id)
  );
}
