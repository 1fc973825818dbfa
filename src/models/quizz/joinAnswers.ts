import { type Join, joinByRank, joinFields, joinLists, lesser } from '#/models/helpers/joins';
import type { Answer } from './answer';
import { isTimeoutAnswer } from './rules/answerChecks';

type AnswerEntry = Omit<Answer, 'results'> & Partial<Pick<Answer, 'results'>>;

/** A question that was only shown gives way to its answer, and an answer to a later one. */
export const joinAnswers = <Entry extends AnswerEntry>(): Join<readonly Entry[]> =>
  joinLists<Entry>(
    ({ _questionId }) => _questionId,
    joinByRank(
      // Time that has run out in a forgotten tab takes no answer back.
      ({ results = [], ...answer }) => (isTimeoutAnswer({ results, ...answer }) ? -1 : answer.endTimeStamp),
      (a, b) => joinOfOneTime(a, b) as Entry,
    ),
    ({ startTimeStamp, endTimeStamp }) => startTimeStamp ?? endTimeStamp,
  );

const joinOfOneTime = joinFields<AnswerEntry>({ startTimeStamp: lesser });
