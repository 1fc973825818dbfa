import type { Design } from '#/models/design/design';
import type { Choice } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';

export type ItemProps = {
  choice: Choice;
  /** Counted from 1. Screen readers call a picture by it when the author gave it no name. */
  position: number;
  onSelectChoice: (choice: Choice) => void;
  design: Design;
};

export type SimpleItemProps = ItemProps & { selectedChoice?: SelectedChoice };

export type MultipleItemProps = ItemProps & { selectedChoices: readonly SelectedChoice[] };

export const isAmong = (choice: Choice, selection: readonly SelectedChoice[]) =>
  selection.some(({ value }) => value === choice.value);
