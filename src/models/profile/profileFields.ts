import { getFormattedDateForCurrentLocale } from '#/models/helpers/dates';
import type { UserProfile } from '#/models/user/userProfile';

type Data = Partial<UserProfile> | undefined;

export const getProfileAlias = (data: Data) => data?.alias ?? '';
export const getProfilePoints = (data: Data) => data?.points ?? 0;

export const getFormatedProfileLastConnection = (data: Data, locale: string) =>
  data?.lastConnexionDate
    ? getFormattedDateForCurrentLocale({ date: data.lastConnexionDate, format: 'LL', locale })
    : undefined;

export const getProfileEntity = (data: Data) => data?.dataForMember?.entity;
export const getProfileGroup = (data: Data) => data?.dataForMember?.group;
export const getProfileDepartment = (data: Data) => data?.dataForMember?.dept;

export const getProfileEntityGroupAndDepartment = (data: Data) =>
  [getProfileEntity(data), getProfileGroup(data), getProfileDepartment(data)].filter(Boolean).join(' • ');
