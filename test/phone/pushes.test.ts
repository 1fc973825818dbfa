import { act } from '@testing-library/react-native';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { devicePushes, openPush } from '#test/platform/pushMessages';
import { startServer } from '#test/testApp';
import { closeApp, eventually, openApp } from './device';
import { logIn } from './learner';

const isOn = (route: string) => eventually(() => expect(getCurrentRouteName()).toBe(route));

test('a push leads to its page: through the login, from the background, and from cold', async () => {
  const server = await startServer();
  const lesson = { data: { extra: `LESSON..${lessonIdOf('fire')}` } };
  devicePushes.token = 'key-1';

  openPush(lesson);
  openApp(server);
  await logIn();
  await isOn('LessonStart');

  act(() => openPush({ data: { extra: `TRACK..${TRACK_IDS.safety}` } }));
  await isOn('TrackPage');

  await closeApp();
  openPush(lesson);
  openApp(server);
  await isOn('LessonStart');
});
