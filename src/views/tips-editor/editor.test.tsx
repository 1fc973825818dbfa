/*
 * Walks through the editor's steps for several kinds of tip and checks which buttons are enabled.
 * Each row gives a type, a description for the test's name, the content of the tip, and the two
 * expected answers. The tip is put in the store before the screen is rendered, because the screen
 * gets only its `cid`.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { TipNotion } from '#/models/tips/tip';
import { createNewTip } from '#/models/tips/tipFactories';
import type { TipsType } from '#/models/tips/tipsEnums';
import { createLocalTip } from '#/services/tips/editing/localActions';
import { initStore } from '#/store/initStore';
import { renderScreen } from '#test/renderScreen';
import { TipsEditionStackNavigator } from './TipsEditionStackNavigator';

const WRITTEN = { name: 'Title', content: 'Content' };
const EMPTY_QUESTION = { quizz: { questions: [{ _id: 'q', type: 'simple', choices: [] }] } } as const;

// What the first step lets through, and whether the last one then publishes.
test.each<[TipsType, string, TipNotion, boolean, boolean]>([
  ['information', 'without a content', { name: 'Title' }, false, false],
  ['information', 'without a quiz', WRITTEN, true, true],
  ['information', 'whose quiz is empty', { ...WRITTEN, ...EMPTY_QUESTION }, true, false],
  ['question', 'without a description', { name: 'Why?' }, true, false],
  ['question', 'that is described', WRITTEN, true, true],
])('%s %s', (tipsType, _, notion, goesOn, canBePublished) => {
  const tip = createNewTip({ tipsType, notion });
  initStore().dispatch(createLocalTip(tip));
  // As a link does that names no step
  renderScreen('TipsEdit', TipsEditionStackNavigator, { tipsCid: tip.cid });

  const next = screen.getByRole('button', { name: 'Next' });
  // An enabled button may carry no accessibility state at all, which counts as not disabled.
  expect(next.props.accessibilityState?.disabled ?? false).toBe(!goesOn);
  fireEvent.press(next);
  // The press on a disabled button must have no effect, so the button of the last step must be
  // absent and there is nothing more to check.
  if (!goesOn) return expect(screen.queryByRole('button', { name: "I'm done!" })).toBeNull();
  const publish = screen.getByRole('button', { name: "I'm done!" });
  expect(publish.props.accessibilityState?.disabled ?? false).toBe(!canBePublished);
});
