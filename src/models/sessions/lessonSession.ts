/*
 * Describes a lesson session and the records nested in it: who may find it, who registers and
 * attends, where the live play stands and what it has yielded. In a session only `_id` is certain
 * to be present, so readers must allow for gaps everywhere else. During live play `statusData`
 * tells which item is current, while `resultData` holds the ranking and the answer counts.
 */
import type { Id, IsoDate, TypedImage } from '#/models/types';
import type { ILiveStatusData } from './live/liveStatus';
import type {
  LessonRegistrationConditionType,
  LessonRegistrationStatus,
  LessonSessionQuotaType,
  LessonSessionRegistrationGroupType,
  LessonSessionStatus,
  SessionLiveVisibilityCondition,
} from './sessionEnums';

/** A dated occasion on which a group follows a lesson. With `hasLive`, a presenter drives it for everybody. */
export type LessonSession = {
  readonly _id: Id;
  readonly _lessonId?: Id;
  readonly title?: string;
  readonly guid?: string;
  readonly status?: LessonSessionStatus;
  /**
   * `isSessionOutdated` holds each of the three dates against a limit of its own: three months for
   * this one, three weeks for the start and one week for the end.
   */
  readonly creationDate?: IsoDate;
  readonly startDate?: IsoDate;
  readonly endDate?: IsoDate;
  readonly onsite?: boolean;
  readonly location?: { readonly name?: string; readonly room?: string };
  readonly externalClassRoomUrl?: string;

  // Who finds it
  /** Left out of the live tab's lists. */
  readonly protected?: boolean;
  readonly visibilityModes?: readonly SessionLiveVisibilityCondition[];
  readonly code?: string;
  readonly codes?: readonly { readonly type?: 'qr' | 'access'; readonly value?: string }[];

  // Who takes part
  readonly presenters?: readonly Id[];
  readonly presentersData?: readonly SessionPresenter[];
  readonly registrations?: readonly SessionRegistration[];
  readonly registrationConditions?: readonly RegistrationCondition[];
  readonly registrationsPeriod?: { readonly startDate?: IsoDate; readonly endDate?: IsoDate };
  readonly registrationGroupType?: LessonSessionRegistrationGroupType;
  readonly quota?: { readonly type?: LessonSessionQuotaType; readonly min?: number; readonly max?: number };

  // Attendance
  readonly isSignedSession?: boolean;
  readonly isSigned?: boolean;
  readonly presentersSignatures?: readonly { readonly _userId: Id; readonly signatureBase64?: string }[];

  // Live play
  readonly hasLive?: boolean;
  /**
   * With `playAllContents`, content pages are played between a chapter's entry and end questions;
   * otherwise the session consists of questions alone.
   */
  readonly liveOptions?: { readonly playAllContents?: boolean };
  /** Where the presenter stands in the lesson. */
  readonly statusData?: ILiveStatusData;
  readonly resultData?: {
    readonly rankings?: readonly SessionRankingLine[];
    readonly answerStats?: readonly SessionAnswerStats[];
    /** How many are connected. */
    readonly users?: number;
  };
};

/**
 * A session that has no `_id` yet.
 */
export type NewLessonSession = Omit<LessonSession, '_id'>;

type SessionPresenter = { readonly _userId: Id; readonly alias?: string; readonly img?: readonly TypedImage[] };

/**
 * The overall `status` stands beside one for each listed manager, and either may be missing.
 */
export type SessionRegistration = {
  readonly _userId: Id;
  readonly validations?: {
    readonly status?: LessonRegistrationStatus;
    readonly managers?: readonly { readonly _managerId: Id; readonly status?: LessonRegistrationStatus }[];
  };
};

export type RegistrationCondition = {
  readonly conditionType: LessonRegistrationConditionType;
  readonly conditionActivated?: boolean;
};

/**
 * Not interchangeable with `ScoreboardRow`: here the user is under `userId`, without the
 * underscore, and the pictures are under `img`.
 */
export type SessionRankingLine = {
  readonly userId: Id;
  readonly userName?: string;
  readonly rank?: number;
  readonly score?: number;
  readonly isSigned?: boolean;
  readonly img?: readonly TypedImage[];
  /** All that the user has earned, which picks their avatar. */
  readonly points?: number;
};

export type SessionAnswerStats = {
  readonly _questionId: Id;
  /**
   * The base of the percentages in `answerStats.ts`, which are 0 while this is missing or 0.
   */
  readonly nbParticipants?: number;
  readonly nbAnswers?: number;
  readonly nbCorrectAnswers?: number;
  readonly nbIncorrectAnswers?: number;
  /**
   * A value that has no entry here is counted as given 0 times.
   */
  readonly values?: readonly { readonly val: string | number; readonly nb: number; readonly userIds?: readonly Id[] }[];
};
