import type { Id, Maybe } from '#/models/types';

/** What an account lets a creator do in its name. A key that is missing grants nothing. */
export type Rights = {
  readonly editionRights?: EditionRights;
  readonly diffusionRights?: DiffusionRights;
  readonly animationRights?: AnimationRights;
  readonly statisticsRights?: StatisticsRights;
};

export type Authorisation = Rights & {
  readonly _id: Id;
  /** The options that the account passes on. */
  readonly inheritedOptions?: readonly string[];
};

/** A creator, as the organisation's list of authorisations names them. */
export type Member = {
  readonly user?: { readonly email?: string };
  /** `name` is that of the template which the rights came from. */
  readonly auth?: Rights & { readonly _id?: Id; readonly userId?: Id; readonly name?: string };
};

export type EditionRights = Flags<'enabled'> & {
  readonly lessons?: Flags<'all' | 'featuredDate' | 'none'> & {
    /** Its presence is the right. With `validation`, these lessons need approval before they go online. */
    readonly own?: { readonly validation?: boolean | string };
    readonly translation?: Flags<'all' | 'own' | 'none'>;
  };
  readonly categories?: Flags<'create' | 'edit'>;
  readonly config?: Flags<'creatorGroups' | 'authorisations' | 'design' | 'userFullData' | 'ITIntegration'>;
  /** Only in an organisation with the "tips" option. */
  readonly tips?: Flags<'all'>;
};

export type DiffusionRights = Flags<'enabled' | 'publishToCatalog'> &
  Flags<'accessAll' | 'manageAll' | 'notifyAll' | 'canCreate' | 'noGroupsAccess'> &
  IdLists<'accessingGroupIds' | 'managingGroupIds' | 'notifyGroupsIds'> &
  Flags<'accessAllTracks' | 'manageAllTracks' | 'canCreateTrack'> &
  IdLists<'accessingTrackIds' | 'managingTrackIds'> & { readonly outputs?: Flags<'scorm' | 'web' | 'application'> };

export type AnimationRights = Flags<'enabled'> & {
  readonly forum?: Access<'all' | 'ownCapsules'>;
  readonly notifications?: Access<'all'>;
  readonly campaign?: Access<'all'>;
  readonly live?: { readonly edit?: 'all' | 'ownCapsules' };
  readonly suggestions?: { readonly edit?: 'all' };
  readonly recommendedTracks?: Flags<'enabled'>;
  readonly reward?: Flags<'canEditCertificates' | 'canEditBadges'>;
};

export type StatisticsScope = 'global' | 'capsules' | 'users' | 'tracks';

export type StatisticsRights = Flags<'enabled'> &
  IdLists<`${StatisticsScope}RestrictedGroups` | 'tracksRestrictedTracks'> & {
    readonly global?: Reach;
    readonly capsules?: Reach;
    readonly users?: Reach;
    readonly tracks?: Reach | 'restricted_tracks' | 'restricted_tracks_groups';
  };

/** Makes the rules of one family of rights. Each is false unless the family is there and enabled. */
export const rulesOf =
  <Family extends Flags<'enabled'>>() =>
  <Args extends unknown[]>(grants: (rights: Family, ...args: Args) => unknown) =>
  (rights: Maybe<Family>, ...args: Args) =>
    Boolean(rights?.enabled && grants(rights, ...args));

type Flags<Name extends string> = { readonly [Key in Name]?: boolean };
type IdLists<Name extends string> = { readonly [Key in Name]?: readonly Id[] };
type Access<Scope> = { readonly edit?: Scope | 'none'; readonly view?: Scope | 'none' };
type Reach = 'all' | 'restricted' | 'own' | 'none';
