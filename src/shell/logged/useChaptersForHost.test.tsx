/*
 * Checks what a failed fetch of a lesson's chapters leaves behind when a host embeds the track: a
 * 500 is tried again until the chapters arrive, while a 403 is settled with an empty list.
 */
import { waitFor } from '@testing-library/react-native';
import { resolve } from '#/store/requestActions';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { useChaptersForHost } from './useChaptersForHost';

function Session() {
  useChaptersForHost();
  return null;
}

test.each([
  [500, true],
  [403, false],
])("after a %i, a lesson has its part in the host's points: %s", async (status, counts) => {
  const { store, server } = await startSignedInApp();
  const _id = lessonIdOf('fire');
  store.dispatch({ type: 'INIT_INTEGRATION_TYPE', integrationType: 'sco-track' });
  store.dispatch({ type: 'INIT_INTEGRATION_ID', integrationId: 'track' });
  // Puts the lesson in the store as part of the embedded track, which makes it one that awaits its
  // chapters.
  store.dispatch({ type: resolve('FETCH_LESSON'), payload: { _id, _accessingTrackIds: ['track'] } });
  // Only the first request fails, so a second would succeed. An empty list after the 403 thus
  // shows that none was made.
  server.trouble.on(`${_id}/chapters`, { status, times: 1 });
  renderWithStore(<Session />);
  const chapters = () => store.getState().lessonsChapters.chapters[_id];
  await waitFor(() => expect(chapters()).toBeDefined());
  expect(chapters()!.length > 0).toBe(counts);
});
