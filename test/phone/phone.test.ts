import { screen } from '@testing-library/react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { getCurrentState } from '#/store/store';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { crashReports } from '#test/platform/crashReporter';
import { startServer } from '#test/testApp';
import { closeApp, complaints, eventually, openApp, pressBackButton, showKeyboard } from './device';
import { logIn, openStartPage, playLesson, press, see } from './learner';
import { cutNetwork } from './network';

const LEAVE_QUESTION = 'Are you sure you want to leave this capsule?';

test('a learner plays a lesson, and another one after a restart without a network', async () => {
  const server = await startServer({ lessonCount: 24 });
  const [listening, welcome] = [seeded(server, 'listening'), seeded(server, 'welcome')];
  // A start reads only the first lessons' chapters from SQLite. This one is to be read when it is opened.
  lessons(server.db).delete(welcome._id);
  lessons(server.db).set(welcome._id, welcome);

  openApp(server);
  const hideKeyboard = showKeyboard();
  await logIn();
  hideKeyboard();
  await openStartPage(listening);
  await playLesson(listening);
  await eventually(() => expect(progressOnServer(server, listening)).toEqual([100]));
  const pointsAfterFirstLesson = pointsOnServer(server);

  await closeApp();
  const restoreNetwork = cutNetwork();
  openApp(server);
  await see('See more');
  await eventually(() => expect(lessonsWithChapters()).not.toEqual([]));
  expect(lessonsWithChapters()).not.toContain(welcome._id);

  await openStartPage(welcome);
  await press('Start');
  await arriveAt('LessonSummary');
  await press('Start');
  await press('Continue');
  await arriveAt('LessonEndQuizz');
  for (const route of ['LessonContent', 'LessonSummary']) {
    pressBackButton();
    await arriveAt(route);
  }

  // Over the question whether to leave, the back button is for that question alone.
  await press('Close');
  await eventually(() => screen.getByText(LEAVE_QUESTION));
  pressBackButton();
  await eventually(() => expect(screen.queryByText(LEAVE_QUESTION)).toBeNull());
  expect(getCurrentRouteName()).toBe('LessonSummary');

  await playLesson(welcome);
  expect(progressOnServer(server, welcome)).toEqual([]);

  // What was done without a network outlasts another restart.
  await closeApp();
  openApp(server);
  await see('See more');
  restoreNetwork();
  await eventually(() => expect(progressOnServer(server, welcome)).toEqual([100]));
  expect(progressOnServer(server, listening)).toEqual([100]);
  expect(pointsOnServer(server)).toBeGreaterThan(pointsAfterFirstLesson);

  expect([...complaints, ...crashReports]).toEqual([]);
});

const arriveAt = (route: string) => eventually(() => expect(getCurrentRouteName()).toBe(route));

const lessonsWithChapters = () => Object.keys(getCurrentState().lessonsChapters.chapters);

const seeded = ({ db }: DevServer, key: string) => lessons(db).get(lessonIdOf(key))!;

const pointsOnServer = ({ db }: DevServer) => users(db).get(DEMO_USER_ID)!.points ?? 0;

const progressOnServer = ({ db }: DevServer, lesson: Lesson) =>
  attemptsOf(db, DEMO_USER_ID)
    .filter(({ _lessonId }) => _lessonId === lesson._id)
    .map(({ achieved }) => achieved);
