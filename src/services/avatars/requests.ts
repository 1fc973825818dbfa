import { hasId, listOf, optional, recordWith } from '#/models/helpers/shapes';
import type { Avatar } from '#/models/profile/avatar';
import type { Id, IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type AvatarsAnswer = { readonly results?: readonly Avatar[] };

const accepts = recordWith({ results: optional(listOf(hasId)) });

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
