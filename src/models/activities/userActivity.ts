import type { ById, Id, IsoDate } from '#/models/types';

/** The app was opened; a lesson or a tip is open; a revision drill runs. */
export type UserActivityType = 'launch' | 'learn' | 'memorize';

/** A stretch of time spent in the app. The device's own have a `cid`, the server's copies an `_id`. */
export type UserActivity = {
  readonly _id?: Id;
  readonly cid?: string;
  readonly type: UserActivityType;
  readonly startDate: IsoDate;
  readonly _lessonId?: Id | null;
  /** The `clientId` of the learner's progress on that lesson. */
  readonly _lessonActiveCid?: string;
  readonly _tipsId?: Id;
  /** The `cid` of the learner's viewing of that tip. */
  readonly _tipsActiveCid?: string;
  /** Milliseconds. An activity without it is still running. */
  readonly duration?: number;
  /** Set from the finish until the server has the activity. */
  readonly toCreate?: boolean;
  /** From its send to the answer, which may never come. It travels without a client id, so a repeat would count twice. */
  readonly isUnanswered?: boolean;
  /** When the app was last known to be running. */
  readonly lastPulseTimestamp?: number;
  /** Set once an LMS has been told of it. */
  readonly lmsSync?: boolean;
};

export const PULSE_INTERVAL_MS = 30_000;

export const isRunning = (activity: UserActivity) => !activity.duration;

/** Ends a running activity. When its pulses stopped, so had the app: the time since then is not counted. */
export function finishActivity(activity: UserActivity, now: number): UserActivity {
  const start = Date.parse(activity.startDate);
  const lastPulse = activity.lastPulseTimestamp ?? start;
  const end = now - lastPulse > 2 * PULSE_INTERVAL_MS ? lastPulse + PULSE_INTERVAL_MS : now;
  // With a duration of 0 it would still count as running.
  return { ...activity, duration: Math.max(end - start, 1), toCreate: true };
}

export function sumDurationsOnLessonActive(activities: ById<UserActivity>, lessonActiveCid: string | undefined) {
  if (!lessonActiveCid) return 0;
  return Object.values(activities)
    .filter((activity) => activity._lessonActiveCid === lessonActiveCid)
    .reduce((total, { duration }) => total + (duration ?? 0), 0);
}
