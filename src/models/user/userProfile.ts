import type { SupportInfos, TosContent } from '#/models/design/memberConfig';
import type { Id, IsoDate, TypedImage } from '#/models/types';

/** A user's account. Others than its owner see only a part of it. */
export type UserProfile = UserIdentity & {
  readonly _id: Id;
  readonly locale?: string;
  readonly points?: number;
  /** When the account was made. */
  readonly date?: IsoDate;
  /** "enable" for an active account. */
  readonly state?: string;
  readonly isAccountSecured?: boolean;
  readonly highContrastMode?: boolean;
  readonly notificationsSettings?: NotificationsSettings;
  readonly acceptedTosVersions?: readonly TosAcceptance[];
  readonly accountsMerge?: readonly AccountMerge[];
  readonly duplicates?: readonly UserProfile[];
  /** By organisation, the user's points when they last acknowledged a new avatar level. */
  readonly avatars?: readonly { readonly _ownerMemberId: Id; readonly lastPoints?: number }[];
  readonly lastConnexionDate?: IsoDate;
  readonly lastConnexions?: readonly { readonly lastConnexionDate?: IsoDate }[];
  readonly dataForMember?: DataForMember;
};

/** What names and pictures are made from. Accounts, ranking rows and authors each carry some of these fields. */
export type UserIdentity = {
  readonly email?: string;
  readonly login?: string;
  readonly alias?: string;
  readonly permalink?: string;
  readonly userName?: string;
  readonly displayName?: string;
  /** The platform spells the names both ways, depending on the record. */
  readonly firstname?: string;
  readonly lastname?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly img?: readonly TypedImage[];
  readonly userImg?: readonly TypedImage[];
  readonly fields?: { readonly thumbnail_url?: string | null; readonly thumbnail_url_base64?: string };
};

/** The answer to a login or to the creation of an account. */
export type SignedInUser = UserProfile & {
  readonly token?: string;
  readonly support?: SupportInfos;
  readonly tosVersion?: number;
  readonly tosContent?: TosContent;
  readonly tosUrl?: string;
  readonly legalMentionsUrl?: string;
};

/** A missing flag means enabled. */
export type NotificationsSettings = {
  readonly emails?: { readonly disabled?: boolean };
  readonly notifications?: { readonly disabled?: boolean };
};

/** The older login steps record only a `tosVersion`. */
export type TosAcceptance = {
  readonly version?: number;
  readonly _ownerMemberId?: Id | null;
  readonly tosVersion?: number;
};

type AccountMerge = {
  readonly _ownerId: Id;
  readonly _tokenId?: Id;
  readonly status?: 'pending' | 'completed' | 'error';
  readonly needMerge?: boolean;
  readonly seen?: boolean;
};

/** What the organisation knows of the user. */
export type DataForMember = {
  readonly entity?: string;
  readonly group?: string;
  readonly dept?: string;
  readonly isDeactivated?: boolean;
  readonly deactivationDate?: IsoDate;
};
