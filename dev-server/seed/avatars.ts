/*
 * Builds the avatar levels a learner climbs through, each with the points it takes, a picture and
 * an id derived from its name.
 */
import type { Avatar } from '#/models/profile/avatar';
import { table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { picture } from './pictures';

/**
 * Keep the points ascending: rank is the position plus one, so Explorer, third here, has rank 3.
 */
const LEVELS = [
  [0, 'Newcomer', 'Every journey starts with a first lesson.'],
  [100, 'Walker', 'You have found your pace.'],
  [400, 'Explorer', 'You leave the marked paths to see what else there is.'],
  [1000, 'Navigator', 'You know where you are going, and how to get there.'],
  [2000, 'Guide', 'Colleagues follow where you lead.'],
  [4000, 'Pioneer', 'Nobody at Dornel has gone further.'],
] as const;

export const avatars = table(() =>
  LEVELS.map(
    ([points, name, description], index): Avatar => ({
      _id: seedId(`avatar:${name}`),
      rank: index + 1,
      points,
      name,
      description,
      images: picture(`avatars/${name.toLowerCase()}`, ['site-low-res']),
      lastUpdate: daysAgo(200),
    }),
  ),
);
