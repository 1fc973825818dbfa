import { toTime } from '#/models/helpers/dates';
import { hasFieldsOf, joinFields } from '#/models/helpers/joins';
import { joinAnswers } from '#/models/quizz/joinAnswers';
import type { TipsActive, TipsActiveAnswer } from './tipsActive';

/**
 * The one viewing of two copies, or of two that the learner has begun on the same tip: the older one goes on, with all
 * that was done in either. It is `viewing` itself when `other` adds nothing.
 */
export function joinViewings(viewing: TipsActive, other: TipsActive): TipsActive {
  if (viewing.clientId === other.clientId) return joinCopies(viewing, other);
  const older = getAge(viewing) < getAge(other) ? viewing : other;
  const { answers, completion } = older === viewing ? other : viewing;
  return joinCopies(older, { ...older, answers, completion });
}

/** Whether `viewing` is the one that goes on, and has all that the learner has done in `other`. */
export function isWholeBeside(viewing: TipsActive, other: TipsActive) {
  const joined = joinViewings(viewing, other);
  return hasFieldsOf(viewing, joined, ['clientId', 'answers', 'completion']);
}

const joinCopies = joinFields<TipsActive>({ answers: joinAnswers<TipsActiveAnswer>(), stats: joinFields() });

const getAge = ({ creationCreationDate, clientId }: TipsActive) => `${toTime(creationCreationDate)} ${clientId}`;
