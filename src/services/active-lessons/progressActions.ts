import { findOwnBattleLessonActive } from '#/models/battles/selectors';
import { upsert } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import { withMissingDraw } from '#/models/progress/builders';
import { findEvaluation } from '#/models/progress/evaluations';
import type { LessonActive, QuizzEvaluation, SessionSignature, TaskTracking } from '#/models/progress/lessonActive';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { answersField, archivedAnswersField, getAnswers, getArchivedAnswers } from '#/models/progress/recordedAnswers';
import { selectStoredAttempt } from '#/models/progress/selectors';
import { createSignature } from '#/models/progress/signature';
import type { Answer } from '#/models/quizz/answer';
import type { QuizzName } from '#/models/quizz/quizz';
import type { Id, Maybe } from '#/models/types';
import {
  CREATE_ACTIVE_LESSON,
  FINISH_ACTIVE_LESSON,
  FINISH_BATTLE_ACTIVE_LESSON,
  UPDATE_ACTIVE_LESSON,
  UPDATE_BATTLE_ACTIVE_LESSON,
} from '#/store/ActionTypes';
import type { RootState, Thunk } from '#/store/types';

type NewAnswer = { readonly lessonActive: LessonActive; readonly newAnswer: Answer; readonly quizzType: QuizzName };

/** The store's latest copy of a record, which somebody may have held across a timer or an animation. */
export function getCurrentLessonActive(record: LessonActive): Thunk<LessonActive>;
export function getCurrentLessonActive(record: Maybe<LessonActive>): Thunk<LessonActive | undefined>;
export function getCurrentLessonActive(record: Maybe<LessonActive>): Thunk<LessonActive | undefined> {
  return (_dispatch, getState) => (record ? (findInStore(getState(), record) ?? record) : undefined);
}

/** A battle's records are stored with their battle. */
export const createActiveLesson =
  (record: LessonActive): Thunk =>
  (dispatch) => {
    if (!isBattle(record)) dispatch({ type: CREATE_ACTIVE_LESSON, payload: record, timestamp: Date.now() });
  };

export const updateActiveLesson =
  (record: LessonActive): Thunk =>
  (dispatch) => {
    const change = { payload: record, timestamp: Date.now() };
    if (isBattle(record)) dispatch({ type: UPDATE_BATTLE_ACTIVE_LESSON, ...change });
    else dispatch({ type: UPDATE_ACTIVE_LESSON, ...change });
  };

export const finishActiveLesson =
  ({ activeLesson, lesson }: { activeLesson: LessonActive; lesson: Lesson }): Thunk =>
  (dispatch) => {
    const lessonActiveSuccess = isLessonSucceeded(activeLesson, lesson);
    const finish = { payload: { ...activeLesson, achieved: 100 }, lessonActiveSuccess, timestamp: Date.now() };
    if (isBattle(activeLesson)) dispatch({ type: FINISH_BATTLE_ACTIVE_LESSON, ...finish });
    else dispatch({ type: FINISH_ACTIVE_LESSON, ...finish });
  };

/** The changes below are built on the latest copy, whatever copy their caller holds. */
const changeLatest =
  (record: LessonActive, getChanges: (latest: LessonActive) => Partial<LessonActive> | undefined): Thunk =>
  (dispatch) => {
    const latest = dispatch(getCurrentLessonActive(record));
    const changes = getChanges(latest);
    if (changes) dispatch(updateActiveLesson({ ...latest, ...changes }));
  };

export const drawMissingQuestions = (lesson: Lesson, lessonActive: LessonActive) =>
  changeLatest(lessonActive, (latest) => {
    const drawn = withMissingDraw(lesson, latest);
    return drawn === latest ? undefined : drawn;
  });

/** Time that comes in after a retry is dropped: the attempt that it belongs to is gone. */
export const incrementLessonActiveTimeSpent =
  (record: LessonActive, amountMs: number): Thunk =>
  (dispatch, getState) => {
    const current = findInStore(getState(), record);
    if (current) dispatch(updateActiveLesson({ ...current, timeSpent: (current.timeSpent ?? 0) + amountMs }));
  };

/** Takes the place of an earlier answer to the same question. */
export function addQuizzAnswer({ lessonActive, newAnswer, quizzType }: NewAnswer) {
  const isSameQuestion = ({ _questionId }: Answer) => _questionId === newAnswer._questionId;
  return changeLatest(lessonActive, (latest) => ({
    [answersField(quizzType)]: upsert(getAnswers(latest, quizzType), newAnswer, isSameQuestion),
  }));
}

/** A wrong answer that costs a life. */
export const addQuizzArchivedAnswer = ({ lessonActive, newAnswer, quizzType }: NewAnswer) =>
  changeLatest(lessonActive, (latest) => ({
    [archivedAnswersField(quizzType)]: [...getArchivedAnswers(latest, quizzType), newAnswer],
  }));

/** An evaluation that has ended starts anew. */
export const startQuizzEvaluation = ({ lessonActive, quizzId }: { lessonActive: LessonActive; quizzId: Id }) =>
  changeLatest(lessonActive, (latest) => withEvaluation(latest, { _quizzId: quizzId, startTimeStamp: Date.now() }));

export const finishQuizzEvaluation = ({ lessonActive, quizzId }: { lessonActive: LessonActive; quizzId: Maybe<Id> }) =>
  changeLatest(lessonActive, (latest) => {
    const started = findEvaluation({ lessonActive: latest, quizzId });
    return started && withEvaluation(latest, { ...started, endTimeStamp: Date.now() });
  });

export const markContentAsRead = (record: LessonActive, chapterId: Id) =>
  changeLatest(record, ({ viewedContent }) => {
    if (viewedContent?.some(({ _chapterId }) => _chapterId === chapterId)) return;
    return { viewedContent: [...(viewedContent ?? []), { _chapterId: chapterId, viewed: true }] };
  });

export const updateTodoListTasksTracking =
  ({
    chapterId,
    contentPageId,
    tasksTracking,
    lessonActive,
  }: {
    chapterId: Maybe<Id>;
    contentPageId: Maybe<Id>;
    tasksTracking: Maybe<readonly TaskTracking[]>;
    lessonActive: Maybe<LessonActive>;
  }): Thunk =>
  (dispatch) => {
    if (!chapterId || !contentPageId || !tasksTracking || !lessonActive) return void dispatch({ type: 'EMPTY_ACTION' });
    const tracking = { _chapterId: chapterId, _contentPageId: contentPageId, tasksTracking };
    dispatch(
      changeLatest(lessonActive, ({ todoListTrackings }) => ({
        todoListTrackings: upsert(
          todoListTrackings,
          tracking,
          ({ _chapterId, _contentPageId }) => _chapterId === chapterId && _contentPageId === contentPageId,
        ),
      })),
    );
  };

/** Signs the attendance sheet of a training session. */
export const completeOnsiteNotion = ({
  lessonActive,
  ...signature
}: SessionSignature & { lessonActive: LessonActive }) =>
  changeLatest(lessonActive, () => ({ signature: createSignature(signature) }));

const isBattle = (record: LessonActive) => record.type === 'battle';

const findInStore = (state: RootState, record: LessonActive) =>
  isBattle(record) ? findOwnBattleLessonActive(state, record) : selectStoredAttempt(state, record);

const withEvaluation = ({ evaluations }: LessonActive, evaluation: QuizzEvaluation) => ({
  evaluations: upsert(evaluations, evaluation, ({ _quizzId }) => _quizzId === evaluation._quizzId),
});
