/*
 * Reads the learner's moods and a tip's counts from the store, as they will stand once the waiting
 * change is sent. The `tipsMetrics` slice holds the confirmed moods and the waiting changes, both
 * looked up by the tip's server id. `getTipsUserMetrics` lets the waiting change replace the
 * confirmed mood, while `getAccurateTipsMetrics` corrects the server's counts by the difference
 * between the two.
 */
import { toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import { getSafeNumber } from '#/models/helpers/numbers';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Tip, TipMetrics } from '../tip';
import { EMPTY_MOODS_METRICS, getMoodsAfter, MOOD_METRICS_SET, MOODS, type Mood, type UserMoods } from './moods';

/**
 * One shared object, so a tip without counts gives the selector the same reference on each call.
 */
const ZERO_COUNTS: TipMetrics = { likes: 0, usefulls: 0, shares: 0, views: 0 };

export const getMetricCount = <Key extends string>(
  counts: { readonly [Name in Key]?: number } | undefined,
  key: Key,
): number => counts?.[key] || 0;

export const hasMoodOnTips = (moods: UserMoods | undefined, mood: Mood) => !!moods?.[mood];

export const getTipsMetricsActions = (state: RootState) => state.tipsMetrics.actions;

/** The changes of mood that wait to be sent. */
export const getTipsMetricsActionsList = (state: RootState) => toListMemo(getTipsMetricsActions(state));

export const getTipsAllUserMetrics = (state: RootState) => state.tipsMetrics.metrics;

const getConfirmedMoods = (state: RootState, tipId: Id | undefined) =>
  (tipId && getTipsAllUserMetrics(state)[tipId]) || EMPTY_MOODS_METRICS;

const getWaitingChange = (state: RootState, tipId: Id | undefined) =>
  tipId ? getTipsMetricsActions(state)[tipId] : undefined;

/** The learner's moods on a tip, as they will be once the waiting change is sent. */
export const getTipsUserMetrics = createSelector([getConfirmedMoods, getWaitingChange], (confirmed, change) =>
  change ? getMoodsAfter(change) : confirmed,
);

/** A tip's counts, as they will be once the waiting change is sent. The server's include the confirmed mood. */
export const getAccurateTipsMetrics = createSelector(
  [
    (_: RootState, tip?: Tip) => tip?.metrics ?? ZERO_COUNTS,
    (state: RootState, tip?: Tip) => getConfirmedMoods(state, tip?._id),
    (state: RootState, tip?: Tip) => getWaitingChange(state, tip?._id),
  ],
  (counts, confirmed, change): TipMetrics => {
    if (!change?.moodType) return counts;
    const wanted = getMoodsAfter(change);
    const corrected = { ...counts };
    // Both moods are compared, since setting one drops the other. With a confirmed like, 5 likes
    // and 2 usefulls, adding "usefull" gives 4 likes and 3 usefulls. A change that repeats the
    // confirmed mood alters nothing.
    for (const mood of Object.values(MOODS)) {
      const difference = Number(hasMoodOnTips(wanted, mood)) - Number(hasMoodOnTips(confirmed, mood));
      // The key of a count is the mood plus "s". The floor at 0 keeps a removal from showing -1
      // when the server's count is missing or already 0.
      if (difference !== 0) corrected[`${mood}s`] = Math.max(0, getMetricCount(counts, `${mood}s`) + difference);
    }
    return corrected;
  },
);

/**
 * Drops the shares and views, then puts the highest first: 9 views, 1 like and 4 usefulls give
 * "usefulls", "likes". A mood counted 0 stays in the list.
 */
export const getMoodMetricsKeysSortByMostUsed = memo((counts?: TipMetrics) =>
  Object.keys(counts ?? {})
    .filter((key): key is `${Mood}s` => MOOD_METRICS_SET.has(key))
    .sort((a, b) => getMetricCount(counts, b) - getMetricCount(counts, a)),
);

export const getTotalNbrOfMoods = (counts?: TipMetrics) =>
  getSafeNumber(counts?.likes) + getSafeNumber(counts?.usefulls);
