import type { Translate } from '#/i18n/translate';
import type { CategoryProgression } from '#/models/profile/profilePage';
import type { Maybe } from '#/models/types';

/** The levels within a category, by the number of badges from which each begins. */
const LEVELS = [
  { name: 'beginner', from: 0, to: 5 },
  { name: 'apprentice', from: 5, to: 10 },
  { name: 'pro', from: 10, to: 20 },
  { name: 'expert', from: 20, to: 35 },
  { name: 'master', from: 35, to: 60 },
  { name: 'guru', from: 60, to: 100 },
] as const;

export const getLevelLabel = (badges: Maybe<number>, t: Translate) =>
  t(`global-user:menu-bar.badge.levels.${badges ? (levelOf(badges)?.name ?? 'alien') : 'none'}`);

/** The way through the level, in percent. The last level has no end, and stays at 100. */
export function getProgress(badges: Maybe<number>) {
  if (!badges) return 0;
  const level = levelOf(badges);
  return level ? ((badges - level.from) * 100) / (level.to - level.from) : 100;
}

/** What one more badge does to the level's bar: the share before it and its gain, or one share where a level begins. */
export function getProgressWithNewBadge(badges: number): number | readonly [number, number] {
  const before = getProgress(badges);
  const after = getProgress(badges + 1);
  return before === 0 || after === 0 ? after / 100 : [before / 100, (after - before) / 100];
}

const levelOf = (badges: number) => LEVELS.find(({ to }) => badges < to);

export const getCategoryBadgeLevelLabel = (entry: Maybe<CategoryProgression>, t: Translate) =>
  getLevelLabel(entry?.nbrOfBadges, t);

export const getCategoryBadgeProgress = (entry: Maybe<CategoryProgression>) => getProgress(entry?.nbrOfBadges);
