import { act, screen } from '@testing-library/react-native';
import { getBattleActiveToUpdate, getBattleFromClientId } from '#/models/battles/selectors';
import type { Chapter } from '#/models/chapters/chapter';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { LessonActive } from '#/models/progress/lessonActive';
import { leaveContent } from '#/navigation/actions/chapterSteps';
import { closeLesson, goToLessonContentDeep, goToLessonFinishFromPackage } from '#/navigation/actions/lesson';
import { getCurrentRouteName, goBack, navigate } from '#/navigation/navigationService';
import { markContentAsRead, updateActiveLesson } from '#/services/active-lessons/progressActions';
import { changeAppState } from '#/services/app-context/actions';
import { saveAppParams } from '#/services/launch/actions';
import { CREATE_BATTLE, LOGIN, SAVE_CHAPTERS } from '#/store/ActionTypes';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { attempt, choiceQuestion, shown, wrong } from '#test/fixtures/progress';
import { button, openLesson, press, wait } from '#test/openLesson';

const page = (name: string): Chapter => ({ _id: name, type: 'standard', name, content: `About ${name}` });
const chapters = [page('First'), page('Second')];
const read = (...names: string[]) => ({ viewedContent: names.map((_chapterId) => ({ _chapterId })) });

const launchedAs = (integrationType: IntegrationType) => (store: AppStore) =>
  store.dispatch(saveAppParams({ urlLaunchParams: { integrationType }, overrides: {} }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a lesson waits for its chapters', () => {
  const { store } = openLesson([]);
  expect(screen.getByText(/Loading/)).toBeOnTheScreen();
  act(() => store.dispatch({ type: SAVE_CHAPTERS, chapters: { [attempt()._lessonId]: chapters } }));
  expect(button('Start')).toBeOnTheScreen();
});

test.each<[string, Partial<LessonActive>, number | undefined]>([
  ['was begun without them', {}, 1],
  ['has been shown a question', { answers: [shown(choiceQuestion('a'))] }, 1],
  ['has an answer', { answers: [wrong(choiceQuestion('a'))] }, undefined],
  ['has lost a life', { archivedAnswers: [wrong(choiceQuestion('a'))] }, undefined],
  ['is finished', { achieved: 100 }, undefined],
])('once the chapters have come, an attempt that %s draws so many questions', (_name, progress, drawn) => {
  const { store, record } = openLesson([], { progress });
  const quizz = { random: true, questionNumber: 1, questions: [choiceQuestion('a'), choiceQuestion('b')] };
  const withQuizz = { ...page('First'), quizz };
  act(() => store.dispatch({ type: SAVE_CHAPTERS, chapters: { [attempt()._lessonId]: [withQuizz] } }));
  expect(record().drawQuestions?.length).toBe(drawn);
});

test('on a large screen, Back leaves a lesson whose chapters came late', () => {
  const { store } = openLesson([], {
    prepare: ({ dispatch }) =>
      dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions: { width: 1440, height: 900 } }),
  });
  act(() => store.dispatch({ type: SAVE_CHAPTERS, chapters: { [attempt()._lessonId]: chapters } }));
  wait(50);
  expect(getCurrentRouteName()).toBe('LessonContent');
  act(goBack);
  wait(50);
  expect(getCurrentRouteName()).toBe('Home');
});

test('a lesson that has not been started closes again', () => {
  openLesson(chapters, { progress: null });
  expect(getCurrentRouteName()).toBe('Home');
});

test.each([
  ['Start', {}, 'LessonContent'],
  ['Continue', read('First'), 'LessonContent'],
  ['Finish capsule', read('First', 'Second'), 'LessonFinish'],
])('the summary offers "%s"', (label, progress, route) => {
  openLesson(chapters, { progress });
  press(label);
  expect(getCurrentRouteName()).toBe(route);
});

test('the address of a chapter that the lesson does not have leads to its summary', () => {
  openLesson(chapters);
  act(() => navigate('LessonChapter', { chapterIndex: 9 }));
  wait(50);
  expect(getCurrentRouteName()).toBe('LessonSummary');
  expect(button('Start')).toBeOnTheScreen();
});

describe('in a lesson with a package', () => {
  const scorm: Chapter = { _id: 'Package', type: 'scorm-offline' };
  const begun = { scormTrackings: [{ _chapterId: 'Package', completion: 'incomplete', success: 'unknown' }] };

  test.each<[string, Chapter[], Partial<LessonActive>]>([
    ['has not opened it', [page('First'), scorm], {}],
    ['is in the middle of it', [page('First'), scorm], begun],
    ['is in the middle of it, the only chapter', [scorm], begun],
    ['has quit it, the only chapter', [scorm], read('Package')],
  ])("the finish's address does not end an attempt that %s", (_name, chapters, progress) => {
    const { record } = openLesson(chapters, { progress });
    for (const params of [undefined, { endedAttempt: 'an earlier one' }]) {
      act(() => navigate('LessonFinish', params));
      wait(50);
      expect(record().achieved).not.toBe(100);
    }
  });

  test('the package itself ends it, also without a result', () => {
    const { store, record } = openLesson([page('First'), scorm], { progress: begun });
    act(() => store.dispatch(goToLessonFinishFromPackage(record())));
    wait(50);
    expect(record().achieved).toBe(100);
  });
});

test.each([
  ['the last page', page('First'), 'Continue'],
  [
    'the last answer',
    { ...page('First'), content: undefined, quizz: { questions: [choiceQuestion('question')] } },
    'Next',
  ],
])('a lesson that was finished in another tab shows its result after %s', (_name, chapter, label) => {
  const { store, record } = openLesson([chapter]);
  const answers = [wrong(choiceQuestion('question'))];
  act(() => store.dispatch(updateActiveLesson({ ...record(), answers, achieved: 100 })));
  wait(2000);
  press(label);
  wait(2000);
  expect(getCurrentRouteName()).toBe('LessonFinish');
});

test('whoever goes back from the result reviews the lesson', () => {
  openLesson(chapters, { progress: read('First') });
  press('Continue');
  press('Continue');
  expect(getCurrentRouteName()).toBe('LessonFinish');
  act(goBack);
  wait(50);
  expect(getCurrentRouteName()).toBe('LessonContent');
  press('Continue');
  expect(getCurrentRouteName()).toBe('LessonSummary');
});

test('the summary says how each completed chapter went', () => {
  const question = choiceQuestion('question');
  openLesson([page('First'), { ...page('Second'), quizz: { questions: [question] } }, page('Third')], {
    progress: { ...read('First', 'Second'), answers: [wrong(question)] },
  });
  expect(button(/First/)).toHaveTextContent(/Passed/);
  expect(button(/Second/)).toHaveTextContent(/Failed/);
  expect(button(/Third/)).not.toHaveTextContent(/Passed|Failed/);
});

test.each([
  ['preview', true, false],
  ['preview-standalone', true, false],
  ['preview-standalone', false, true],
  ['sco-lesson', false, false],
  ['sco-track', true, true],
] as const)('launched as %s, with chapters: %s, there is a close button: %s', (type, hasChapters, canClose) => {
  openLesson(hasChapters ? chapters : [], { prepare: launchedAs(type) });
  expect(screen.queryAllByRole('button', { name: 'Close' })).toHaveLength(canClose ? 1 : 0);
});

test('time in the background is not counted as spent on the lesson', () => {
  const { store, record } = openLesson(chapters);
  wait(10_000);
  act(() => store.dispatch(changeAppState('background')));
  wait(600_000);
  act(() => store.dispatch(changeAppState('active')));
  wait(5000);
  act(goBack);
  wait(50);
  expect(record().timeSpent).toBeCloseTo(15_000, -3);
});

describe('a challenge', () => {
  const start = (duration: number) => openLesson(chapters, { params: { challenge: { start: Date.now(), duration } } });

  test('ends with its time, once, and leaves the lesson under way open', () => {
    const { record } = start(65_000);
    expect(screen.getByText(/^1 min 5 sec/)).toBeOnTheScreen();
    press('Start');
    wait(65_000);
    expect(getCurrentRouteName()).toBe('LessonContent');
    wait(1500);
    expect(getCurrentRouteName()).toBe('LessonFinish');
    expect(button('End Challenge')).toBeOnTheScreen();
    expect(screen.queryByText('Capsule completed!')).toBeNull();
    expect(record().achieved).not.toBe(100);

    act(goBack);
    wait(5000);
    act(() => navigate('LessonSummary'));
    wait(5000);
    expect(getCurrentRouteName()).toBe('LessonSummary');
  });

  test('waits with its end until a comment on the lesson is written', () => {
    start(10_000);
    act(() => navigate('DiscussionList', { type: 'lesson', contentId: attempt()._lessonId }));
    wait(20_000);
    expect(getCurrentRouteName()).toBe('DiscussionList');
    act(goBack);
    wait(1500);
    expect(getCurrentRouteName()).toBe('LessonFinish');
  });
});

describe('a battle', () => {
  function openBattle(lesson: Partial<Lesson> = {}) {
    const [own, other] = ['me', 'hugo'].map((_userId) => ({
      _userId,
      lessonActive: attempt({ _userId, type: 'battle', battleId: 'duel' }),
    }));
    const battle = { clientId: 'duel', _lessonId: attempt()._lessonId, users: [own!, other!] };
    const { store } = openLesson(chapters, {
      lesson: { playMode: 'battle', ...lesson },
      params: { selectedBattleId: 'duel' },
      prepare({ dispatch }) {
        dispatch({ type: resolve(LOGIN), payload: { _id: 'me', token: 'token' } });
        dispatch({ type: CREATE_BATTLE, battle });
      },
    });
    const played = () => getBattleFromClientId(store.getState(), 'duel')!.users[0]!.lessonActive!;
    const play = () => {
      for (const { _id } of chapters) act(() => store.dispatch(markContentAsRead(played(), _id!)));
    };
    return { store, played, play };
  }

  test.each([false, true])('is not finished unplayed (useExternalResults: %s)', (useExternalResults) => {
    const { store, played, play } = openBattle({ useExternalResults });
    act(() => navigate('LessonFinish'));
    wait(50);
    expect([getCurrentRouteName(), played().achieved]).toEqual(['LessonSummary', undefined]);

    play();
    act(() => navigate('LessonFinish'));
    wait(50);
    expect([getCurrentRouteName(), played().achieved]).toEqual(['LessonFinish', 100]);
    expect(getBattleActiveToUpdate(store.getState())).toEqual([played()]);
  });

  test('does not keep the opponent waiting when it is left after its last step', () => {
    const { store, played, play } = openBattle();
    play();
    act(() => store.dispatch(closeLesson()));
    wait(50);
    expect([getCurrentRouteName(), played().achieved]).toEqual(['Home', 100]);

    const lesson = getLessonFromId(store.getState(), attempt()._lessonId)!;
    const lessonNavigationParams = { lessonId: lesson._id, selectedBattleId: 'duel' };
    act(() => store.dispatch(goToLessonContentDeep({ lesson, chapterIndex: 1, lessonNavigationParams })));
    wait(50);
    act(() => store.dispatch(leaveContent({ lesson, lessonActive: played(), chapterIndex: 1 })));
    wait(50);
    expect(getCurrentRouteName()).toBe('LessonFinish');
  });
});
