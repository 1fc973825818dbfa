import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { FETCH_FILE } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { disk } from '#test/platform/fileSystem';
import { answered } from '#test/stateAfter';
import { CachedImage } from './CachedImage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const store = initStore();
  const draw = (props: ComponentProps<typeof CachedImage>) => (
    <Provider store={store as ComponentProps<typeof Provider>['store']}>
      <CachedImage {...props} />
    </Provider>
  );
  const download = (fileUrl: string) => {
    store.dispatch(answered(FETCH_FILE, { fileUrl, localFileName: 'copy.png', size: 1, ids: [] }));
    const path = getLocalPathFromState(store.getState(), fileUrl)!;
    disk.add(path);
    return path;
  };
  return { draw, download };
}

const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props);
const sources = () => pictures().map(({ source }) => source);
const standIn = () => screen.queryByTestId('no-network', { includeHiddenElements: true });

test('the thumbnail shows until the picture has come, and only the first time', () => {
  const { draw } = setUp();
  const props = { url: '/large.png', thumbnailUrl: '/small.png', onAnyImageLoad: jest.fn() };
  render(draw(props));
  expect(sources()).toEqual(['/small.png', '/large.png']);

  for (const picture of pictures()) act(() => picture.onLoad());
  act(() => jest.advanceTimersByTime(400));
  expect(sources()).toEqual(['/large.png']);
  expect(props.onAnyImageLoad).toHaveBeenCalledTimes(1);

  render(draw(props));
  expect(sources()).toEqual(['/large.png']);
});

test('an offline copy needs no network, before it has loaded or after', () => {
  const { draw, download } = setUp();
  const copy = download('/offline.png');
  render(draw({ url: '/offline.png', thumbnailUrl: '/small.png' }));
  expect(sources()).toEqual([copy]);
  act(() => pictures()[0]!.onLoad());
  expect(sources()).toEqual([copy]);
});

test('a broken offline copy is erased, and the network is tried', async () => {
  const { draw, download } = setUp();
  download('/broken.png');
  render(draw({ url: '/broken.png' }));
  await act(async () => pictures()[0]!.onError());
  await waitFor(() => expect(sources()).toEqual(['/broken.png']));
});

test('a failure shows the stand-in, until there is another address or a copy', () => {
  const { draw, download } = setUp();
  render(draw({ url: '/first.png' }));
  act(() => pictures()[0]!.onError());
  expect(standIn()).not.toBeNull();

  screen.rerender(draw({ url: '/second.png' }));
  expect(sources()).toEqual(['/second.png']);

  act(() => pictures()[0]!.onError());
  act(() => void download('/second.png'));
  expect(sources()).toEqual([expect.stringContaining('copy.png')]);
});
