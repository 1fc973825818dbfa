import { useState } from 'react';
import { isTimeoutAnswer } from '#/models/quizz/rules/answerChecks';
import type { TypedAnswerProps } from './TypedAnswerLayout';

type Format = {
  /** What the field keeps of what is typed. */
  readonly clean: (typed: string) => string;
  /** Undefined for a text that is no answer: the last report then stands. */
  readonly toValue: (text: string) => number | string | undefined;
  readonly toText: (value: number | string | undefined) => string;
};

/** The props of a field whose text is the answer. */
export function useTypedAnswer(props: TypedAnswerProps, { clean, toValue, toText }: Format) {
  const { answer, isEvaluation, onChoiceSelected } = props;
  const recorded = isTimeoutAnswer(answer) ? '' : toText(answer?.results?.[0]?.value);
  const [text, setText] = useState(recorded);
  const readonly = props.questionIsAnswered && !isEvaluation;

  const report = (shown: string) => {
    if (shown.trim() === '') return onChoiceSelected([]);
    const value = toValue(shown);
    if (value !== undefined) onChoiceSelected([{ value }]);
  };

  return {
    value: text,
    readonly,
    onChange(typed: string | null) {
      const shown = clean(typed ?? '');
      setText(shown);
      // On a phone, pressing Confirm doesn't leave the field. In an evaluation, though, each report is recorded.
      if (!isEvaluation) report(shown);
    },
    onBlur() {
      if (readonly) return;
      report(text);
      // An evaluation's answer can be replaced, not withdrawn: the field shows what still counts.
      if (isEvaluation && text.trim() === '') setText(recorded);
    },
  };
}
