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
  const { answer, onChoiceSelected } = props;
  const [text, setText] = useState(() => (isTimeoutAnswer(answer) ? '' : toText(answer?.results?.[0]?.value)));

  return {
    value: text,
    readonly: props.questionIsAnswered && !props.isEvaluation,
    /** Reports at every key: the screen may go, or its answer be confirmed, without the field being left. */
    onChange(typed: string | null) {
      const shown = clean(typed ?? '');
      setText(shown);
      if (shown.trim() === '') return onChoiceSelected([]);
      const value = toValue(shown);
      if (value !== undefined) onChoiceSelected([{ value }]);
    },
  };
}
