import type { Id } from '#/models/types';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

export const sendLessonSharedUrl = (lessonId: Id, userId: Id) =>
  apiRequest({ method: 'POST', path: path`/user/lessons/${lessonId}/share/${userId}`, body: {} });

export const sendTipsSharedUrl = (tipsId: Id, userId: Id) =>
  apiRequest({ method: 'POST', path: path`/user/tips/${tipsId}/share/${userId}`, body: {} });
