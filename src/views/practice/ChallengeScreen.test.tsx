import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SAVE_LESSON_SHELL } from '#/store/ActionTypes';
import { buildLesson } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { ChallengeScreen } from './ChallengeScreen';

test('a sprint whose lessons the server refuses says that it has failed, and can be tried again', async () => {
  const { store, server } = await startSignedInApp();
  const { chapters, ...listed } = buildLesson('only', { chapters: [{ name: 'Page', content: 'Read this.' }] });
  lessons(server.db).set(listed._id, { ...listed, chapters });
  store.dispatch({ type: SAVE_LESSON_SHELL, lessons: { [listed._id]: listed } });
  const mend = server.trouble.on('/chapters', { status: 500 });
  renderScreen('Challenge', ChallengeScreen);
  const start = () => screen.getByRole('button', { name: 'Start a session' });
  await waitFor(() => expect(start()).toBeEnabled());

  mend();
  fireEvent.press(start());
  expect(toasts).toEqual(['An error occurred, please try again later']);
  await waitFor(() => expect(start()).toBeEnabled());
  expect(Object.keys(store.getState().lessonsChapters.chapters)).toEqual([listed._id]);
});
