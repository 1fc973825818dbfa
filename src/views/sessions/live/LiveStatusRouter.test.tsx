/*
 * Checks which screens a learner and a presenter see, and which answers are recorded, as the live
 * status changes. join fills a store, logs the user in and renders; the show that it returns then
 * plays the presenter's part by dispatching the session with a new status. The clock is faked, so
 * the tests step through countdowns and limits with wait. A learner's question has no answer
 * buttons until its countdown of 3000 ms is over, so a test must wait that long before it presses
 * one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { getAnswer } from '#/models/progress/recordedAnswers';
import { selectAllSessionActiveLessons } from '#/models/progress/selectors';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { LiveStatus } from '#/models/sessions/live/liveStatus';
import { showing } from '#/models/sessions/live/transitions';
import { updateLiveSession } from '#/services/lesson-sessions/actions';
import { bindProgressToSession } from '#/services/lesson-sessions/participationActions';
import { FETCH_LESSON, LOGIN, SAVE_CHAPTERS } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { useDesign } from '#/views/components/theme/useDesign';
import { button, wait } from '#test/openLesson';
import { renderWithStore } from '#test/renderWithStore';
import { RemoteNavigateVerticalList } from '../remote/cards/cardLists';
import { useSession } from '../useSession';
import { LiveSessionLayout } from './LiveSessionLayout';
import { LiveStatusRouter } from './LiveStatusRouter';

const choices = [
  { value: 0, name: 'Right', good: true },
  { value: 1, name: 'Wrong' },
];
/**
 * One question for each kind of time limit: its own 20 seconds, the default one (45 seconds in the
 * first test), and none at all for a survey.
 */
const questions = [
  { _id: 'quick', type: 'simple', title: '# A **quick** one', choices, maxDelay: 20_000 },
  { _id: 'plain', type: 'simple', title: 'A plain one', choices },
  { _id: 'survey', type: 'simple', title: 'A survey', choices, survey: true },
] as const;
const chapters = [{ _id: 'chapter', quizz: { _id: 'quiz', questions } }];
const lesson: Lesson = { _id: 'lesson', title: 'Lamps', private: true, status: 'online', chapters };

/**
 * A learner gets the whole layout. A presenter gets the bare router and a plain navigation list in
 * place of the layout's remote.
 */
function Live() {
  const [session, design] = [useSession('session'), useDesign()];
  if (!session) return null;
  const Screens = session.isPresenter ? LiveStatusRouter : LiveSessionLayout;
  return (
    <>
      <Screens {...session} design={design} isLarge />
      {session.isPresenter && <RemoteNavigateVerticalList {...session} session={session.liveSession} design={design} />}
    </>
  );
}

/**
 * The user id decides the role, since only the id 'presenter' is in the session's presenters. The
 * status is the one that the user finds on joining.
 */
function join(userId = 'learner', status: LiveStatus = 'wait') {
  const store = initStore();
  const session: LessonSession = {
    _id: 'session',
    _lessonId: 'lesson',
    hasLive: true,
    presenters: ['presenter'],
    statusData: showing(status),
  };
  // The store is filled before the render: the user, the lesson, its chapters, the session, and
  // last the progress bound to that session, from which the answers are read below.
  store.dispatch({ type: resolve(LOGIN), payload: { _id: userId, token: 'token' } });
  store.dispatch({ type: resolve(FETCH_LESSON), payload: lesson });
  store.dispatch({ type: SAVE_CHAPTERS, chapters: { lesson: chapters } });
  store.dispatch(updateLiveSession(session));
  store.dispatch(bindProgressToSession(session));
  renderWithStore(<Live />);

  return {
    show(status: LiveStatus, _currentQuestionId: string, resultData?: LessonSession['resultData']) {
      const statusData = { ...showing(status), _currentChapterId: 'chapter', _currentQuestionId };
      // Starts from the first session each time, so a call without resultData sends none from an
      // earlier call. The void keeps the result of the dispatch from act, which would take a
      // promise for asynchronous work.
      act(() => void store.dispatch(updateLiveSession({ ...session, statusData, resultData })));
    },
    achieved: () => selectAllSessionActiveLessons(store.getState()).lesson?.achieved,
    // Gives undefined if the question has no record, and an empty array if it has one without a
    // result; the tests tell the two apart.
    valuesOf: (questionId: string) =>
      getAnswer(selectAllSessionActiveLessons(store.getState()).lesson, questionId)?.results.map(({ value }) => value),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The limit starts after the countdown, so the quick question closes at 3000 + 20000 = 23000 ms.
// One millisecond earlier there is no result; then -1 is recorded, which is the value of neither
// choice.
test.each([
  ['quick', 20_000],
  ['plain', 45_000],
])('the %s question closes %i ms after its countdown', (id, limit) => {
  const { show, valuesOf } = join();
  show('question', id);
  expect(screen.queryByRole('button', { name: 'Right' })).toBeNull();
  wait(3000);
  wait(limit - 1);
  expect(valuesOf(id)).toEqual([]);
  wait(1);
  expect(valuesOf(id)).toEqual([-1]);
  expect(screen.getByText('Waiting for other participants')).toBeTruthy();
});

test.each(['learner', 'presenter'])('a %s sees no time limit on a survey', (userId) => {
  const { show } = join(userId);
  show('question', 'survey');
  wait(3000);
  expect(button('Right')).toBeTruthy();
  expect(screen.queryByLabelText('Time limit')).toBeNull();
});

test('somebody without a score or a rank has no points yet', () => {
  const { show } = join();
  const line = { userId: 'another', userName: 'Another', score: null, rank: null };
  // The trip through JSON keeps each null, as data from a server would have it, and gives an
  // untyped value that passes for resultData.
  show('ranking', 'quick', JSON.parse(JSON.stringify({ rankings: [line] })));
  expect(screen.getByText('0 pts')).toBeTruthy();
  expect(screen.queryByText(/null/)).toBeNull();
});

test('after missed statuses, a selection goes to its own question, and the next one starts afresh', () => {
  const { show, valuesOf } = join();
  show('question', 'plain');
  wait(3000);
  wait(10_000);
  fireEvent.press(button('Right'));

  // No result status comes between the two questions. The pending choice, value 0, must land on
  // the plain one, and the quick one must count anew: 19000 ms is within its 20000, but with the
  // 10000 already spent on the plain one it would have closed.
  show('question', 'quick');
  expect(screen.queryByRole('button', { name: 'Right' })).toBeNull();
  wait(3000);
  wait(19_000);
  expect([valuesOf('plain'), valuesOf('quick')]).toEqual([[0], []]);
});

// The result status arrives after 9000 of the 45000 ms, so the selection is recorded by the change
// of status and not by the limit. The points show first, the statistics 3000 ms later.
test('a selection that the presenter cuts short earns its points, before the statistics show', () => {
  const { show } = join();
  show('question', 'plain');
  wait(3000);
  wait(9000);
  fireEvent.press(button('Right'));

  show('result', 'plain');
  expect(screen.getByText('Number of points won : 10')).toBeTruthy();
  expect(screen.getByText('Time bonus : 1')).toBeTruthy();
  wait(3000);
  expect(screen.getByText('Your selected answer')).toBeTruthy();
});

// Both learners see the session finish, but only the one who joined during the wait gets an
// achievement; the other joins a finished session and stays at undefined.
test.each([
  ['was there', 'wait', 100, 'Capsule completed!'],
  ['comes after it', 'finished', undefined, 'The live session is over'],
] as const)('a learner who %s (%s) has achieved %s at the end, and reads "%s"', (_, status, expected, text) => {
  const { show, achieved } = join('learner', status);
  show('finished', 'plain');
  expect(achieved()).toBe(expected);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// The press comes without a wait of 3000 ms, and afterwards the question has no record at all, not
// even an empty one.
test('the presenter neither waits nor answers, and is not judged', () => {
  const { show, valuesOf } = join('presenter');
  show('question', 'quick');
  expect(screen.getByText('Question 1/3')).toBeTruthy();
  fireEvent.press(button('Right'));
  show('result', 'quick');
  expect(screen.getByText('Correct answer')).toBeTruthy();
  expect(screen.queryByText('You did not answer')).toBeNull();
  expect(valuesOf('quick')).toBeUndefined();
});
