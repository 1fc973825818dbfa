import { screen, within } from '@testing-library/react-native';
import Crown from 'lucide-react-native/icons/crown';
import { initStore } from '#/store/initStore';
import { dangerousRed500, kelvoraYellow500, validationGreen500 } from '#/views/components/theme/palette';
import { renderWithStore } from '#test/renderWithStore';
import { FreeNumberClosestAnswers } from './FreeNumberClosestAnswers';

beforeEach(() => jest.useFakeTimers());

test.each([
  [12.7, '12.7', kelvoraYellow500, 1],
  [12, '12', validationGreen500, 1],
  [20, '20', dangerousRed500, 0],
  [-1, '-', dangerousRed500, 0],
  [undefined, '-', dangerousRed500, 0],
])('with 12.7 expected, the closest answer %s', (value, text, backgroundColor, crowns) => {
  initStore();
  renderWithStore(
    <FreeNumberClosestAnswers
      question={{ _id: 'question', freeNumber: { value: 12.7, validationRange: 1 } }}
      questionRankings={[{ userId: 'ada', results: value === undefined ? [] : [{ type: 'number', value }] }]}
    />,
  );
  const chip = screen.getByTestId('answer-chip');
  expect(chip).toHaveTextContent(text);
  expect(chip).toHaveStyle({ backgroundColor });
  expect(within(chip).UNSAFE_queryAllByType(Crown)).toHaveLength(crowns);
});
