import type { Author } from '#/models/authors/author';
import type { Id, TypedImage, ValueOf } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { CreatorGroupNode } from '../creatorGroupTree';
import type { Authorisation } from '../rights/authorisation';

export const IUserRole = { MEMBER: 'member', ADMIN: 'admin', SERVICE: 'service', BETA: 'beta', DEMO: 'demo' } as const;

/** Who is signed in to the back office. */
export type MemberUserProfile = {
  readonly _id?: Id;
  readonly token?: string;
  readonly login?: string;
  readonly email?: string;
  /** Those of the organisation whose account this is. */
  readonly options?: readonly string[];
  readonly profile?: MemberProfile;
  readonly authorProfile?: AuthorProfile;
  readonly accessingAccounts?: readonly AccessingAccount[];
};

/** Its `_id` is the one that lessons name their creator and co-authors by. */
export type MemberProfile = Partial<UserProfile> & {
  readonly role?: ValueOf<typeof IUserRole>;
  readonly options?: readonly string[];
  readonly optinOptions?: readonly string[];
};

/** How the creator is presented to learners. */
export type AuthorProfile = Partial<Author> & {
  readonly bio?: string;
  readonly expertise?: string;
  readonly icons?: readonly TypedImage[];
  readonly links?: readonly { readonly type: string; readonly url?: string }[];
};

/** An account that a creator may act through. */
export type AccessingAccount = {
  readonly _id: Id;
  readonly authorisation?: Authorisation;
  /** The department that the authorisation is bound to. */
  readonly creatorGroup?: CreatorGroupNode;
  readonly companyName?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly email?: string;
  readonly login?: string;
};
