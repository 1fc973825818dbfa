/*
 * Renders the bottom bar with several sets of props and checks which texts it shows, when it draws
 * nothing and whether a press reaches the callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { QuizzBottomBar } from './QuizzBottomBar';

// The first row gives no question count and the third gives 1, so neither shows a counter. The
// last has 0 lives, which must read in the singular.
it.each([
  [{}, 'Confirm'],
  [{ nbrOfQuestions: 10, currentQuestionIndex: 2, hideValidationBtn: true }, '3 / 10 questions'],
  [{ nbrOfQuestions: 1, isQuizzWithLives: true, nbrOfLivesLeft: 2 }, '2 Lives left Confirm'],
  [{ isQuizzWithLives: true, nbrOfLivesLeft: 0, hideValidationBtn: true }, '0 Life left'],
])('with %j reads "%s"', (props, text) => {
  render(<QuizzBottomBar design={DEFAULT_DESIGN} {...props} />);
  // Joins the pieces of text in render order: counter, lives, then button.
  expect(
    screen
      .getAllByText(/./)
      .flatMap(({ children }) => children)
      .join(' '),
  ).toBe(text);
});

it('is not drawn with nothing to show', () => {
  render(<QuizzBottomBar design={DEFAULT_DESIGN} nbrOfQuestions={1} hideValidationBtn />);
  expect(screen.toJSON()).toBeNull();
});

it.each([
  [false, 1],
  [true, 0],
])('when disabled is %s, confirms %i time', (disabled, times) => {
  const onValidateAnswer = jest.fn();
  render(<QuizzBottomBar design={DEFAULT_DESIGN} disabled={disabled} onValidateAnswer={onValidateAnswer} />);
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onValidateAnswer).toHaveBeenCalledTimes(times);
});
