/*
 * Builds the requests for activity statistics: for users at large, for one user, or for one
 * lesson. Both lesson variants end in the same function, which converts its dates to UTC; the
 * others pass their ISO dates on unchanged.
 */
import dayjs from 'dayjs';
import type { DateValue } from '#/models/helpers/dates';
import type { Id, IsoDate, Maybe } from '#/models/types';
import { path } from '#/services/request/path';
import { get } from '../memberRequests';

export const userActivityUrl = (start?: IsoDate, end?: IsoDate, userGroupIds?: readonly Id[], groupBy?: string) =>
  get(path`/member/user-activity`, { start, end, groupBy, userGroupIds });

export const userActivityForUserUrl = (
  startDate: Maybe<IsoDate>,
  endDate: Maybe<IsoDate>,
  userId: Id,
  groupBy?: string,
) => get(path`/member/users/${userId}/user-activity`, { startDate, endDate, groupBy });

export const userActivityOnCapsuleUrl = (
  startDate: Maybe<DateValue>,
  endDate: Maybe<DateValue>,
  lessonId: Id,
  groupBy?: string,
) => userActivityOnCapsuleWithGroupIdUrl({ startDate, endDate, lessonId, groupBy });

export const userActivityOnCapsuleWithGroupIdUrl = (search: {
  startDate?: Maybe<DateValue>;
  endDate?: Maybe<DateValue>;
  lessonId: Id;
  groupId?: Id;
  groupBy?: string;
}) =>
  get(path`/member/lesson/${search.lessonId}/user-activity`, {
    startDate: toUtc(search.startDate),
    endDate: toUtc(search.endDate),
    groupBy: search.groupBy,
    userGroupIds: search.groupId || undefined,
  });

/**
 * The day is read in local time: midnight at UTC+2 becomes 22:00Z of the day before. A missing
 * date must stay undefined, because dayjs(undefined) means now.
 */
const toUtc = (date: Maybe<DateValue>) => (date ? dayjs(date).toJSON() : undefined);
