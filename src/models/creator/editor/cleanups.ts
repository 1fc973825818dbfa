import type { Choice, Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import { GAP_MARKER, getOrderedGapsTag } from '#/models/quizz/rules/gapFill';
import type { Maybe } from '#/models/types';
import { change } from './change';
import { createDefaultAxis, getQuizzFirstAxis } from './diagnostics';
import { ensureDiagInfos, ensureDiagnostic, ensureQuizzExists } from './guards';

// What makes a quiz or a question consistent before it is saved.

/** A diagnostic has at least one axis. */
export function cleanupDiagnosticQuizz(given: Maybe<Quizz>): Quizz {
  const quizz = ensureQuizzExists(given);
  if (getQuizzFirstAxis(quizz)) return quizz;
  return { ...quizz, diagnostic: { ...ensureDiagnostic(quizz.diagnostic), axes: [createDefaultAxis('Axe1')] } };
}

/** Points that name no axis count on the first. */
export function cleanupDiagnosticQuestion(question: Question | undefined, quizz: Maybe<Quizz>): Question | undefined {
  const axis = getQuizzFirstAxis(quizz);
  if (!axis || !question?.choices?.length) return question;
  const choices = question.choices.map((choice) => ({
    ...choice,
    diagnosticInfos: ensureDiagInfos(choice.diagnosticInfos).map((info) => ({
      ...info,
      _axisId: info._axisId || axis._id,
    })),
  }));
  return { ...question, choices };
}

/** Removes the markers that have no gap, and the gaps that have no marker. */
export function cleanupGapFillQuestion(question: Question): Question {
  const { text, gaps } = question.gapFill ?? {};
  if (!gaps?.length) return question;
  const tags = getOrderedGapsTag(question);
  const gapFill = change(question.gapFill, {
    text: text?.replace(GAP_MARKER, (marker, tag: string) => (tags.includes(tag) ? marker : '')),
    gaps: gaps
      .filter(({ tag }) => tags.includes(tag))
      .map((gap) => change(gap, { choices: gap.choices?.map(removeTempId) })),
  });
  return { ...question, gapFill };
}

/** The choice without the ids that only the device knows. */
export function removeTempId({ _pid, ...choice }: Choice & { readonly _pid?: unknown }): Choice {
  return choice._id?.includes('local-') ? change(choice, { _id: undefined }) : choice;
}
