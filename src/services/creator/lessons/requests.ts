import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { hasId, resultsWithIds } from '#/models/helpers/shapes';
import type { Question } from '#/models/quizz/question';
import type { Id, IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';
import { asForm, del, get, post, put } from '../memberRequests';
import type { Unsaved } from '../operations';

export type LessonPage = { readonly results: readonly CreatorLesson[]; readonly next?: number | null };

const status = 'online';

// Lists

export const getLessons = (pageSize: number, page: number, since?: IsoDate) =>
  actingRequest<LessonPage>({
    path: path`/member/lessons/${pageSize}/${page}`,
    query: { status, since: since || undefined },
    accepts: resultsWithIds,
  });

export const getCatalog = (search?: string) => get(path`/member/lessons/catalog`, { status, search });
export const getHierarchieCatalog = (search?: string) =>
  get(path`/member/lessons/catalog-hierarchie`, { status, search });
export const getUserLessonsUrl = (userId: Id) => get(path`/member/users/${userId}/lessons`);
export const getDeletedLessonsUrl = () => get(path`/member/users/lessons/deleted`);
export const bookmarkedCapsulesUrl = () => get(path`/member/lessons/bookmarks`);
export const bookmarkCapsuleForDepartmentUrl = (id: Id) => post(path`/member/lessons/${id}/bookmark`);
export const unbookmarkCapsuleForDepartmentUrl = (id: Id) => del(path`/member/lessons/${id}/bookmark`);

// One lesson

export const getLessonUrl = (id: Id) =>
  actingRequest<CreatorLesson>({ path: path`/member/lessons/${id}`, accepts: hasId });

export const updateLessonUrl = (lesson: Unsaved<CreatorLesson>) =>
  lesson._id ? put(path`/member/lessons/${lesson._id}`, lesson) : post(path`/member/lessons/`, lesson);

export const getValidateLessonUrl = (id: Id) => post(path`/member/lessons/${id}/accept`);
export const forkLesson = (id: Id) => post(path`/member/lessons/${id}/clone`);
export const getModificationsHistory = (id: Id) => get(path`/member/lessons/${id}/history`, { status });
export const loadVersion = (id: Id, version: number) =>
  get(path`/member/lessons/${id}/history/versions/${version}`, { status });
export const addQuestionToLesson = (id: Id, chapter: unknown, quizzType: string, question: Partial<Question>) =>
  put(path`/member/lessons/${id}/add-question`, { chapter, quizzType, question });

// Its place in tracks

export const getUpdateLessonsRankUrl = (order: object) => post(path`/member/lessons/update-ranks`, order);
export const getUpdateLessonSubtrackUrl = (id: Id, body: object) =>
  post(path`/member/lessons/${id}/update-subtrack`, body);
export const shareLessonToTracksUrl = (id: Id, body: object) => post(path`/member/lessons/${id}/tracks`, body);
export const removeLessonFromTracksUrl = (id: Id, body: object) => del(path`/member/lessons/${id}/tracks`, body);
export const updateTrackOrgsForLessonUrl = (id: Id, body: object) => put(path`/member/lessons/${id}/track-org`, body);

// Its users

type UserSearch = { readonly lessonId: Id; readonly search?: string };

export const fetchUsersAccessingLessonUrl = ({ lessonId, search }: UserSearch) =>
  get(path`/member/lessons/${lessonId}/users-list`, { search: search || undefined });
export const getLessonMemberUsers = ({ lessonId, search }: UserSearch) =>
  get(path`/member/lessons/${lessonId}/users/admins`, { search: search || undefined });
export const syncAllUsersOnLessonWithWbtApiUrl = ({ lessonId }: { lessonId: Id }) =>
  post(path`/member/lessons/${lessonId}/force-wbt-synchronisation`);

// Many at once

type Ids = readonly Id[];

export const massUpdateLessonsCreatorGroupUrl = (lessonIds: Ids, creatorGroupId: Id | null, operation: string) =>
  put(path`/member/lessons/mass-update/creator-group`, { lessonIds, operation, creatorGroupId });
export const massUpdateLessonsCategoriesUrl = (lessonIds: Ids, categoryIds: Ids, operation: string) =>
  put(path`/member/lessons/mass-update/categories`, { lessonIds, categoryIds, operation });
export const massUpdateLessonsTracksUrl = (lessonIds: Ids, trackIds: Ids, operation: string) =>
  put(path`/member/lessons/mass-update/tracks`, { lessonIds, trackIds, operation });
export const massRestoreDeletedLessonsUrl = (lessonIds: Ids) =>
  put(path`/member/lessons/mass-update/restore-lessons`, { lessonIds });
/** The server spells this one key differently. */
export const massDeleteLessonsUrl = (lessonIds: Ids) =>
  del(path`/member/lessons/mass-delete`, { lessonsIds: lessonIds });

// Content from elsewhere

export const getWebContentMetadata = (webContentUrl: string) =>
  post(path`/member/lessons/web-content-metadata`, { webContentUrl });
export const importLessonFromFileUrl = (file: Blob) => post(path`/member/lessons/import`, asForm(file));
export const importLessonFromDocument = ({ documentUrl, mimetype }: { documentUrl: string; mimetype: string }) =>
  post(path`/member/lessons/generation/from-ppt`, { documentUrl, mimetype });

type Source = { readonly textContent: string; readonly language?: string };

export const generateQuizzForContentUrl = ({ textContent, language }: Source) =>
  post(path`/member/lesson/ai-content-generation/quizz`, { textContent, knownLangage: language });

export const generateQuestionForContentUrl = ({
  textContent,
  language,
  questionType,
  questionTitle,
  blackListQuestionTitles,
}: Source & { questionType?: string; questionTitle?: string; blackListQuestionTitles?: readonly string[] }) =>
  post(path`/member/lesson/ai-content-generation/quizz-question`, {
    textContent,
    language,
    questionType,
    questionTitle,
    blackListQuestionTitles,
  });
