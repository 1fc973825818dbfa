/*
 * Asks a question that accepts several choices. The selection is held by the caller: each press
 * sends up a whole new list, which comes back as a prop and marks the items.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Choice } from '#/models/quizz/question';
import { getQuestionChoices, hasPictureChoices } from '#/models/quizz/rules/choices';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { type ChoiceQuestionProps, ChoicesLayout } from './ChoicesLayout';
import { isAmong } from './items/itemProps';
import { MultipleChoiceItem } from './items/MultipleChoiceItem';
import { MultipleImageChoiceItem } from './items/pictureItems';

export function MultipleQuestion(props: ChoiceQuestionProps) {
  const { question, design, onChoiceSelected, selectedChoices = EMPTY_LIST } = props;
  // Matches by value, not by object. With A and B selected, pressing A sends [B] and pressing C
  // sends [A, B, C]: the list keeps the order of picking, not that of the screen.
  const toggle = useStableCallback((choice: Choice) =>
    onChoiceSelected(
      isAmong(choice, selectedChoices)
        ? selectedChoices.filter(({ value }) => value !== choice.value)
        : [...selectedChoices, choice],
    ),
  );
  const Item = hasPictureChoices(question) ? MultipleImageChoiceItem : MultipleChoiceItem;

  return (
    <ChoicesLayout {...props}>
      {getQuestionChoices(question, props.randomSeed).map((choice, index) => (
        <Item
          key={choice.value}
          choice={choice}
          position={index + 1}
          selectedChoices={selectedChoices}
          onSelectChoice={toggle}
          design={design}
        />
      ))}
    </ChoicesLayout>
  );
}
