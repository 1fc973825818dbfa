import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';

/** A track as those who manage it see it. */
export type CreatorTrack = Track & {
  readonly _ownerId?: Id;
  readonly _userGroupIds?: readonly Id[];
  /** The department that it belongs to. The server sends the record, or only its id. */
  readonly creatorGroup?: { readonly _id: Id; readonly name?: string } | null;
  readonly _creatorGroupId?: Id | null;
};

export const isCatalogTrack = ({ trackType }: CreatorTrack) => trackType === 'catalog';

export const isCompulsoryIntroduction = ({ trackType }: CreatorTrack) => trackType === 'introduction-compulsory';
