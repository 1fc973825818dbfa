import type { Chapter } from '#/models/chapters/chapter';
import { toLowerCase } from '#/models/helpers/letterCase';
import { isText, listOf, optional, recordWith } from '#/models/helpers/shapes';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import type { Lesson, LessonRating, Lessons, RelatedContent } from '#/models/lessons/lesson';
import { isLesson, isRelatedContent } from '#/models/lessons/lessonShapes';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isScoreboardRow } from '#/models/ranking/isScoreboardRow';
import type { ScoreboardRow } from '#/models/ranking/score';
import type { Id, IsoDate } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { isUserProfile } from '#/models/user/userShapes';
import { isStoredAttempt } from '../active-lessons/requests';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type LessonsPage = { readonly results: Lessons };
export type ExternalLessonsPage = LessonsPage & { readonly deleted?: readonly Id[] };
export type LessonChapters = { readonly _id: Id; readonly chapters?: readonly Chapter[] };
export type Recommandations = { readonly relatedContent?: RelatedContent };
export type LessonUsers = { readonly results: readonly (UserProfile & { readonly userName?: string })[] };
export type PrivateLessonsQuery = {
  readonly since?: IsoDate | null;
  readonly alreadyAccessedTracksIds?: readonly Id[];
};
export type PlaylistEntry = {
  readonly lessonId: Id;
  /** "favorite" names the learner's favourites, which the server makes when they are first used. */
  readonly trackId: Id;
};

const isLessonsPage = recordWith({ results: listOf(isLesson) });

/** The launches whose private lessons include those that only an LMS may show. */
const LMS_CONTENT_LAUNCHES: IntegrationTypes = ['sco-track', 'sco-lesson', 'sco-lesson-standalone'];

export const fetchPrivateLessonsRequest = ({ since, alreadyAccessedTracksIds }: PrivateLessonsQuery) =>
  apiRequest<LessonsPage>(({ integrationType }) => ({
    version: 2,
    scope: 'user',
    path: path`/lessons/private`,
    query: {
      status: 'online',
      additionnalVisibilityMode: LMS_CONTENT_LAUNCHES.includes(integrationType) ? 'lms' : undefined,
      alreadyAccessedTracksIds: alreadyAccessedTracksIds?.join(','),
      since,
    },
    accepts: isLessonsPage,
  }));

export const fetchLessonsAccessRequest = () =>
  apiRequest<readonly Id[] | undefined>({
    version: 2,
    scope: 'user',
    path: path`/lessons/private/access`,
    accepts: optional(listOf(isText)),
  });

export const getLessonCatalogUrl = (since?: IsoDate | null) =>
  apiRequest<LessonsPage>({
    scope: 'user',
    path: path`/lessons/catalog/200/1`,
    query: { since },
    accepts: isLessonsPage,
  });

export const getExternalPrivateLessonsUrl = (trackIds?: readonly Id[]) =>
  apiRequest<ExternalLessonsPage>(({ integrationType }) => ({
    scope: 'user',
    path: path`/lesson-external`,
    query: {
      status: 'online',
      additionnalVisibilityMode: integrationType === 'lms' ? 'lms' : undefined,
      alreadyAccessedTracksIds: trackIds?.join(','),
    },
    accepts: recordWith({ results: listOf(isLesson), deleted: optional(listOf(isText)) }),
  }));

export const getLessonUrl = (lessonId: Id) =>
  apiRequest<Lesson>({ scope: 'user', path: path`/lessons/${lessonId}`, accepts: isLesson });

export const getLessonChaptersUrl = (lessonId: Id) =>
  apiRequest<LessonChapters>({ scope: 'user', path: path`/lessons/${lessonId}/chapters`, accepts: isLesson });

export const getLessonRecommandations = (lessonId: Id) =>
  apiRequest<Recommandations>({
    scope: 'user',
    path: path`/lessons/${lessonId}/recommandations`,
    accepts: recordWith({ relatedContent: optional(isRelatedContent) }),
  });

export const getLessonUsers = (lessonId: Id, search = '', maxResults?: number) =>
  apiRequest<LessonUsers>({
    scope: 'user',
    path: path`/lessons/${lessonId}/users`,
    query: { search: toLowerCase(search), maxResults: maxResults || undefined },
    accepts: recordWith({ results: listOf(isUserProfile) }),
  });

export const getLessonRanking = (lessonId: Id) =>
  apiRequest<readonly ScoreboardRow[]>({
    scope: 'user',
    path: path`/lessons/${lessonId}/scores`,
    accepts: listOf(isScoreboardRow),
  });

export const getLessonsActiveHistoryUrl = (lessonId: Id) =>
  apiRequest<readonly LessonActive[]>({
    scope: 'user',
    path: path`/lessons/${lessonId}/lessons-active`,
    accepts: listOf(isStoredAttempt),
  });

export const rateLesson = (rating: LessonRating) =>
  apiRequest({ method: 'POST', path: path`/member/lessons/${rating._lessonId}/rateLesson/`, body: rating });

export const addLessonToPlaylistTrackRequest = ({ lessonId, trackId }: PlaylistEntry) =>
  apiRequest<Lesson>({
    method: 'PUT',
    scope: 'user',
    path: path`/lessons/${lessonId}/add-to-playlist/${trackId}`,
    accepts: isLesson,
  });

export const removeLessonFromPlaylistTrackRequest = ({ lessonId, trackId }: PlaylistEntry) =>
  apiRequest<Lesson>({
    method: 'PUT',
    scope: 'user',
    path: path`/lessons/${lessonId}/remove-from-playlist/${trackId}`,
    accepts: isLesson,
  });
