import { upsert } from '#/models/helpers/collections';
import type { Answer } from '#/models/quizz/answer';
import type { LessonActive } from './lessonActive';

/** What tells an attempt from every other. Imported results have no client id. */
export const getAttemptKey = (record: LessonActive): string => record.clientId ?? record._id ?? record._lessonId;

/** True for two copies of one attempt, whichever of them is newer. */
export const isSameAttempt = (a: LessonActive, b: LessonActive) => getAttemptKey(a) === getAttemptKey(b);

/** `record`, with the final answers and the finish that only `other`, a copy of the same attempt, has. */
export function withWorkOf(record: LessonActive, other: LessonActive): LessonActive {
  let joined = !record._id && other._id ? { ...record, _id: other._id } : record;
  for (const field of ['entryQuizzAnswers', 'answers'] as const) {
    for (const answer of other[field] ?? []) {
      const isSameQuestion = ({ _questionId }: Answer) => _questionId === answer._questionId;
      if (!answer.endTimeStamp || joined[field]?.find(isSameQuestion)?.endTimeStamp) continue;
      joined = { ...joined, [field]: upsert(joined[field], answer, isSameQuestion) };
    }
  }
  const lacksFinish = other.achieved === 100 && record.achieved !== 100;
  return lacksFinish ? { ...joined, achieved: 100, stats: other.stats } : joined;
}
