import type { Avatar } from './avatar';
import { getAvatarProgress } from './avatarLevels';

/** In percent of the level: where the learner stood before `won` of their `points`, and how far those took them. */
export function getAvatarGain(points: number, won: number, avatar: Avatar | undefined, next: Avatar | undefined) {
  const hasReachedLevel = avatar !== undefined && points - won < avatar.points;
  const before = hasReachedLevel ? 0 : getAvatarProgress(points - won, avatar, next);
  return { before, gain: getAvatarProgress(points, avatar, next) - before };
}
