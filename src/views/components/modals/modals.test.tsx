/*
 * Tests the modals through their buttons, as a user would press them. The choosers are checked for
 * the search limit and for calling back once, after closing; the backdrop for ignoring an early
 * press; the SCORM dialog for its texts and the order of its callbacks. Timers are faked, so a
 * test moves an animation on by advancing the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { PortalProps } from '#/models/portals/portalProps';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { Backdrop } from './Backdrop';
import { ChapterScormCloseModal } from './ChapterScormCloseModal';
import { ElementChooserModal } from './ElementChooserModal';

// Each test starts with a newly initialised store and a clock that stands still until it is
// advanced.
beforeEach(() => {
  jest.useFakeTimers();
  initStore();
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const entries = (length: number) =>
  Array.from({ length }, (_, index) => ({ key: `${index}`, label: `Store ${index}` }));

// The two lengths lie on either side of the limit in `ChooserFrame`.
test.each([
  [15, false],
  [16, true],
])('a chooser of %i entries has a search box: %s', (length, hasSearch) => {
  renderWithStore(<ElementChooserModal data={entries(length)} onChoose={jest.fn()} onClose={jest.fn()} />);
  expect(screen.queryByPlaceholderText('Search') !== null).toBe(hasSearch);
});

// The first press locks `close`, so the second row and the backdrop have no effect although they
// are still on the screen.
test('a chooser calls back after it has closed, and for the first press only', () => {
  const callbacks = { onChoose: jest.fn(), onClose: jest.fn() };
  renderWithStore(<ElementChooserModal data={entries(3)} {...callbacks} />);
  press('Store 1');
  press('Store 2');
  press('Dismiss');
  expect(callbacks.onChoose).not.toHaveBeenCalled();

  // 400 ms outlast the longer part of the card's motion, its fade of 275 ms.
  act(() => jest.advanceTimersByTime(400));
  expect(callbacks.onChoose.mock.calls).toEqual([[{ key: '1', label: 'Store 1' }]]);
  expect(callbacks.onClose).not.toHaveBeenCalled();
});

// The same press is made twice: right after mounting, when it must be ignored, and 500 ms later,
// when it must count.
test('the second half of the press that opened a modal does not close it', () => {
  const onPress = jest.fn();
  renderWithStore(<Backdrop onPress={onPress} />);
  const touch = () => fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }), { nativeEvent: {} });
  touch();
  expect(onPress).not.toHaveBeenCalled();

  jest.advanceTimersByTime(500);
  touch();
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Each row gives the flags, the title, the button and the callbacks in their order. In the first,
// the chapter is unfinished, so `onlyOneNotion` does not end the lesson. In the fourth, the lesson
// is already achieved: an action goes to the store in place of `triggerLessonFinish`, which leaves
// only 'close'.
test.each<[PortalProps['scorm-close-modal'], string, string, string[]]>([
  [{ onlyOneNotion: true }, 'Leave module', 'Quit', ['next', 'close']],
  [{ scormCompleted: true, scormSuccess: true }, 'Module validated', 'Continue', ['next', 'close']],
  [{ scormCompleted: true, onlyOneNotion: true }, 'Module not validated', 'Continue', ['finish', 'close']],
  [
    { scormCompleted: true, onlyOneNotion: true, isLessonAchieved: true },
    'Module not validated',
    'Continue',
    ['close'],
  ],
  [{ scormTerminated: true, scormSuccessUnknown: true }, 'Module not validated', 'Continue', ['finish', 'close']],
])('leaving a SCORM chapter with %j', (flags, title, action, expected) => {
  // One list for all callbacks, so that their order is tested and not just their number.
  const calls: string[] = [];
  const call = (name: string) => () => calls.push(name);
  renderWithStore(
    <ChapterScormCloseModal
      {...flags}
      onNext={call('next')}
      onClose={call('close')}
      triggerLessonFinish={call('finish')}
    />,
  );
  expect(screen.getByText(title)).toBeOnTheScreen();
  press(action);
  // The clock has not been advanced: `leave` calls back within the press itself.
  expect(calls).toEqual(expected);
});
