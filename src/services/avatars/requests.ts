/*
 * Describes the two requests for levels and the one check that both answers go through. An
 * organisation's id decides between a path in the user's scope and a public one.
 */
import { dispensable, isImages } from '#/models/helpers/fieldShapes';
import {
  isNumber,
  isText,
  optional,
  orLeftOut,
  type ResultsOrList,
  recordWith,
  resultsOrListOf,
} from '#/models/helpers/shapes';
import type { Avatar } from '#/models/profile/avatar';
import type { Id, IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type AvatarsAnswer = ResultsOrList<Avatar>;

/**
 * `rank` and `points` may be missing, but the id may not. The texts and pictures are dispensable,
 * so a level can do without them.
 */
const accepts = resultsOrListOf(
  recordWith({
    _id: isText,
    rank: optional(isNumber),
    points: optional(isNumber),
    images: orLeftOut(isImages),
    ...dispensable(isText, ['name', 'description', 'imageUrl', 'base64', 'base64Image', 'svgImage', 'svgIcon']),
  }),
);

/**
 * Asks for the first page of 200. Without `since` the query holds an undefined value.
 */
export const avatarsUrl = (since?: IsoDate | null) =>
  apiRequest<AvatarsAnswer>({ path: path`/public/avatars/200/1`, query: { since }, isPublic: true, accepts });

/** An organisation's own levels; without one, those that the platform offers to organisations. */
export const proAvatarsUrl = (ownerMemberId: Id | undefined, since?: IsoDate | null) =>
  apiRequest<AvatarsAnswer>({
    ...(ownerMemberId
      ? { scope: 'user', path: path`/avatars/members/${ownerMemberId}` }
      : { path: path`/public/avatars/pro/200/1` }),
    query: { since },
    accepts,
  });
