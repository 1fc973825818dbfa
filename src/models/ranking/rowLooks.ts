import type { Maybe, TypedImage } from '#/models/types';
import type { ScoreboardRow } from './score';

const MEDAL_COLORS = ['#FFC31D', '#B5B5B5', '#FF8465'];

export const hasMedal = (rank: Maybe<number>) => getRankColor(rank, '') !== '';

export const getRankColor = (rank: Maybe<number>, fallback = 'transparent') =>
  MEDAL_COLORS[(rank ?? 0) - 1] ?? fallback;

/** The first picture that is small, or has a value under `key`; else the first of all. */
export function getScoreboardUserImageUrl(row: Maybe<ScoreboardRow>, key?: keyof TypedImage): string | null {
  const images = row?.userImg ?? [];
  const image = images.find((candidate) => (key && candidate[key]) || candidate.type === 'small') ?? images[0];
  return image?.url ?? null;
}
