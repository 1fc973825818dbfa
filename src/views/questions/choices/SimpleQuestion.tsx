/*
 * Asks a question that accepts one choice, and shows either the recorded answer or the current
 * selection as picked.
 */
import type { Choice } from '#/models/quizz/question';
import { getQuestionChoices, hasPictureChoices } from '#/models/quizz/rules/choices';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { type ChoiceQuestionProps, ChoicesLayout } from './ChoicesLayout';
import { SimpleImageChoiceItem } from './items/pictureItems';
import { SimpleChoiceItem } from './items/SimpleChoiceItem';

export function SimpleQuestion(props: ChoiceQuestionProps) {
  const { question, design, onChoiceSelected } = props;
  // Tips and drills don't say what was recorded: it is still their selection.
  const recorded = props.questionIsAnswered ? props.answeredChoices : undefined;
  // The selection stands in when nothing was recorded. A recorded but empty list does not fall
  // back to it: no item is then marked.
  const selectedChoice = (recorded ?? props.selectedChoices)?.[0];
  // Sends a list of one, which replaces the former choice and keeps the same callback shape as
  // questions with several answers.
  const select = useStableCallback((choice: Choice) => onChoiceSelected([choice]));
  const Item = hasPictureChoices(question) ? SimpleImageChoiceItem : SimpleChoiceItem;

  return (
    <ChoicesLayout {...props}>
      {getQuestionChoices(question, props.randomSeed).map((choice, index) => (
        <Item
          key={choice.value}
          choice={choice}
          position={index + 1}
          selectedChoice={selectedChoice}
          onSelectChoice={select}
          design={design}
        />
      ))}
    </ChoicesLayout>
  );
}
