/*
 * Describes the POST that carries a whole suggestion, including the clientId it was created with.
 */
import type { LessonSuggestion } from '#/models/lessons/lesson';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const sendLessonSuggestion = (suggestion: LessonSuggestion) =>
  apiRequest({ method: 'POST', scope: 'user', path: path`/lesson-suggestion`, body: suggestion });
