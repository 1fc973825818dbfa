import { useEffect, useEffectEvent } from 'react';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { buildAnswersResultsArray, buildTimeoutResults, type SelectedChoice } from '#/models/quizz/rules/answerResults';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import type { ChoiceOptions } from '#/views/questions/questionProps';

type Selection = readonly SelectedChoice[];

type Options = {
  readonly question: Question;
  readonly isAnswered: boolean;
  readonly isEvaluation?: boolean;
  readonly isLive?: boolean;
  /** For a question on a page of two layouts: see `useKeptState`. */
  readonly keptAs?: string;
  readonly onValidate?: (question: Question, results: readonly AnswerResult[]) => void;
};

/** A press in these views is the answer. */
export const SELF_VALIDATING: readonly Question['type'][] = ['image-map', 'swipecards', 'truefalse'];

/** What the learner has picked in a question, and every way in which that becomes an answer. */
export function useSelection({ question, isAnswered, isEvaluation, isLive, keptAs, onValidate }: Options) {
  const [selection, setSelection] = useKeptState<Selection>(keptAs, EMPTY_LIST);
  const isOpen = !isAnswered || Boolean(isEvaluation);

  const resultsOf = (selectedChoices: Selection) => buildAnswersResultsArray({ selectedChoices, question });
  const send = (results: readonly AnswerResult[]) => {
    if (isOpen && results.length > 0) onValidate?.(question, results);
  };
  const validate = () => send(resultsOf(selection));

  // It never changes, so that one answer doesn't draw again all the other questions of an evaluation.
  const select = useStableCallback((choices: Selection, options?: ChoiceOptions) => {
    if (options?.needImmediateValidation) return send(resultsOf(selection.length > 0 ? selection : choices));
    if (!isOpen) return;
    setSelection(choices);
    // An evaluation keeps every change, also one that leaves nothing selected.
    if (isEvaluation) onValidate?.(question, resultsOf(choices));
    else if (options?.withValidation) send(resultsOf(choices));
  });

  const timeOut = () => {
    if (!isAnswered) send(selection.length > 0 ? resultsOf(selection) : buildTimeoutResults(question));
  };

  // The presenter of a live session may close the question at any moment.
  const leave = useEffectEvent(() => {
    if (isLive) validate();
  });
  useEffect(() => () => leave(), []);

  return { selection, select, validate, timeOut };
}
