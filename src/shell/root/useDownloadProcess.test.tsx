import { waitFor } from '@testing-library/react-native';
import { DOWNLOAD_LESSON_MEDIAS } from '#/store/ActionTypes';
import { lessonWithPictures } from '#test/offlineFiles';
import { renderWithStore } from '#test/renderWithStore';
import { startApp } from '#test/testApp';
import { RootNavigator } from './RootNavigator';

it('the root navigator starts the downloads, signed in or not', async () => {
  const { store, server } = await startApp();
  const url = `${server.url}/media/podcasts/please-hold.mp3`;
  store.dispatch({ type: DOWNLOAD_LESSON_MEDIAS, payload: lessonWithPictures('lesson', url) });

  renderWithStore(<RootNavigator />);
  await waitFor(() => expect(store.getState().offlineFiles.files[url]).toBeDefined());
});
