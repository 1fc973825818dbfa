import { toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { Question } from '#/models/quizz/question';
import type { ById, Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import { currentRevisionQuizzes } from './pools';
import { DRILL_DURATION_FACTOR, type DrillAnswer, type RevisionSession } from './revisionSession';

/** The report of the latest drill, until the server has it. */
export const activeRevision = ({ revisions: { revisions, latestCid } }: RootState): RevisionSession | undefined =>
  latestCid ? revisions[latestCid] : undefined;

/** The reports of finished drills, which wait to be sent. */
export const revisionToSynchronisze = createSelector([getRevisionSessions], (sessions) =>
  sessions.filter(({ endTimeStamp }) => endTimeStamp),
);

export const getRevisionAnswer = memo(
  (answers: Maybe<ById<DrillAnswer>>, question: Maybe<Question>): DrillAnswer | undefined => {
    const answer = question ? answers?.[question._id] : undefined;
    return answer && !answer.results ? { ...answer, results: [] } : answer;
  },
);

/** The chosen length of a drill. */
export const getDrillSeconds = ({ revision }: RootState) => revision.duration / DRILL_DURATION_FACTOR || 90;

export const getDrillStartTime = ({ revision }: RootState) => revision.startTime;

/** Also when its questions are not in the store, as after a reload until the lessons are back. */
export const hasDrillQuestions = ({ revision }: RootState) => revision.questionIds.length > 0;

/** Whether the running drill has a question left, and time for it. */
export function isDrillUnderWay(state: RootState, now: number) {
  const { startTime, questionIds, answers } = state.revision;
  const end = (startTime ?? 0) + getDrillSeconds(state) * 1000;
  const isOpen = (id: Id) => !answers[id];
  // A question whose lesson has gone is not asked; after a reload, though, the lessons are still on their way.
  const { questions } = currentRevisionQuizzes(state);
  return now < end && questionIds.some(isOpen) && (questions.length === 0 || questions.some(({ _id }) => isOpen(_id)));
}

export const getDrillQuestionIndex = ({ revision }: RootState) => revision.currentQuestionIndex;

function getRevisionSessions(state: RootState) {
  return toListMemo(state.revisions.revisions);
}
