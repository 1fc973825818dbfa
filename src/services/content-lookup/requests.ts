/*
 * Asks the server for content by code or by id, and checks the answer against the shape of its
 * kind. Both requests share `accepts`, which is built from the `SHAPES` table: a known `type` must
 * come with matching `data`, an unknown one passes unchecked, and an empty answer is accepted too.
 */
import { either, optional, recordWith, type Shape } from '#/models/helpers/shapes';
import type { Lesson } from '#/models/lessons/lesson';
import { isLesson } from '#/models/lessons/lessonShapes';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import { isSession } from '#/services/lesson-sessions/requests';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';
import { isTrack } from '#/services/tracks/requests';

/**
 * `type` tells which record `data` holds, so test it before reading `data`.
 */
export type FoundContent =
  | { readonly type: 'lesson'; readonly data: Lesson }
  | { readonly type: 'track'; readonly data: Track }
  | { readonly type: 'lessonSession'; readonly data: LessonSession };

/**
 * The `Record` type demands an entry for each kind, so a kind added to `FoundContent` does not
 * compile until it has a check here. The keys are also read at run time, to tell known kinds from
 * others.
 */
const SHAPES: Readonly<Record<FoundContent['type'], Shape>> = {
  lesson: isLesson,
  track: isTrack,
  lessonSession: isSession,
};

/** It is filed nowhere, so its record may be anything. */
const isOtherKind = recordWith({ type: (type) => !Object.keys(SHAPES).some((kind) => kind === type) });

/** What is found lands among the records of the lists, and passes the same checks as they do. */
const accepts = optional(
  Object.entries(SHAPES)
    .map(([kind, data]) => recordWith({ type: (type) => type === kind, data }))
    .reduce(either, isOtherKind),
);

export const getContentByCode = (code: string) =>
  apiRequest<FoundContent | undefined>({ scope: 'user', path: path`/content/bycode/${code}`, accepts });

/**
 * The id alone is sent, without a kind: the caller learns from the answer whether it was a lesson,
 * a track or a session.
 */
export const getContentById = (id: Id) =>
  apiRequest<FoundContent | undefined>({ scope: 'user', path: path`/content/byid/${id}`, accepts });
