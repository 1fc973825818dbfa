/*
 * Shows the question's title above a slider given by the caller, and holds the selected index
 * between them. Each step that the slider reports goes up as a list of one choice and comes back
 * down as `selectedIndex`.
 */
import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { Text } from '#/views/components/text/Text';
import type { AnswerViewProps } from '../questionProps';
import type { SliderProps } from './ScaleSlider';

/** A question whose choices are the steps of a slider. Nothing is selected until the slider has been touched. */
export function ScaleQuestion({ Slider, ...props }: AnswerViewProps & { Slider: ComponentType<SliderProps> }) {
  const { question, design } = props;
  const choices = question.choices ?? EMPTY_LIST;
  // A recorded `value` counts from 1 and the index from 0, so 4 gives 3. Without an answer, 0 - 1
  // is raised to 0. This is initial state: a later change of `answeredChoices` doesn't move the
  // knob.
  const [selectedIndex, setSelectedIndex] = useState(() => Math.max((props.answeredChoices?.[0]?.value ?? 0) - 1, 0));

  const select = (index: number) => {
    // A slice, so that an index past the end reports an empty list and not a list that holds
    // undefined.
    props.onChoiceSelected(choices.slice(index, index + 1));
    setSelectedIndex(index);
  };

  return (
    <ScrollView
      bounces={false}
      style={{ backgroundColor: design.mainColorText }}
      contentContainerStyle={styles.content}
    >
      <Text style={[styles.title, { color: design.mainColor }]}>{question.title}</Text>
      <Slider
        question={question}
        choices={choices}
        selectedIndex={selectedIndex}
        questionIsAnswered={props.questionIsAnswered}
        design={design}
        onSelect={select}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  title: { maxWidth: 340, margin: 20, fontSize: 18, lineHeight: 21, fontWeight: 'bold', textAlign: 'center' },
});
