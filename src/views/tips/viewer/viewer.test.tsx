/*
 * Renders the tip viewer over a real store with a faked clock, and judges it by the page position
 * on screen and by whether the store holds the viewing as complete. `open` puts a screen width and
 * a tip in the store, replays earlier viewing actions, then renders. The tests press buttons, end
 * the video or let time pass, and read the store again through the functions that `open` returns.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Tip } from '#/models/tips/tip';
import { getActiveTips, isTipComplete } from '#/models/tips/viewings/viewingSelectors';
import { answerTipsQuestion, displayTipsQuestion, finishTips } from '#/services/tips/viewings/actions';
import { FETCH_TIPS } from '#/store/ActionTypes';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { choiceQuestion, right } from '#test/fixtures/progress';
import { press, wait } from '#test/openLesson';
import { videoViews } from '#test/platform/videoView';
import { renderScreen } from '#test/renderScreen';
import { ViewTipPage } from '../ViewTipPage';

const choices = [
  { value: 0, name: 'Bad' },
  { value: 1, name: 'Good', good: true },
];
const question = choiceQuestion('q', { title: 'Which?', choices });
const article: Tip = { _id: 'id', cid: 'cid', tipsType: 'information', notion: { name: 'Title', content: 'Text' } };
const withQuiz: Tip = { ...article, notion: { ...article.notion, quizz: { questions: [question] } } };
const video: Tip = {
  ...article,
  tipsType: 'tips',
  notion: { ...article.notion, video: [{ value: 'https://x/v.webm' }] },
};

/**
 * What the viewer's reading time comes to for the short text that these tips share. Another text
 * may need another value.
 */
const READING_MS = 2000;
const shown = displayTipsQuestion('id', question._id);
const answered = answerTipsQuestion('id', question._id, right(question).results);

/**
 * The order counts: the viewer takes its first page from the store once, when it mounts, so the
 * tip and the `before` actions must be in place by then.
 */
function open(tip: Tip, { width = 390, before = [] as readonly Thunk[] } = {}) {
  const store = initStore();
  store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions: { width, height: 844 } });
  const receive = (tips: Tip[]) => store.dispatch({ type: resolve(FETCH_TIPS), payload: tips });
  receive([tip]);
  for (const action of before) store.dispatch(action);
  renderScreen('ViewTipPage', ViewTipPage, { tipsCid: tip.cid });
  wait(50);
  // Reads the store at each call, so a test sees what its latest press has changed.
  const viewing = () => getActiveTips(store.getState(), tip._id);
  return { receive, viewing, isComplete: () => isTipComplete(viewing()) };
}

const expectPage = (position: string) => expect(screen.getByText(/^\d \/ \d$/)).toHaveTextContent(position);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the end page waits for the answer, and completes the tip', () => {
  const { viewing, isComplete } = open(withQuiz);
  expect(viewing()?.answers).toEqual([]);
  // The first press leads to index 1. The second would lead to index 2, the end page, which
  // `changePage` turns down while the question has no answer.
  for (const name of ['Next', 'Next']) press(name);
  expectPage('2 / 3');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();

  for (const name of ['Bad', 'Confirm']) press(name);
  expect(viewing()?.answers).toMatchObject([{ startTimeStamp: expect.any(Number), endTimeStamp: expect.any(Number) }]);
  // Answering is not enough: the viewing is finished on the turn to the end page.
  expect(isComplete()).toBe(false);
  wait(1000);
  fireEvent.press(screen.getByText('Next'));
  wait(50);
  expectPage('3 / 3');
  expect(isComplete()).toBe(true);
});

// In the last case the article has two pages left, so `endIndex` is 1 and the page can't go past
// it.
test.each([
  ['whose question was shown', withQuiz, [shown], '2 / 3'],
  ['whose question was answered', withQuiz, [answered], '3 / 3'],
  ['that was completed', withQuiz, [answered, finishTips('id')], '1 / 3'],
  ['whose answered question is gone', article, [answered], '2 / 2'],
])('a tip %s reopens', (_, tip, before, position) => {
  open(tip, { before });
  expectPage(position);
});

// No page is turned here, so `changePage` has no chance to finish the tip and the Terminate button
// must do it.
test('a tip that reopens on its end page can be completed there', () => {
  const { isComplete } = open(withQuiz, { before: [answered] });
  press('Terminate');
  expect(isComplete()).toBe(true);
});

test('the tip stays when a list arrives without it, and follows one that holds it', () => {
  const { receive } = open(article);
  // The screen is already mounted, so the store has to change inside `act`.
  act(() => void receive([{ ...article, notion: { content: 'Corrected' } }]));
  act(() => void receive([]));
  expect(screen.getByText('Corrected')).toBeOnTheScreen();
});

describe.each([
  ['small', 390, 'Back'],
  ['large', 1440, 'Content'],
])('after the video, on a %s screen', (_, width, toContent) => {
  function watch(tip = video) {
    const viewer = open(tip, { width });
    videoViews.at(-1)!.load();
    videoViews.at(-1)!.end();
    return viewer;
  }

  test('the end page comes once the text has been read', () => {
    // Stopping one millisecond short, then adding it, pins the delay from both sides.
    const { isComplete } = watch();
    wait(READING_MS - 1);
    expect(isComplete()).toBe(false);
    wait(1);
    expect(isComplete()).toBe(true);
  });

  test.each([
    ['plays it again', () => press('Play')],
    ['closes the viewer', () => screen.unmount()],
  ])('nothing happens if the learner %s', (_, interrupt) => {
    const { isComplete } = watch();
    // The timer is under way by now. Playing again or unmounting has to clear it.
    wait(500);
    interrupt();
    wait(2 * READING_MS);
    expect(isComplete()).toBe(false);
  });

  test('a learner who has turned the page and come back is left there', () => {
    // The quiz adds a page between the text and the end, so there is somewhere to turn to and come
    // back from.
    watch({ ...video, notion: { ...video.notion, quizz: withQuiz.notion?.quizz } });
    for (const name of ['Next', toContent]) press(name);
    wait(2 * READING_MS);
    expect(screen.queryByRole('button', { name: 'Good' })).toBeNull();
  });
});
