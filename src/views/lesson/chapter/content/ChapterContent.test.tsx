import { act, screen } from '@testing-library/react-native';
import type { Chapter } from '#/models/chapters/chapter';
import { getCurrentRouteName, goBack, navigate } from '#/navigation/navigationService';
import { changeIsUsingMedia } from '#/services/app-context/actions';
import { setCardStatus, setToggleCards } from '#/views/content/pages/flashcards/cardRegistry';
import { choiceQuestion } from '#test/fixtures/progress';
import { currentParams } from '#test/navigationTree';
import { button, openLesson, press, wait } from '#test/openLesson';
import { audioPlayers } from '#test/platform/audio';

const text = { _id: 'text', type: 'standard', name: 'Name', content: 'Text' } as const;
const WARNING = 'This content must be seen entirely before you can continue.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, undefined, 'Continue'],
  [false, undefined, 'Continue'],
  [true, undefined, undefined],
  [true, 100, 'Close'],
])('with useExternalResults %s and achieved %s, the way on is %s', (useExternalResults, achieved, label) => {
  openLesson([text], { lesson: { useExternalResults }, progress: { achieved } });
  expect(screen.getByText('Text')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Continue|Close/ })?.props.accessibilityLabel).toBe(label);
});

test.each([
  ['the pages that a chapter lacks give way to its quiz', {}, 'LessonEndQuizz'],
  ['a text without a title is still a page', { name: '', content: 'Text' }, 'LessonContent'],
])('%s', (_case, fields, shown) => {
  const quizz = { _id: 'quiz', questions: [choiceQuestion('one')] };
  openLesson([text, { _id: 'exam', type: 'standard', name: 'Exam', quizz, ...fields }]);
  const screenAndParams = { screen: 'LessonContent', params: { contentPageIndex: 0 } } as const;
  act(() => navigate('LessonChapter', { chapterIndex: 1, ...screenAndParams }));
  wait(50);
  expect(getCurrentRouteName()).toBe(shown);
});

describe('a podcast that must be heard', () => {
  const podcast = {
    _id: 'podcast',
    type: 'podcast',
    audio: [{ value: 'https://media.test/a.mp3' }],
    mustViewMediaContentFirstTime: true,
  };
  const chapter = { ...text, contentPages: [podcast] } as Chapter;

  test('blocks the way on, but not the page before it', () => {
    openLesson([chapter]);
    press('Next');
    expect(screen.getByText(WARNING)).toBeOnTheScreen();
    press('Got it');
    expect(screen.queryByText(WARNING)).toBeNull();
    expect(button('Continue')).toBeDisabled();
    press('Back');
    expect(button('Next')).toBeEnabled();
  });

  test('lets the learner go at its end', () => {
    openLesson([chapter]);
    press('Next');
    press('Got it');
    act(() => audioPlayers.at(-1)!.report({ isLoaded: true, duration: 60 }));
    act(() => audioPlayers.at(-1)!.report({ didJustFinish: true }));
    expect(button('Continue')).toBeEnabled();
  });

  test.each([
    ['there', true],
    ['away', false],
  ])('that fails again after a retry, with the network %s, lets the learner go: %s', async (_network, letsGo) => {
    const answer = letsGo ? Promise.resolve(new Response()) : Promise.reject(new TypeError('Network request failed'));
    const network = jest.spyOn(globalThis, 'fetch').mockReturnValue(answer);
    openLesson([chapter]);
    press('Next');
    press('Got it');
    const fail = () => act(async () => audioPlayers.at(-1)!.report({ error: 'unreachable' }));
    await fail();
    expect(button('Continue')).toBeDisabled();
    press('Retry');
    await fail();
    if (letsGo) expect(button('Continue')).toBeEnabled();
    else expect(button('Continue')).toBeDisabled();
    network.mockRestore();
  });

  test('does not block when there is none', () => {
    openLesson([{ ...chapter, contentPages: [{ ...podcast, audio: [] }] } as Chapter]);
    press('Next');
    expect(button('Continue')).toBeEnabled();
  });

  test('does not block a chapter that has been read', () => {
    openLesson([chapter], { progress: { viewedContent: [{ _chapterId: text._id }] } });
    press('Next');
    expect(button('Continue')).toBeEnabled();
  });
});

test('the first Next on flash cards turns a card, the second turns the page', () => {
  openLesson([{ _id: 'cards', type: 'flashCards', contentPages: [text] }]);
  const card = { notionId: 'cards', cardIdx: 0 };
  setToggleCards({ ...card, data: () => setCardStatus({ ...card, data: true }) });
  press('Next');
  expect(currentParams()).toMatchObject({ contentPageIndex: 0 });
  press('Next');
  expect(currentParams()).toMatchObject({ contentPageIndex: 1 });
});

test('the background sound loops, gives way to other media, and ends with the chapter', () => {
  const { store } = openLesson([{ ...text, backgroundSound: { value: 'https://media.test/rain.mp3' } }]);
  const player = audioPlayers.at(-1)!;
  act(() => player.report({ isLoaded: true }));
  expect(player).toMatchObject({ loop: true, playing: true });
  act(() => store.dispatch(changeIsUsingMedia(true)));
  expect(player.playing).toBe(false);
  act(() => store.dispatch(changeIsUsingMedia(false)));
  expect(player.playing).toBe(true);
  act(goBack);
  expect(player.isReleased).toBe(true);
});

test('a background sound that ios refuses to play, during a phone call, leaves the chapter as it is', () => {
  openLesson([{ ...text, backgroundSound: { value: 'https://media.test/rain.mp3' } }]);
  const player = audioPlayers.at(-1)!;
  player.play = () => {
    throw new Error('Session activation failed');
  };
  act(() => player.report({ isLoaded: true }));
  expect(screen.getByText('Text')).toBeOnTheScreen();
});
