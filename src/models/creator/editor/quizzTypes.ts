import { toList } from '#/models/helpers/collections';
import { ALLOWED_SURVEY_QUESTIONS } from '#/models/quizz/allowedQuestions';
import type { Question } from '#/models/quizz/question';
import { LIFE_QUIZZ_DEFAULT_LIFE, QUIZZ_TYPES, type Quizz, type QuizzType } from '#/models/quizz/quizz';
import { type Change, change } from './change';
import { ensureDiagnostic, ensureThemesExists } from './guards';

/** What must change for a quiz to be one of this type. A survey drops the questions that it cannot ask. */
export const toQuizzType =
  (type: QuizzType): Change<Quizz> =>
  ({ questions, diagnostic }) => {
    const isSurvey = type === QUIZZ_TYPES.SURVEY;
    const isDiagnostic = type === QUIZZ_TYPES.DIAGNOSTIC;
    const survey = isSurvey || isDiagnostic;
    return {
      type,
      lifeNumber: type === QUIZZ_TYPES.LIFE ? LIFE_QUIZZ_DEFAULT_LIFE : 1,
      questions: toList(questions)
        .filter((question) => !isSurvey || !question.type || ALLOWED_SURVEY_QUESTIONS.includes(question.type))
        .map((question) => ({ ...(isDiagnostic ? question : withoutDiagnosticInfos(question)), survey })),
      diagnostic: isDiagnostic
        ? { ...ensureDiagnostic(diagnostic), themes: ensureThemesExists(diagnostic?.themes) }
        : undefined,
      ...(survey && { isPositioningQuiz: false }),
    };
  };

const withoutDiagnosticInfos = (question: Question) =>
  change(question, { choices: question.choices?.map(({ diagnosticInfos: _infos, ...choice }) => choice) });
