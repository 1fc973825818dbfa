import type { TipsTypeConfig } from '#/models/design/memberConfig';
import type { IFieldDefinition } from '#/models/forms/fieldDefinition';
import type { Id, IsoDate, TypedImage } from '#/models/types';

/** A group gives its members access to tracks, and may be a community of the feed and have a ranking. */
export type UserGroup = {
  readonly _id: Id;
  readonly title?: string;
  readonly rank?: number;
  readonly creationDate?: IsoDate;
  readonly lastUpdate?: IsoDate;
  readonly disabled?: boolean;
  readonly _externalId?: string;
  readonly _cursusId?: Id;
  readonly icons?: readonly TypedImage[];
  /** The department that owns the group. */
  readonly creatorGroup?: { readonly _id: Id; readonly name?: string };
  readonly _creatorGroupId?: Id;
  readonly cached?: { readonly userIds?: readonly Id[] };
  readonly nbActiveUser?: number;
  readonly fluxCommunity?: boolean;
  readonly fluxCommunityConfig?: {
    readonly tipsPublicationAuthorizedGroups?: readonly Id[];
    readonly ugcEnabled?: boolean;
    readonly tipsTypeConfig?: readonly TipsTypeConfig[];
  };
  /** "none" switches the group's ranking off. */
  readonly rankingMode?: string;
  readonly userCreationConfig?: { readonly fields?: readonly IFieldDefinition[]; readonly maxNumberUsers?: number };
};
