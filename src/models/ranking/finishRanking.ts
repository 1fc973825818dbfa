import type { UserProfile } from '#/models/user/userProfile';
import type { Rankings, ScoreboardRow } from './score';
import { getUserRank, sortByScore } from './selectors';

type Result = {
  readonly user: Pick<UserProfile, '_id' | 'email' | 'userImg'>;
  /** The points of the attempt. */
  readonly won: number;
  /** Whether the ranking is known to be older than these points. */
  readonly isUncounted: boolean;
};

/** The ranking as it will be once the server has the learner's attempt. */
export function placeLearner(rankings: Rankings, { user, won, isUncounted }: Result): Rankings {
  const known = getUserRank(rankings, user._id);
  const own: ScoreboardRow = known
    ? { ...known, score: (known.score ?? 0) + (isUncounted ? won : 0) }
    : { _userId: user._id, userName: user.email, userImg: user.userImg, score: won };
  return sortByScore([...rankings.filter((row) => row._userId !== user._id), own]);
}

/** The best rows that fit. A learner who is further down takes the last place, as `apart`. */
export function fitRows(rankings: Rankings, position: number, room: number): { best: Rankings; apart?: ScoreboardRow } {
  if (room <= 0) return { best: [] };
  if (position < room) return { best: rankings.slice(0, room) };
  return { best: rankings.slice(0, room - 1), apart: rankings[position] };
}
