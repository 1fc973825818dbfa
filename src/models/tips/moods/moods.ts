import type { PublicUser } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';

export const MOODS = { USEFULL: 'usefull', LIKE: 'like' } as const;
export type Mood = (typeof MOODS)[keyof typeof MOODS];

/** Those of a tip's counts that count moods. */
export const MOOD_METRICS_SET: ReadonlySet<string> = new Set<`${Mood}s`>(['likes', 'usefulls']);

/** The learner's moods on one tip: 1 for the one that is set, if any, else 0. */
export type UserMoods = { readonly [Name in Mood]?: number };

export const EMPTY_MOODS_METRICS: UserMoods = { usefull: 0, like: 0 };

/** A change of mood that waits to be sent. A tip has at most one. */
export type TipsMoodAction = {
  /** Tells the answer to this change from the answer to the one that it replaced. */
  readonly uid: string;
  readonly type: 'ADD_MOOD' | 'REMOVE_MOOD';
  readonly moodType: Mood;
  readonly tipsId: Id;
  readonly tipsCid: string;
};

/** Somebody's mood on a tip. */
export type TipReaction = { readonly type: Mood; readonly _userId: Id; readonly user?: PublicUser };

/** A learner holds one mood at a time, so the change alone decides. */
export const getMoodsAfter = ({ type, moodType }: TipsMoodAction): UserMoods =>
  type === 'ADD_MOOD' ? { ...EMPTY_MOODS_METRICS, [moodType]: 1 } : EMPTY_MOODS_METRICS;
