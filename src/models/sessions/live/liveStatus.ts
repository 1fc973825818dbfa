import dayjs from 'dayjs';
import type { Id, IsoDate, Maybe, ValueOf } from '#/models/types';
import type { LessonSession } from '../lessonSession';

/** The screen that a session shows. */
export const LIVE_STATUS = {
  WAIT: 'wait',
  QUESTION: 'question',
  CONTENT_PAGE: 'content-page',
  RESULT: 'result',
  RANKING: 'ranking',
  /** Has a label, but no screen: a pause is the `paused` flag. */
  PAUSE: 'pause',
  FINISHED: 'finished',
  SIGNATURE: 'signature',
  SIGNATURE_VALIDATION: 'signature-validation',
} as const;
export type LiveStatus = ValueOf<typeof LIVE_STATUS>;

/** Where everybody stands. Only a presenter writes it, and always through the server. */
export type ILiveStatusData = {
  readonly presenterScreen?: LiveStatus;
  /** The same, except that it stays on the participants' signatures while the presenter signs. */
  readonly clientScreen?: LiveStatus;
  readonly _currentChapterId?: Id | null;
  readonly _currentQuestionId?: Id | null;
  readonly _currentContentPageId?: Id | null;
  readonly updateTime?: IsoDate;
  readonly paused?: boolean;
  /** In percent, filled in by the server. */
  readonly progress?: number;
};

type Session = Maybe<LessonSession>;

export const NO_CURRENT_ITEM = { _currentChapterId: null, _currentQuestionId: null, _currentContentPageId: null };

export const createDefaultStatusData = (): ILiveStatusData => ({
  clientScreen: LIVE_STATUS.WAIT,
  presenterScreen: LIVE_STATUS.WAIT,
  ...NO_CURRENT_ITEM,
  updateTime: dayjs().format(),
});

export const getPresenterScreenStatus = (session: Session) => session?.statusData?.presenterScreen;

export const getSessionProgress = (session: Session) => session?.statusData?.progress ?? 0;

const isOn = (status: LiveStatus) => (session: Session) => getPresenterScreenStatus(session) === status;

export const isLiveQuestionScreen = isOn(LIVE_STATUS.QUESTION);
export const isLiveContentScreen = isOn(LIVE_STATUS.CONTENT_PAGE);
export const isLiveResultScreen = isOn(LIVE_STATUS.RESULT);
export const isLiveRankingScreen = isOn(LIVE_STATUS.RANKING);
export const isLiveFinishedScreen = isOn(LIVE_STATUS.FINISHED);
export const isLiveSignatureUserScreen = isOn(LIVE_STATUS.SIGNATURE);
export const isLiveSignaturePresenterScreen = isOn(LIVE_STATUS.SIGNATURE_VALIDATION);

export const isWaiting = (session: Session) =>
  (getPresenterScreenStatus(session) ?? LIVE_STATUS.WAIT) === LIVE_STATUS.WAIT;

/** A finished session is never paused: its learners must reach the screen that finishes their lesson. */
export const isPaused = (session: Session) => Boolean(session?.statusData?.paused) && !isLiveFinishedScreen(session);

/** For a question, that is also while its results and the ranking after it are shown. */
export const isContentOnScreen = (session: Session, content: Maybe<{ readonly _id?: Id }>) =>
  [isLiveQuestionScreen, isLiveResultScreen, isLiveRankingScreen, isLiveContentScreen].some((is) => is(session)) &&
  isCurrentId(session, content?._id);

export const isCurrentId = (session: Session, id: Id | undefined) =>
  Boolean(id) && (id === session?.statusData?._currentQuestionId || id === session?.statusData?._currentContentPageId);
