import dayjs from 'dayjs';
import type { Translate } from '#/i18n/translate';
import { countDaysBetween } from '#/models/helpers/calendarDates';
import { toTime } from '#/models/helpers/dates';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getGeneratedTip } from '#/models/tips/tipsSelectors';
import type { RootState } from '#/store/types';
import type { TimelineAction } from './timelineAction';

/** The store's copy has the latest counts and translation. */
export const getTipFromAction = (state: RootState, { data }: TimelineAction) =>
  getGeneratedTip(state, data?.tips?.cid) ?? data?.tips;

/** The store's copy has the learner's progress. */
export const getLessonFromAction = (state: RootState, { data }: TimelineAction) =>
  data?.lesson && (getLessonFromId(state, data.lesson._id) ?? data.lesson);

export const getRankingFromActions = ({ data }: TimelineAction) => data?.ranking;

export const getBadgeInActions = ({ data }: TimelineAction) => data?.badge;

export const getSourceUserFromActions = ({ data }: TimelineAction) => data?.sourceUser;

/** Within a week the day by its name and the time, else the date. */
export function getWidgetDateFromActions({ createdAt }: TimelineAction, now: number, t: Translate) {
  const date = dayjs(toTime(createdAt));
  if (!date.isValid()) return undefined;

  const daysAgo = countDaysBetween(date.valueOf(), now);
  if (daysAgo < 0 || daysAgo > 6) return date.format('L');
  const day = [t('global-user:period.today'), t('global-user:period.yesterday')][daysAgo] ?? date.format('dddd');
  return `${day}, ${date.format('LT')}`;
}
