import type { Answer } from '#/models/quizz/answer';
import type { Id, IsoDate, Maybe } from '#/models/types';

/** One attempt of one learner at one lesson. It is made on the device, and sent whole after every change. */
export type LessonActive = {
  /** Given by the server once it has the record. */
  readonly _id?: Id;
  /** Names the attempt on the device and on the server alike. Only imported results have none. */
  readonly clientId?: string;
  /** Equal to `clientId`; never sent. */
  readonly cid?: string;
  readonly _userId?: Id;
  readonly _lessonId: Id;
  /** Set on progress that was made in a training session. For any other, the server may say `null`. */
  readonly _lessonSessionId?: Maybe<Id>;
  readonly lessonVersion?: number;
  readonly type?: 'battle';
  /** The `clientId` of its battle. */
  readonly battleId?: string;
  /** The questions drawn for all the random quizzes of the lesson. */
  readonly drawQuestions?: readonly Id[];
  readonly entryQuizzAnswers?: readonly Answer[];
  readonly answers?: readonly Answer[];
  /** Wrong answers that cost a life. */
  readonly archivedEntryQuizzAnswers?: readonly Answer[];
  readonly archivedAnswers?: readonly Answer[];
  readonly evaluations?: readonly QuizzEvaluation[];
  readonly viewedContent?: readonly ViewedContent[];
  readonly scormTrackings?: readonly ScormTracking[];
  /** Read in place of `scormTrackings` when the server sends it. */
  readonly scormData?: Partial<ScormTracking>;
  readonly todoListTrackings?: readonly TodoListTracking[];
  /** Milliseconds. */
  readonly timeSpent?: number;
  readonly signature?: SessionSignature;
  /** From 0 to 100, which it reaches when the lesson is finished. */
  readonly achieved?: number;
  readonly stats?: LessonActiveStats;
  /** The points of a lesson whose results come from outside. */
  readonly score?: number;
  /** Counted by the server, from 1. */
  readonly attemptNumber?: number;
  /** The server's time of the attempt's arrival. */
  readonly startDate?: IsoDate;
  readonly lastImportDate?: IsoDate;
  /** The server's time of the last change. */
  readonly lastDate?: IsoDate;
  /** The device's time of the last change; never sent to the lesson's progress. */
  readonly updateTimeStamp?: number;
};

/** In one training session, or both in none. */
export const isInSameSession = (a: LessonActive, b: LessonActive) =>
  (a._lessonSessionId ?? undefined) === (b._lessonSessionId ?? undefined);

type LessonActiveStats = {
  readonly success?: boolean;
  readonly progressInPercent?: number;
  readonly isPerfectScore?: boolean;
};

export type QuizzEvaluation = {
  readonly _quizzId: Id;
  readonly startTimeStamp?: number;
  readonly endTimeStamp?: number;
};

type ViewedContent = { readonly _chapterId: Id; readonly viewed?: boolean };

/** What a SCORM package has reported, as the texts that it gave. */
export type ScormTracking = {
  /** The `_id` of the page that holds the package. */
  readonly _chapterId: Id;
  readonly score?: ScormScore;
  readonly completion?: string;
  readonly success?: string;
  readonly status?: string;
  /** From 0 to 1. */
  readonly progression?: number;
  readonly session_time?: string;
  readonly suspend_data?: string;
  readonly lesson_location?: string;
  readonly interactions?: unknown;
  /** The device's time of the last change, in milliseconds. */
  readonly clientUpdateDate?: number;
};

export type ScormScore = { readonly [Field in 'min' | 'max' | 'scaled' | 'raw']?: string | number };

export type TodoListTracking = {
  readonly _chapterId: Id;
  readonly _contentPageId: Id;
  readonly tasksTracking: readonly TaskTracking[];
};

export type TaskTracking = {
  readonly guid: string;
  readonly done?: boolean;
  readonly optional?: boolean;
  /** Milliseconds, by the device's clock. */
  readonly clientCheckDate?: number;
};

export type SessionSignature = { readonly _sessionId?: Id; readonly signatureBase64?: string };
