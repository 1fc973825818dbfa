/*
 * Tests the content and quiz steps of an information tip against a real store, with the clock, the
 * disk and the picture library replaced. Each test opens a step on a new local tip, acts through
 * labels and buttons as a user would, and then reads the stored tip. Much of it concerns timing,
 * as typed text reaches the store only after a pause or on leaving. The clock is therefore faked
 * before a step is rendered, and moved by hand.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { tipHasAllRequiredQuizzData } from '#/models/tips/editing/publication';
import type { Tip } from '#/models/tips/tip';
import { getTipQuestion, getTipTitle } from '#/models/tips/tipContent';
import { createNewTip } from '#/models/tips/tipFactories';
import { createLocalTip, deleteMultipleLocalTips } from '#/services/tips/editing/localActions';
import { FETCH_CATEGORIES } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { disk } from '#test/platform/fileSystem';
import { devicePictures } from '#test/platform/imagePicker';
import { renderScreen } from '#test/renderScreen';
import { TipsInformationQuizzStep } from '../quiz/TipsInformationQuizzStep';
import { TipsEditionRouteContext } from '../TipsEditionRouteContext';
import { TipsInformationContentStep } from './TipsInformationContentStep';

/**
 * The id equals the name, so the expected lists of ids can be read as the names that were pressed.
 */
const CATEGORIES = ['Advice', 'Bulbs', 'Colours'].map((name) => ({ _id: name, name }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/**
 * Fills the store before rendering, since the step draws nothing without its tip. `fields`
 * override those of a new information tip.
 */
function open(Step: () => ReactNode, fields?: Partial<Tip>) {
  const store = initStore();
  store.dispatch({ type: resolve(FETCH_CATEGORIES), payload: { results: CATEGORIES } });
  const tip = { ...createNewTip({ tipsType: 'information' }), ...fields };
  store.dispatch(createLocalTip(tip));
  const { unmount } = renderScreen('Step', () => (
    <TipsEditionRouteContext value={{ tipsCid: tip.cid }}>
      <Step />
    </TipsEditionRouteContext>
  ));
  // `tip` is the tip as it was created, while `stored` looks it up anew at each call and gives
  // undefined once it is deleted.
  return { store, tip, unmount, stored: () => getCurrentEditedTip(store.getState(), tip.cid) };
}

/**
 * Changes the text without a blur, so the write stays pending until the clock is moved or
 * something else forces it.
 */
const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Timers that fire here may change state, so the clock is moved within `act` for React to finish
 * its updates before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('a title is written once, a second after its last letter', () => {
  const { store, stored } = open(TipsInformationContentStep);
  expect(screen.getAllByText('Required field')).toHaveLength(2);
  const titles: string[] = [];
  // Notes the title after every dispatch, so that a second write would show up even if it stored
  // the same title.
  store.subscribe(() => titles.push(getTipTitle(stored())));

  // The second change comes 500 ms after the first and starts the second anew. At 999 ms after it
  // nothing is written yet, though 1499 ms have passed since the first; one more millisecond
  // writes 'Lig', and 'Li' never appears.
  write('Title', 'Li');
  wait(500);
  write('Title', 'Lig');
  wait(999);
  expect(titles).toEqual([]);
  wait(1);
  expect(titles).toEqual(['Lig']);

  // Going back to the stored title cancels the write of 'Ligh', so the list does not grow even
  // after five seconds. Of the two required fields only the content is still empty.
  write('Title', 'Ligh');
  write('Title', 'Lig');
  wait(5000);
  expect(titles).toEqual(['Lig']);
  expect(screen.getAllByText('Required field')).toHaveLength(1);
});

// Each case forces the pending write in another way, and the clock is not moved, so the delay
// itself cannot be what stores the text. For the app, the listener registered last is taken from
// the mock and called with 'background'.
test.each<[string, (unmount: () => void) => void]>([
  ['its field', () => fireEvent(screen.getByLabelText('Content'), 'blur')],
  ['its screen', (unmount) => unmount()],
  ['the app', () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('background')],
])('leaving %s writes what was typed last', (_, leave) => {
  const { unmount, stored } = open(TipsInformationContentStep);
  write('Content', 'Warm');
  act(() => leave(unmount));
  expect(stored()?.notion?.content).toBe('Warm');
});

// The chip is removed while the title is still pending. The late write must change the title only:
// writing back the tip as it was when the typing began would bring 'Bulbs' back.
test('a text that comes late neither revives a deleted tip nor undoes another change', () => {
  const { store, tip, stored } = open(TipsInformationContentStep, { _categoryIds: ['Bulbs'] });
  write('Title', 'Light');
  press('Remove: Bulbs');
  wait(1000);
  expect(stored()).toMatchObject({ notion: { name: 'Light' }, _categoryIds: [] });

  // Here the tip is deleted before the delay ends, and the write that comes due must not create it
  // again.
  write('Title', 'Lights');
  act(() => void store.dispatch(deleteMultipleLocalTips([tip.cid])));
  wait(1000);
  expect(stored()).toBeUndefined();
});

test('categories are kept in the order of their choice, with those that are unknown here', () => {
  const { stored } = open(TipsInformationContentStep, { _categoryIds: ['elsewhere'] });
  press('Add categories');
  const dialog = within(screen.getByLabelText('Choose one or more categories'));
  // 'Bulbs' is pressed twice and so drops out again. 'Colours' and 'Advice' remain in the order of
  // the presses, behind 'elsewhere', which has no row in the dialog but is kept.
  for (const name of ['Colours', 'Bulbs', 'Advice', 'Bulbs']) fireEvent.press(dialog.getByText(name));
  press('Validate');
  wait(1000);
  expect(stored()?._categoryIds).toEqual(['elsewhere', 'Colours', 'Advice']);

  // Removing one chip must leave the unknown id in place as well. This change is stored without a
  // wait.
  press('Remove: Colours');
  expect(stored()?._categoryIds).toEqual(['elsewhere', 'Advice']);
});

// Follows a picked picture from the cache to the documents folder and into the uploads. The
// asynchronous form of the timer call is needed, as promises have to settle between the timers.
test('a cover is taken out of the folder that the system may empty, and queued for its upload', async () => {
  const { store, stored } = open(TipsInformationContentStep);
  disk.add('/cache/lamp.jpg');
  devicePictures.library = { path: 'file:///cache/lamp.jpg' };
  press('Add image');
  press('Import from the gallery');
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(stored()?.notion?.icons).toEqual([{ type: 'original', localUrl: 'file:///documents/lamp.jpg' }]);
  // One file is left on the disk, so the picture was moved and not copied. Its new address is also
  // the key of its upload.
  expect([...disk]).toEqual(['/documents/lamp.jpg']);
  expect(Object.keys(store.getState().memberTips.uploads)).toEqual(['file:///documents/lamp.jpg']);

  // Removal must clear both the icons and the queued upload, or a picture no longer in use would
  // still be sent.
  press('Remove');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([stored()?.notion?.icons, store.getState().memberTips.uploads]).toEqual([null, {}]);
  expect(screen.getByRole('button', { name: 'Add image' })).toBeOnTheScreen();
});

test('a quiz takes its type from its right answers, and keeps its title through a change of type', () => {
  const { stored } = open(TipsInformationQuizzStep);
  const turn = (label: string, isOn: boolean) => fireEvent(screen.getByLabelText(label), 'valueChange', isOn);
  const question = () => getTipQuestion(stored());
  // A tip without a question counts as complete: a quiz is optional, and only a begun one has
  // required data.
  expect(tipHasAllRequiredQuizzData(stored())).toBe(true);

  press('Multiple/single choice');
  expect([question()?.choices, screen.getAllByText('Required field').length]).toEqual([undefined, 1]);
  write('Your question', 'Which?');
  for (const number of [1, 2, 3, 4]) write(`Answer ${number}`, `Lamp ${number}`);
  // All the texts are filled in, yet the quiz stays incomplete until one answer is marked as
  // right.
  expect(screen.getByText('A question must have at least one correct answer')).toBeOnTheScreen();
  expect(tipHasAllRequiredQuizzData(stored())).toBe(false);

  turn('Answer 1 is correct', true);
  turn('Answer 2 is correct', true);
  expect([question()?.type, tipHasAllRequiredQuizzData(stored())]).toEqual(['multiple', true]);
  // Kept to compare by identity: pressing the type that is already chosen must leave the very same
  // object, not an equal copy. With two right answers the type is 'multiple', and with one of them
  // turned off it becomes 'simple'.
  const complete = question();
  press('Multiple/single choice');
  expect(question()).toBe(complete);
  turn('Answer 1 is correct', false);
  expect(question()?.type).toBe('simple');

  // The change of type keeps the id and the title and drops the choices. Choosing no quiz then
  // removes the whole question.
  press('True/False');
  expect(question()).toEqual({ _id: complete?._id, survey: false, title: 'Which?', type: 'truefalse' });
  press('No quiz');
  expect(question()).toBeUndefined();
});
