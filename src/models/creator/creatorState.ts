import type { ById, Id, IsoDate } from '#/models/types';
import type { RootState } from '#/store/types';
import type { AnimationRights } from './animationRights';
import type { CreatorGroupNode } from './creatorGroupTree';
import type { CreatorLesson, CreatorLessons } from './creatorLesson';

/** The state of a back office. The learner's store has none of these slices, and none of its screens needs them. */
export type CreatorState = RootState & {
  readonly appContext: { readonly actingUserId?: Id | null; readonly actingAuthorisationId?: Id | null };
  readonly memberUserProfile: {
    readonly profile?: { readonly _id: Id };
    readonly accessingAccounts?: readonly AccessingAccount[];
  };
  readonly memberCreatorGroups?: { readonly creatorGroups?: readonly CreatorGroupNode[] };
  readonly memberLesson: {
    readonly lessons: ById<CreatorLesson>;
    /** As last received, before local edits. */
    readonly originalLessons?: ById<CreatorLesson>;
    readonly bookmarkedCapsules?: { readonly data?: CreatorLessons };
    /** Who is editing each lesson. */
    readonly connectedUsers?: ById<readonly { readonly _id: Id }[]>;
    readonly modifications?: ById<readonly LessonModification[]>;
    readonly hierarchieCatalog?: readonly (CreatorLesson & { readonly department?: string })[];
  };
};

/** An account that a creator may act through. */
export type AccessingAccount = {
  readonly _id: Id;
  readonly authorisation?: { readonly _id: Id; readonly animationRights?: AnimationRights };
  readonly creatorGroup?: CreatorGroupNode;
};

export type LessonModification = { readonly updatedAt?: IsoDate };

/** A creator, as the organisation's list of authorisations names them. */
export type Member = { readonly auth?: { readonly userId?: Id } };
