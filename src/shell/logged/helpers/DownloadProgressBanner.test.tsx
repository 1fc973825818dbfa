/*
 * Drives the banner through a store and looks for the word "download" on screen. The mount helper
 * sets up the store, renders, and hands back queue and finish, which add waiting files and report
 * arrived ones inside act, so that React has rendered before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FETCH_ALL_PRIVATE_LESSONS, UPDATE_ALLOWED_MAX_FILE_SIZE } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { finishDownloads, lessonWithPictures } from '#test/offlineFiles';
import { renderWithStore } from '#test/renderWithStore';
import { DownloadProgressBanner } from './DownloadProgressBanner';

function mount() {
  const store = initStore();
  store.dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size: 100 });
  renderWithStore(<DownloadProgressBanner />);
  return {
    queue(...urls: string[]) {
      const results = [lessonWithPictures('lesson', ...urls)];
      act(() => void store.dispatch({ type: resolve(FETCH_ALL_PRIVATE_LESSONS), payload: { results } }));
    },
    finish: (fileUrl: string, size = 1) => act(() => finishDownloads(store, [{ fileUrl, size }])),
  };
}

const isShown = () => screen.queryByText(/download/i) !== null;

it('shows while files wait, until the last has arrived or the cache is full', () => {
  const { queue, finish } = mount();
  expect(isShown()).toBe(false);

  queue('a', 'b');
  finish('a');
  expect(isShown()).toBe(true);
  finish('b');
  expect(isShown()).toBe(false);

  // The limit set in mount is 100, so "film", arriving with size 100, fills the cache by itself.
  // The banner then goes although "no room" is still waiting.
  queue('film', 'no room');
  expect(isShown()).toBe(true);
  finish('film', 100);
  expect(isShown()).toBe(false);
});

it('stays away once it has been closed', () => {
  const { queue } = mount();
  queue('a');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Queued after the close, since new files are what would bring the banner back.
  queue('b');

  expect(isShown()).toBe(false);
});
