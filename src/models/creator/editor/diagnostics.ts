import { createObjectId } from '#/models/ids';
import type { Choice, Question } from '#/models/quizz/question';
import type { DiagnosticAxis, DiagnosticTheme, Quizz } from '#/models/quizz/quizz';
import type { Id, Maybe } from '#/models/types';
import { change, changeAt, changeWhere } from './change';
import { removeFromList } from './lists';
import { createScale } from './questionTypes';

export const createDefaultTheme = (name: string): DiagnosticTheme => ({ name, _id: createObjectId() });

export const createDefaultAxis = (name: string): DiagnosticAxis => ({ name, _id: createObjectId() });

export const getQuizzFirstAxis = (quizz: Maybe<Quizz>) => quizz?.diagnostic?.axes?.[0];

/**
 * The question's choices, all linked to one theme or axis, or to none. A question without choices gets a scale, and a
 * choice without points is worth its position.
 */
export function linkChoices(question: Question, link: '_themeId' | '_axisId', id?: Id, names?: readonly string[]) {
  const choices = question.choices?.length ? question.choices : createScale(names);
  return choices.map(({ diagnosticInfos, ...choice }, position): Choice => {
    if (diagnosticInfos?.length) return { ...choice, diagnosticInfos: changeAt(diagnosticInfos, 0, { [link]: id }) };
    return { ...choice, diagnosticInfos: id ? [{ [link]: id, points: position + 1 }] : [] };
  });
}

/** The choices that were linked to the theme keep their points and their axis. */
export function withoutTheme(quizz: Quizz, themeIndex: number): Quizz {
  const themeId = quizz.diagnostic?.themes?.[themeIndex]?._id;
  const unlink = (question: Question) =>
    change(question, {
      choices: changeWhere(
        question.choices,
        ({ diagnosticInfos }) => themeId && diagnosticInfos?.[0]?._themeId === themeId,
        ({ diagnosticInfos }) => ({ diagnosticInfos: changeAt(diagnosticInfos, 0, { _themeId: undefined }) }),
      ),
    });
  return change(quizz, {
    questions: quizz.questions?.map(unlink),
    diagnostic: change(quizz.diagnostic, ({ themes }) => ({ themes: removeFromList(themes, themeIndex) })),
  });
}
