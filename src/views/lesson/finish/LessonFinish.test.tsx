import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { concat, lastValueFrom } from 'rxjs';
import type { IChallenge } from '#/models/challenge/challenge';
import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { navigationRef } from '#/navigation/navigationService';
import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { markContentAsRead, updateActiveLesson } from '#/services/active-lessons/progressActions';
import { fetchUserCategories } from '#/services/categories/actions';
import { fetchRankingOnCapsule } from '#/services/lessons/actions';
import { fetchAllPrivateLessonsSinceLastUpdate } from '#/services/lessons/listActions';
import { fetchUserProfileCategoryProgression } from '#/services/profiles/actions';
import { FETCH_LESSON, FETCH_LESSON_RANKING, SAVE_CHAPTERS } from '#/store/ActionTypes';
import { useAppSelector } from '#/store/hooks';
import { resolve } from '#/store/requestActions';
import type { RootState } from '#/store/types';
import { buildLesson, lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { toasts } from '#test/renderScreen';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { LessonRoutesContext } from '../LessonRoutesContext';
import { ScoreArea } from './blocks/ScoreArea';
import { LessonFinish } from './LessonFinish';
import { LiveLessonFinish } from './LiveLessonFinish';

const lessonId = lessonIdOf('lifting');

test('the next lesson of a challenge is not finished by being opened', async () => {
  const { store } = await openFinish({ challenge: { start: Date.now(), duration: 600_000 } });
  const finished = () =>
    Object.values(store.getState().lessonsActive.lessonsActiveTemp).map(({ achieved }) => achieved === 100);
  const points = store.getState().userProfile.points!;

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'New capsule' })));
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('LessonFinish');
  expect([finished(), store.getState().userProfile.points]).toEqual([[true, false], points]);
});

test('the next lesson of a challenge is offered once its chapters are there, also after a lost network', async () => {
  const { store, server } = await beginLesson();
  const next = buildLesson('next', { title: 'Zebra crossings', chapters: [{ name: 'Page', content: 'Read this.' }] });
  lessons(server.db).set(next._id, next);
  store.dispatch({ type: resolve(FETCH_LESSON), payload: { ...next, chapters: undefined } });
  const reconnect = server.trouble.on(`${next._id}/chapters`, { drop: 'request' });
  await showFinish({ start: Date.now(), duration: 600_000 });
  const button = () => screen.getByRole('button', { name: 'New capsule' });

  expect(button()).toBeDisabled();
  reconnect();
  await waitFor(() => expect(button()).toBeEnabled());
});

test.each([
  ['passes over a lesson whose chapters the server refuses', ['withdrawn'], 404],
  ['asks a server in trouble for a few lessons, not for all', [...'abcdefghijklmnopqrst'], 500],
])('a challenge %s', async (_name, names, status) => {
  const { store, server } = await beginLesson();
  for (const _id of names.map(lessonIdOf)) {
    const payload = { _id, title: 'Zebra crossings', private: true, status: 'online' } as const;
    store.dispatch({ type: resolve(FETCH_LESSON), payload });
  }
  server.trouble.on('/chapters', { status });
  await showFinish({ start: Date.now(), duration: 600_000 });
  await waitFor(() => expect(screen.getByRole('button', { name: 'New capsule' })).toBeEnabled());
  expect(server.trouble.requests.filter(({ path }) => path.endsWith('/chapters')).length).toBeLessThan(10);
});

test('a rating that fails says so', async () => {
  const { server } = await openFinish({});
  server.trouble.on('rateLesson', { status: 500 });
  layOut();

  fireEvent.press(screen.getByRole('button', { name: '3/5' }));

  await waitFor(() => expect(toasts).toEqual(['An error occurred, please try again later']));
});

test.each([
  ['a plain launch', {}, ['End']],
  ['a challenge whose time is up', { challenge: { start: 1, duration: 1000 } }, ['End Challenge']],
  ['a preview', { integrationType: 'preview' }, []],
  ['a launch locked to its lesson', { integrationType: 'web-capsule-locked' }, []],
] as const)('the ways out of %s', async (_, options, expected) => {
  await openFinish(options);
  expect(screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(expected);
});

test('the end of a live session is recorded, and shows neither the ranking nor sharing', async () => {
  const { store } = await beginLesson();
  await lastValueFrom(store.dispatch(fetchRankingOnCapsule(lessonId)));
  function Live() {
    const lesson = useAppSelector(theLesson);
    return <LiveLessonFinish lesson={lesson} lessonActive={lesson.lessonActive} onClose={() => {}} />;
  }
  renderWithStore(<Live />);

  expect(theLesson(store.getState()).lessonActive?.achieved).toBe(100);
  expect(screen.getByText('Points earned')).toBeTruthy();
  expect(screen.queryByText(/Capsule ranking|Share the capsule/)).toBeNull();
});

test('a second visit shows the level and the score of the first', async () => {
  const { store } = await beginLesson();
  const { dispatch, getState } = store;
  const payload = [{ _userId: DEMO_USER_ID, userName: 'Me', score: 700 }];
  dispatch({ type: resolve(FETCH_LESSON_RANKING), payload, originalData: { lessonId } });
  await lastValueFrom(
    concat(dispatch(fetchUserCategories(null)), dispatch(fetchUserProfileCategoryProgression({ profileId: 'me' }))),
  );
  const lesson = theLesson(getState());
  dispatch({ type: SAVE_CHAPTERS, chapters: { [lessonId]: [{ _id: 'page', type: 'standard', content: 'Text' }] } });
  dispatch(markContentAsRead(lesson.lessonActive!, 'page'));

  const visit = async () => {
    await showFinish();
    layOut(); // the pager
    layOut(); // its page
    const figures = [screen.getByText(/^Level/), screen.getByText(/^7\d\d /)].map(({ children }) => children);
    screen.unmount();
    return figures;
  };
  const first = await visit();
  expect(await visit()).toEqual(first);
});

test('the total grows by what was won, which shows beside it', async () => {
  const { store } = await beginLesson();
  const lesson = theLesson(store.getState());
  const lessonActive = { ...lesson.lessonActive!, achieved: 100 };
  const shown = (showProgression: boolean) => {
    renderWithStore(
      <ScoreArea
        lesson={lesson}
        lessonActive={lessonActive}
        isFinishing
        points={700}
        showProgression={showProgression}
      />,
    );
    const texts = screen.getAllByText(/pts$/).map(({ children }) => children.join(''));
    screen.unmount();
    return texts;
  };
  expect(shown(false)).toEqual(['690 pts']);
  expect(shown(true)).toEqual(['700 pts', '+10 pts']);
});

test('the finish stays when the server names the attempt otherwise', async () => {
  const { store } = await openFinish({});
  const renamed = { ...theLesson(store.getState()).lessonActive!, clientId: 'renamed' };
  await act(async () => store.dispatch(updateActiveLesson(renamed)));
  expect(screen.getByRole('button', { name: 'End' })).toBeOnTheScreen();
});

function layOut() {
  for (const view of screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout)) {
    fireEvent(view, 'layout', { nativeEvent: { layout: { width: 300, height: 300 } } });
  }
}

const theLesson = (state: RootState) => getLessonFromId(state, lessonId)!;

async function beginLesson(urlLaunchParams?: UrlLaunchParams) {
  const app = await startSignedInApp({ urlLaunchParams });
  const { dispatch, getState } = app.store;
  app.server.trouble.on('recommandations', { status: 500 });
  await lastValueFrom(dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
  dispatch(startLesson(getState().userProfile, theLesson(getState())));
  return app;
}

async function openFinish({ challenge, ...launch }: UrlLaunchParams & { challenge?: IChallenge }) {
  const app = await beginLesson(launch);
  await showFinish(challenge);
  return app;
}

async function showFinish(challenge?: IChallenge) {
  renderWithStore(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Stack.Navigator>
        <Stack.Screen name="Lesson" component={LessonStack} initialParams={{ lessonId, challenge }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
}

const Stack = createCustomStackNavigator<ParamListBase>();
const Blank = (): ReactNode => null;

function LessonStack({ route }: { route: { params?: Partial<MainScreenProps<'Lesson'>['route']['params']> } }) {
  return (
    <LessonRoutesContext value={route.params ?? {}}>
      <Stack.Navigator>
        <Stack.Screen name="LessonFinish">{() => <LessonFinish />}</Stack.Screen>
        <Stack.Screen name="LessonSummary" component={Blank} />
        <Stack.Screen name="LessonChapter" component={Blank} />
      </Stack.Navigator>
    </LessonRoutesContext>
  );
}
