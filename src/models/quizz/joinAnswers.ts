import { type Join, joinByRank, joinFields, joinLists, lesser } from '#/models/helpers/joins';
import type { Answer } from './answer';

type AnswerEntry = Pick<Answer, '_questionId' | 'startTimeStamp' | 'endTimeStamp'>;

/** A question that was only shown gives way to its answer, and an answer to a later one. */
export const joinAnswers = <Entry extends AnswerEntry>(): Join<readonly Entry[]> =>
  joinLists<Entry>(
    ({ _questionId }) => _questionId,
    joinByRank(
      ({ endTimeStamp }) => endTimeStamp,
      (a, b) => joinOfOneTime(a, b) as Entry,
    ),
    ({ startTimeStamp, endTimeStamp }) => startTimeStamp ?? endTimeStamp,
  );

const joinOfOneTime = joinFields<AnswerEntry>({ startTimeStamp: lesser });
