import { screen } from '@testing-library/react-native';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { configOf } from '#test/stateAfter';
import { MoodsIcons } from './MoodsIcons';

function organise(enableSeeReactions: boolean) {
  const socialLearningConfig = { ugcConfig: { interactionsConfig: { enableSeeReactions } } };
  initStore().dispatch({ type: INIT_DESIGN, design: configOf('own', { socialLearningConfig }) });
}

test.each([
  ['No reaction', 0, false, false],
  ['1 reaction', 1, true, false],
  ['1.5k reactions', 1500, false, false],
  ['No one has reacted at the moment', 0, false, true],
  ['1 user has reacted', 1, false, true],
  ['2 users have reacted', 2, false, true],
  ['You have reacted', 1, true, true],
  ['You and 1 user have reacted', 2, true, true],
  ['You and 2 users have reacted', 3, true, true],
])('the summary reads "%s"', (name, likes, hasLiked, isLarge) => {
  organise(true);
  renderWithStore(<MoodsIcons likes={likes} userMetrics={{ like: Number(hasLiked) }} isLarge={isLarge} />);
  expect(screen.getByRole('button', { name, disabled: likes === 0 })).toBeOnTheScreen();
});

test('who has reacted stays hidden where the organisation says so', () => {
  organise(false);
  renderWithStore(<MoodsIcons likes={1} usefulls={4} />);
  expect(screen.getByRole('button', { name: '5 reactions' })).toBeDisabled();
});
