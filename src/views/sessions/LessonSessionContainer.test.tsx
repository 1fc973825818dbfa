import { screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { SessionRegistration } from '#/models/sessions/lessonSession';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { updateLiveSession } from '#/services/lesson-sessions/actions';
import { learnerSocket } from '#/services/lesson-sessions/rooms';
import { fetchLesson } from '#/services/lessons/actions';
import { initSocket } from '#/services/sockets/socketAddress';
import { useAppSelector } from '#/store/hooks';
import { getStore } from '#/store/store';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { userIdOf } from '#dev-server/seed/users';
import { renderScreen, toasts } from '#test/renderScreen';
import { signIn, startApp } from '#test/testApp';
import { LessonSessionContainer } from './LessonSessionContainer';

afterEach(() => {
  for (const getSocket of [learnerSocket, getDiscussionSocket]) getStore().dispatch(getSocket()).disconnect();
});

const [lessonId, liveSessionId] = [lessonIdOf('springRange'), sessionIdOf('range-running')];
const hugo = { _userId: userIdOf('hugo') };
const rejected: SessionRegistration = { ...hugo, validations: { status: 'rejected' } };

function Session() {
  const lesson = useAppSelector((state) => getLessonFromId(state, lessonId, liveSessionId));
  return lesson && <LessonSessionContainer lesson={lesson} liveSessionId={liveSessionId} />;
}

test.each<[string, SessionRegistration | undefined, SessionRegistration, isLetIn: boolean]>([
  ['that the device has yet to hear of', undefined, hugo, true],
  ['that has taken its rejection back', rejected, hugo, true],
  ['that still rejects them', rejected, rejected, false],
])('a learner opens a session %s, while the server fails at first', async (_, stored, latest, isLetIn) => {
  const { store, server } = await startApp();
  initSocket(server.url);
  signIn(store, server, hugo._userId);
  await lastValueFrom(store.dispatch(fetchLesson(lessonId)));
  const session = sessions(server.db).get(liveSessionId)!;
  if (stored) store.dispatch(updateLiveSession({ ...session, registrations: [stored] }));
  sessions(server.db).set(liveSessionId, { ...session, registrations: [latest] });
  server.trouble.on('GET /v1/user/lesson-sessions', { status: 500, times: 1 });

  renderScreen('Lesson', Session);
  if (isLetIn) await waitFor(() => expect(screen.getByText('Live session will start soon')).toBeOnTheScreen());
  else await waitFor(() => expect(toasts).toEqual(['Lesson session not accessible']));
  expect(toasts).toHaveLength(isLetIn ? 0 : 1);
});
