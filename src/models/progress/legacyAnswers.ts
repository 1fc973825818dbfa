import { type Answer, QUIZZ_ANSWER_TYPES } from '#/models/quizz/answer';
import type { LessonActive } from './lessonActive';

/** Gives `results` to the answers that earlier versions of the app stored as `values`. */
export function buildAnswers<Entry extends Answer>(answers: readonly Entry[] | undefined): Entry[] | undefined {
  return answers?.map((answer) => {
    if (answer.results?.length) return answer;
    const results = answer.values?.map((value) => ({ type: QUIZZ_ANSWER_TYPES.CHOICE_REF, value })) ?? [];
    return { ...answer, results };
  });
}

export function upgradeAnswerLists(record: LessonActive): LessonActive {
  const upgraded = { ...record };
  for (const list of ['answers', 'entryQuizzAnswers', 'archivedAnswers', 'archivedEntryQuizzAnswers'] as const) {
    if (record[list]?.length) upgraded[list] = buildAnswers(record[list]);
  }
  return upgraded;
}
