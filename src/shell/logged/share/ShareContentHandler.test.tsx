/*
 * Puts payloads into the simulated share menu, mounts the handler, and checks the tip that results
 * or the toast that explains its absence. The share helper returns the local tips once no portal
 * is left, which is when the loading portal of a successful share has closed.
 */
import { waitFor } from '@testing-library/react-native';
import type { SharePayload } from 'expo-sharing';
import { lastValueFrom } from 'rxjs';
import { getCurrentPortal } from '#/models/portals/selectors';
import { getLocalTips } from '#/models/tips/editing/editList';
import { fetchAllDesigns } from '#/services/config/actions';
import { sharedPayloads } from '#test/platform/sharing';
import { toasts } from '#test/renderScreen';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { ShareContentHandler } from './ShareContentHandler';

const link = (value: string): SharePayload => ({ value, shareType: 'url', mimeType: 'text/html' });

async function share(payload: SharePayload, mayPost = true) {
  const { store } = await startSignedInApp();
  // The right to post comes with the designs; leaving them out produces the refused case.
  if (mayPost) await lastValueFrom(store.dispatch(fetchAllDesigns()));
  sharedPayloads.push(payload);
  // The handler is started, stopped and started again, to show that one payload is taken only
  // once.
  renderWithStore(<ShareContentHandler />).unmount();
  renderWithStore(<ShareContentHandler />);
  await waitFor(() => expect(getCurrentPortal(store.getState())).toBeNull());
  return Object.values(getLocalTips(store.getState()));
}

test('a shared link becomes one tip, however often the handler starts', async () => {
  // The brackets of the address become %28 and %29, which keeps them from closing the Markdown
  // link early; the name keeps its own.
  expect(await share(link('https://news.example/lamps-(new)'))).toMatchObject([
    {
      tipsType: 'information',
      notion: { name: 'lamps (new)', content: 'Read on news.example ([ref](https://news.example/lamps-%28new%29))' },
    },
  ]);
});

// The shares stop at different steps: the first for want of the right, the image by its type, the
// bare address after an answer with nothing to show, and Hello, being plain text, when its fetch
// fails.
test.each<[string, SharePayload, boolean]>([
  ['Tip creation is not activated in your account!', link('https://news.example/lamps'), false],
  ['The content of this website cannot be shared', { value: 'a.png', shareType: 'image', mimeType: 'image/png' }, true],
  ['The content of this website cannot be shared', link('https://news.example/'), true],
  ['An error occurred, please try again later', { value: 'Hello', shareType: 'text', mimeType: 'text/plain' }, true],
])('a share that makes no tip says: %s', async (text, payload, mayPost) => {
  expect(await share(payload, mayPost)).toEqual([]);
  expect(toasts).toEqual([text]);
});
