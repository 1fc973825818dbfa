import type { Discussion } from '#/models/discussions/discussion';
import type { Collection, Keyed } from '#/models/helpers/collections';
import type { ById, Id, IsoDate } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { RootState } from '#/store/types';
import type { MemberUserProfile } from './account/memberProfile';
import type { CreatorConfig, LrsConfig, OwnerConfig } from './config/creatorConfig';
import type { CreatorGroupNode } from './creatorGroupTree';
import type { CreatorLesson, CreatorLessons } from './creatorLesson';
import type { CreatorUserGroup } from './groups/userGroups';
import type { ILessonHistoryEntry } from './history/historyEntry';
import type { Member } from './rights/authorisation';
import type { CreatorTrack } from './tracks/creatorTrack';

/** The state of a back office. The learner's store has none of these slices, so each may be missing. */
export type CreatorState = RootState & {
  readonly appContext: { readonly actingUserId?: Id | null; readonly actingAuthorisationId?: Id | null };
  readonly memberUserProfile?: MemberUserProfile;
  readonly memberAuthorisations?: { readonly authorisations?: Collection<Member> };
  /** It holds keys and passwords: a store must not persist it. Nor `lrsConfig`. */
  readonly memberConfig?: {
    readonly data?: CreatorConfig | null;
    readonly nativeAppsInfos?: unknown;
    readonly 'owner-config'?: OwnerConfig;
  };
  readonly lrsConfig?: { readonly data?: LrsConfig | null };
  readonly memberCreatorGroups?: {
    /** The roots of the tree. */
    readonly creatorGroups?: readonly CreatorGroupNode[];
    readonly treeNodeExpandedStatusByCreatorGroupId?: ById<boolean>;
  };
  readonly memberUserGroups?: {
    readonly userGroups?: ById<CreatorUserGroup>;
    readonly allUsersMap?: Keyed<unknown>;
    /** The first entry holds every user of the organisation. */
    readonly allUsers?: readonly { readonly allUsers?: readonly UserProfile[] }[];
    readonly statsRestrictedUserGroups?: ById<CreatorUserGroup>;
  };
  readonly memberUserlist?: {
    readonly userList?: readonly UserProfile[];
    readonly userThatCanCreateTips?: ById<UserProfile> | null;
  };
  readonly memberTracks?: { readonly tracks?: ById<CreatorTrack>; readonly parentTracks?: ById<CreatorTrack> };
  readonly memberSuggestions?: {
    readonly suggestions?: Collection<{ readonly _lessonId?: Id; readonly status?: string }>;
  };
  readonly memberDiscussion?: {
    readonly discussions?: Collection<Discussion>;
    readonly translationsInProgress?: ById<boolean>;
  };
  readonly memberLesson?: MemberLessonState;
};

export type MemberLessonState = {
  readonly lessons: ById<CreatorLesson>;
  /** As last received, before local edits. */
  readonly originalLessons?: ById<CreatorLesson>;
  readonly since?: IsoDate;
  readonly bookmarkedCapsules?: { readonly data?: CreatorLessons };
  /** Who is editing each lesson. */
  readonly connectedUsers?: ById<readonly { readonly _id: Id }[]>;
  readonly modifications?: ById<readonly LessonModification[]>;
  readonly hierarchieCatalog?: readonly (CreatorLesson & { readonly department?: string })[];
  /** The baseline: the edited lesson as its history has it. The next entry is the difference from it. */
  readonly lastSyncVersion?: CreatorLesson;
  /** The history of each lesson, in the order of its making. */
  readonly autosave?: { readonly data?: ById<Collection<ILessonHistoryEntry>> };
  readonly isAutoSaveInProgress?: boolean;
};

export type LessonModification = { readonly updatedAt?: IsoDate };
