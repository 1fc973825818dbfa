import type { ById, Id, IsoDate, TypedImage } from '#/models/types';
import type { DataForMember, UserIdentity } from '#/models/user/userProfile';

/** A user as their manager sees them. */
export type ManagedUser = UserIdentity & {
  readonly _userId: Id;
  readonly points?: number;
  readonly score?: number;
  /** Absent for a user who has never signed in. */
  readonly lastConnexionDate?: IsoDate;
  readonly nbCompletedLessons?: number;
  /** In milliseconds. */
  readonly timeSpent?: number;
  /** In percent. */
  readonly completedRate?: number;
  readonly dataForMember?: DataForMember;
  /** The values of the group's user-creation fields, by field name. */
  readonly extData?: Readonly<Record<string, unknown>>;
};

export type ManagedGroupUsers = { readonly _groupId: Id; readonly userList: ById<ManagedUser> };

export type ManagedGroupStats = {
  readonly _groupId: Id;
  readonly groupStats?: { readonly started?: number; readonly completed?: number; readonly validatedRate?: number };
};

/** The two ids are the request's: the answer does not say whom it is about. */
export type ManagedUserStats = { readonly groupId?: Id; readonly userId?: Id; readonly stats?: readonly TrackStats[] };

export type TrackStats = {
  readonly _trackId: Id;
  readonly trackTitle?: string;
  readonly nbCompletedLessons?: number;
  readonly nbValidatedLessons?: number;
  readonly maxSuccessRate?: number;
  readonly lessonStats?: readonly LessonStats[];
};

export type LessonStats = {
  readonly _id: Id;
  readonly title?: string;
  readonly images?: readonly TypedImage[];
  readonly started?: boolean;
  readonly completed?: boolean;
  readonly succeeded?: boolean;
  readonly maxSuccessRate?: number;
};
