/*
 * Builds the editor actions for a quiz's diagnostic: its themes, and the theme or axis that a
 * question's choices count towards. Each action only describes a partial change, while `onQuizz`
 * or `onQuestion` puts the address in front and hands the changed lesson to `updateLocalLesson`.
 * Edits of the theme list pass through `inThemes`.
 */
import { type Change, change, changeAt, replaceAt } from '#/models/creator/editor/change';
import { createDefaultTheme, linkChoices, withoutTheme } from '#/models/creator/editor/diagnostics';
import { ensureThemesExists } from '#/models/creator/editor/guards';
import { append } from '#/models/creator/editor/lists';
import type { DiagnosticAxis, DiagnosticTheme, Quizz } from '#/models/quizz/quizz';
import type { Maybe } from '#/models/types';
import { onQuestion, onQuizz } from './edits';

type Themes = readonly DiagnosticTheme[];

// Themes

export const addThemeToQuizzDiagnostic = onQuizz((name: string) =>
  inThemes((themes) => append(themes, createDefaultTheme(name))),
);

/** In the place of those that it has. */
export const addDefaultThemesToQuizzDiagnostic = onQuizz((length: number) =>
  inThemes(() => Array.from({ length }, () => createDefaultTheme(''))),
);

/**
 * With no theme at the index, a default one takes the name, so naming theme 0 of a missing quiz
 * creates it.
 */
export const editThemeQuizzDiagnostic = onQuizz((index: number, name: string) =>
  inThemes((themes) => replaceAt(themes, index, (theme) => (theme ? { ...theme, name } : createDefaultTheme(name)))),
);

export const updateThemeDescription = onQuizz((index: number, description: string) =>
  inThemes((themes) => changeAt(themes, index, { description })),
);

/**
 * Works on the whole quiz, because the choices linked to the theme lose their `_themeId` too,
 * while their points stay.
 */
export const removeThemeQuizzDiagnostic = onQuizz((index: number) => (quizz) => withoutTheme(quizz, index));

// What a question's choices count towards. `names` are the steps of the scale that a question without choices gets.

export const updateThemesForQuestion = onQuestion(
  (theme: Maybe<DiagnosticTheme>, names?: readonly string[]) => (question) => ({
    choices: linkChoices(question, '_themeId', theme?._id, names),
  }),
);

/** Gives the lesson, and stores nothing. */
export const getUpdatedLessonWithThemesForQuestion = (...args: Parameters<typeof updateThemesForQuestion>) =>
  updateThemesForQuestion(...args)().data;

export const updateAxesForQuestion = onQuestion(
  (axis: Maybe<DiagnosticAxis>, names?: readonly string[]) => (question) => ({
    choices: linkChoices(question, '_axisId', axis?._id, names),
  }),
);

/**
 * The inner `changeAt` sets the points of one info, and the outer one puts the new infos into
 * their choice.
 */
export const updateDiagnosticPointsForChoice = onQuestion(
  (choiceIndex: number, infoIndex: number, points: number) =>
    ({ choices }) => ({
      choices: changeAt(choices, choiceIndex, ({ diagnosticInfos }) => ({
        diagnosticInfos: changeAt(diagnosticInfos, infoIndex, { points }),
      })),
    }),
);

/**
 * `edit` gets a list even where the quiz has no diagnostic yet, and other diagnostic fields stay.
 */
function inThemes(edit: (themes: Themes) => Themes): Change<Quizz> {
  return ({ diagnostic }) => ({
    diagnostic: change(diagnostic, { themes: edit(ensureThemesExists(diagnostic?.themes)) }),
  });
}
