/*
 * Renders the question form and works it through its labels, as a screen reader's user would find
 * them. One test follows the error messages until the validate button is enabled; the other checks
 * what a true/false question hands over after one switch is turned.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createDefaultQuestionWithoutId, createTrueFalseChoice } from '#/models/authoring/questionFactories';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { QuestionForm } from './QuestionForm';

const validate = () => screen.getByRole('button', { name: 'Validate question' });
/**
 * Fires the switch's event with its new value, so the form gets `isOn` itself and not a press to
 * interpret.
 */
const turn = (label: string, isOn: boolean) => fireEvent(screen.getByLabelText(label), 'valueChange', isOn);

beforeEach(() => void initStore());

test('a question needs a title, every answer and a right one; long texts only warn', () => {
  renderWithStore(<QuestionForm question={createDefaultQuestionWithoutId()} hasRelatedLesson onValidate={jest.fn()} />);
  const write = (...labels: string[]) => {
    for (const label of labels) fireEvent.changeText(screen.getByLabelText(label), 'x'.repeat(61));
  };
  // One message for the title and one for each of the four answers.
  expect(screen.getAllByText('Required field')).toHaveLength(5);

  // Three of the five fields now have a text, which leaves two messages.
  write('Your question', 'Answer 1', 'Answer 4');
  expect(screen.getAllByText('Required field')).toHaveLength(2);
  write('Answer 2', 'Answer 3');
  expect(screen.getByText('A question must have at least one correct answer')).toBeOnTheScreen();
  expect(validate()).toBeDisabled();

  // A right answer was the last thing missing; the texts of 61 characters don't hold the button
  // back.
  turn('Answer 2 is correct', true);
  expect(validate()).toBeEnabled();
});

test.each([
  ['False', true, [false, true]],
  ['False', false, [true, false]],
  ['True', true, [true, false]],
])('turning "%s" to %s leaves exactly one right answer', (label, isOn, expected) => {
  const onValidate = jest.fn();
  const question = { type: 'truefalse', title: 'Sure?', choices: createTrueFalseChoice() } as const;
  renderWithStore(<QuestionForm question={question} hasRelatedLesson onValidate={onValidate} />);

  turn(label, isOn);
  fireEvent.press(validate());

  // Compares `good` alone, in order, and ignores the other fields of an answer.
  expect(onValidate.mock.lastCall[0].choices).toMatchObject(expected.map((good) => ({ good })));
});
