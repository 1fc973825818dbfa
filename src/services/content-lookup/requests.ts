import { hasId, isText, optional, recordWith } from '#/models/helpers/shapes';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

export type FoundContent =
  | { readonly type: 'lesson'; readonly data: Lesson }
  | { readonly type: 'track'; readonly data: Track }
  | { readonly type: 'lessonSession'; readonly data: LessonSession };

const accepts = optional(recordWith({ type: isText, data: hasId }));

export const getContentByCode = (code: string) =>
  apiRequest<FoundContent | undefined>({ scope: 'user', path: path`/content/bycode/${code}`, accepts });

export const getContentById = (id: Id) =>
  apiRequest<FoundContent | undefined>({ scope: 'user', path: path`/content/byid/${id}`, accepts });
