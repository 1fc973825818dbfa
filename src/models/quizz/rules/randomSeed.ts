import type { LessonActive } from '#/models/progress/lessonActive';
import type { Maybe } from '#/models/types';
import type { Question } from '../question';

/** The seed of a question's choice order. It holds for a whole attempt, and is never 0, which would not shuffle. */
export function getQuestionHashFromLessonActive({
  lessonActive,
  question,
}: {
  readonly lessonActive?: Maybe<LessonActive>;
  readonly question: Maybe<Question>;
}): number {
  let hash = 0;
  for (const character of `${lessonActive?.clientId ?? ''}${question?._id ?? ''}`) {
    hash = (hash * 31 + character.charCodeAt(0)) % LARGE_PRIME;
  }
  return hash + 1;
}

const LARGE_PRIME = 1_000_003;
