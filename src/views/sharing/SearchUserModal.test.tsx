import { act, fireEvent, screen } from '@testing-library/react-native';
import { defer, delay, type Observable, of, throwError } from 'rxjs';
import type { PublicUser } from '#/models/discussions/discussion';
import { selectTipsSharedTemp } from '#/models/shares/selectors';
import type { Tip } from '#/models/tips/tip';
import { initStore } from '#/store/initStore';
import { tips } from '#dev-server/seed/tips';
import { userIdOf } from '#dev-server/seed/users';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { SearchUserModal } from './SearchUserModal';
import { TipsShareModal } from './shareModals';
import { usersFoundBy } from './userSearch';

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search users'), text);

describe('the search', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  const answer = (...results: PublicUser[]) => of({ status: 200, body: { results } });

  function open(request: (text: string) => Observable<{ status: number; body: { results: PublicUser[] } }>) {
    const asked: string[] = [];
    const send = (text: string) =>
      defer(() => {
        asked.push(text);
        return request(text);
      });
    initStore();
    renderWithStore(
      <SearchUserModal
        fetchUserFunction={(text) => usersFoundBy(send(text))}
        onUserChoosed={jest.fn()}
        onClose={jest.fn()}
      />,
    );
    return asked;
  }

  test('waits for two letters and a pause, and drops an answer that comes too late', () => {
    const asked = open((text) =>
      answer({ _id: text, userName: `Found ${text}` }).pipe(delay(text === 'abc' ? 5000 : 10)),
    );
    for (const [text, pause] of [
      ['a', 400],
      ['ab', 200],
      ['abc', 400],
      ['abcd', 6000],
    ] as const) {
      type(text);
      wait(pause);
    }

    expect(asked).toEqual(['abc', 'abcd']);
    expect(screen.getByText(/^Found/)).toHaveTextContent('Found abcd');
  });

  test('tries again after a failure, and only then says that it found nobody', () => {
    const asked: string[] = open(() => (asked.length < 2 ? throwError(() => new Error('offline')) : answer()));
    type('ab');
    wait(2200);
    expect(screen.queryByText('Search advice:')).toBeNull();

    wait(200);
    expect(screen.getByText('Search advice:')).toBeOnTheScreen();
  });
});

test('a tip is never offered to its sender, nor twice to a colleague', async () => {
  const { store, server } = await startSignedInApp();
  const tip = [...tips(server.db).values()].find(
    ({ _accessingUserGroupIds: ids, validationStatus }) => !ids?.length && validationStatus === 'validated',
  );
  renderWithStore(<TipsShareModal tips={tip as Tip} onClose={jest.fn()} />);
  const find = (name: RegExp) => screen.findByRole('button', { name });

  type('mi');
  fireEvent.press(await find(/^Send, Yusuf/));
  expect(screen.queryByText(/Camille/)).toBeNull();
  type('m');
  type('yus');

  expect(await find(/^Sent, Yusuf/)).toBeDisabled();
  expect(Object.values(selectTipsSharedTemp(store.getState()))).toMatchObject([
    { _tipsId: tip!._id, _userId: userIdOf('yusuf') },
  ]);
});
