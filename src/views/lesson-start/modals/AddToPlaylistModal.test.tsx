import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getFavoritePlaylistTrack } from '#/models/tracks/selectors';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { toasts } from '#test/renderScreen';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { AddToPlaylistModal } from './AddToPlaylistModal';

test('it stays open after a refusal, and closes once the lesson is among the favourites', async () => {
  const { store, server } = await startSignedInApp();
  const onClose = jest.fn();
  const add = () => fireEvent.press(screen.getByText('My favorite content'));
  server.trouble.on('add-to-playlist', { status: 500, times: 1 });
  renderWithStore(<AddToPlaylistModal lesson={{ _id: lessonIdOf('fire') }} onClose={onClose} />);

  add();
  await waitFor(() => expect(toasts).toHaveLength(1));
  expect(onClose).not.toHaveBeenCalled();

  add();
  await waitFor(() => expect(getFavoritePlaylistTrack(store.getState())).toBeDefined());
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
});
