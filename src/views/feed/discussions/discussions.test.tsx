/*
 * Tests the discussion lists, the thread screen and the actions on a post through what the learner
 * sees and presses. Each test starts with a new signed-in app, whose store is fed or read directly
 * where the screen isn't enough. Posts come from the `discussion` factory, and `drawList` shows
 * them in a list without the rest of its page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import type { Discussion } from '#/models/discussions/discussion';
import { commentsToCreate, getCommentsToReport } from '#/models/discussions/selectors';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { fetchAll } from '#/services/full-load/fetchAll';
import { RECEIVE_DISCUSSION_DATA } from '#/store/ActionTypes';
import { getDispatch } from '#/store/store';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { clipboard } from '#test/platform/clipboard';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { DiscussionCommentsList } from './DiscussionCommentsList';
import { DiscussionList, type DiscussionListProps } from './list/DiscussionList';
import { DiscussionListPaginated } from './list/DiscussionListPaginated';

/**
 * Counts from 1, so `range(3)` is `[1, 2, 3]` and the numbers can go straight into the texts.
 */
const range = (length: number) => Array.from({ length }, (_, index) => index + 1);

/**
 * `discussion('a', 2)` has the answers `a-1`, dated 1000, and `a-2`, dated 2000: a lower number is
 * an older answer. The answers carry no `_discussionId`, and the test of reports relies on that.
 */
const discussion = (_id: string, nbAnswers = 0, fields: Partial<Discussion> = {}): Discussion => ({
  _id,
  _userId: 'nora',
  _lessonId: 'lesson',
  title: `Post ${_id}`,
  clientCreationDate: 1000,
  comments: range(nbAnswers).map((n) => ({
    _id: `${_id}-${n}`,
    _userId: 'hugo',
    type: 'comment',
    body: `Answer ${n}`,
    clientCreationDate: 1000 * n,
  })),
  ...fields,
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The `query` form gives an empty list when nothing matches, where the `get` form would throw, so
 * that zero can be counted.
 */
const countOf = (text: RegExp) => screen.queryAllByText(text).length;
const drawList = (props: DiscussionListProps, List = DiscussionList) => renderScreen('Home', () => <List {...props} />);

let app: Awaited<ReturnType<typeof startSignedInApp>>;

beforeEach(async () => {
  app = await startSignedInApp();
});

// Closed once, after the last test, as an open connection can keep the test process from ending.
afterAll(() => void getDispatch()(getDiscussionSocket()).close());

test('a thread shows its oldest answers, then all, then none', () => {
  drawList({ discussions: [discussion('a', 5)], nbTeaserComments: 2 });
  // Two equal counts say that answers 1 and 2 are there and that no other is. The button then
  // offers the rest, 5 - 2 = 3.
  expect([countOf(/^Answer [12]$/), countOf(/^Answer/)]).toEqual([2, 2]);
  press('See more (3)');
  expect(countOf(/^Answer/)).toBe(5);
  press('Collapse');
  expect(countOf(/^Answer/)).toBe(0);
  expect(screen.getByText('See more (5)')).toBeTruthy();
});

test('a host with a screen for threads is asked for it, and a phone never answers in place', () => {
  const host = { onPressItemShowMore: jest.fn(), onPressItemReply: jest.fn(), onPressItemSend: jest.fn() };
  // Without `nbTeaserComments` three of the five answers show, and the button offers 2. The
  // presses must leave those three as they are and open no field, since the host gets the
  // discussion's id instead.
  drawList({ discussions: [discussion('a', 5)], ...host });
  press('See more (2)');
  press('Reply.');
  expect([host.onPressItemShowMore.mock.calls, host.onPressItemReply.mock.calls]).toEqual([[['a']], [['a']]]);
  expect(countOf(/^Answer/)).toBe(3);
  expect(screen.queryByPlaceholderText('Comment...')).toBeNull();
});

test('a paged list starts with the newest', () => {
  drawList({ discussions: range(7).map((n) => discussion(String(n))) }, DiscussionListPaginated);
  // Seven posts come in steps of three. Posts 5 to 7 show first and 4 are left; a press makes it
  // six with 1 left, and another shows all seven and takes the button away.
  expect([countOf(/^Post [567]$/), countOf(/^Post/)]).toEqual([3, 3]);
  press('Display more comments (4)');
  press('Display more comments (1)');
  expect([countOf(/^Post/), countOf(/^Display more/)]).toEqual([7, 0]);
});

test('a text written before its thread has come is kept, and once sent shows under all the answers', () => {
  renderScreen('DiscussionCommentsList', DiscussionCommentsList, {
    type: 'lesson',
    contentId: 'lesson',
    discussionId: 'a',
  });
  fireEvent.changeText(screen.getByPlaceholderText('Comment...'), 'Answer of mine');
  // The thread isn't in the store yet, so this press must send nothing and leave the text in the
  // field.
  press('Send the message');
  expect(screen.getByDisplayValue('Answer of mine')).toBeTruthy();

  act(() => void app.store.dispatch({ type: RECEIVE_DISCUSSION_DATA, data: discussion('a', 12) }));
  // With `\d` only the numbered answers count, ten of the twelve at first. The last pattern has no
  // `\d` and so takes in "Answer of mine" too: 12 + 1 = 13.
  expect(countOf(/^Answer \d/)).toBe(10);
  press('Send the message');
  expect(commentsToCreate(app.store.getState())).toMatchObject([{ _discussionId: 'a', body: 'Answer of mine' }]);
  expect(countOf(/^Answer /)).toBe(13);
});

test('half a sentence is there again when its thread is', () => {
  const openThread = (discussionId: string) =>
    renderScreen('DiscussionCommentsList', DiscussionCommentsList, {
      type: 'lesson',
      contentId: 'lesson',
      discussionId,
    });
  // Looked up at each call, because every opened screen has a field of its own.
  const field = () => screen.getByPlaceholderText('Comment...');
  openThread('a');
  fireEvent.changeText(field(), 'Half a sen');
  screen.unmount();

  openThread('b');
  expect(field().props.value).toBe('');
  screen.unmount();

  openThread('a');
  expect(field().props.value).toBe('Half a sen');
  act(() => void app.store.dispatch({ type: RECEIVE_DISCUSSION_DATA, data: discussion('a') }));
  press('Send the message');
  // Sending must remove the entry for `a` and not leave a blank draft there. Thread `b`, which was
  // only opened, must have left none either.
  expect(app.store.getState().comment.drafts).toEqual({});
});

describe("a post's actions", () => {
  // The right to report comes with the full load. `defaultValue` keeps `lastValueFrom` from
  // rejecting if the load completes without a value.
  const allowReports = () => lastValueFrom(app.store.dispatch(fetchAll()), { defaultValue: undefined });
  const options = () => ['Copy', 'Remove', 'Report'].filter((option) => screen.queryByText(option));

  // The factory's author is `nora`, so empty fields make another's post. The third case skips the
  // load and thus lacks the right to report. In the last one a long press must open nothing, not
  // even the copy option.
  test.each<[string, Partial<Discussion>, boolean, string[]]>([
    ["one's own", { _userId: DEMO_USER_ID }, true, ['Copy', 'Remove']],
    ["another's", {}, true, ['Copy', 'Report']],
    ["another's, where nothing is reported", {}, false, ['Copy']],
    ['one to the administrators', { audience: { type: 'admin' } }, true, []],
  ])('%s', async (_, fields, canReport, expected) => {
    if (canReport) await allowReports();
    drawList({ discussions: [discussion('a', 0, fields)] });
    fireEvent(screen.getByText('Post a'), 'longPress');
    expect(options()).toEqual(expected);
  });

  test("a report names the answer's discussion, which the server's copy of it does not", async () => {
    await allowReports();
    drawList({ discussions: [discussion('a', 1)] });
    fireEvent(screen.getByText('Answer 1'), 'longPress');
    press('Report');
    // The discussion's id can only have been added on the way from the list to the action, since
    // the factory's answer lacks it.
    expect(getCommentsToReport(app.store.getState())).toEqual({ 'a-1': { commentId: 'a-1', discussionId: 'a' } });
  });

  test('"Copied" shows only when the clipboard has the stored text', async () => {
    const title = 'See [Fire](lesson-1)';
    drawList({ discussions: [discussion('a', 0, { title })] });
    // The first copy fails and the second succeeds, so a single "Copied" after two presses shows
    // that the failed one stayed silent. The result is waited for because copying is asynchronous.
    for (const isWritable of [false, true]) {
      clipboard.isWritable = isWritable;
      press('Actions on this comment');
      press('Copy');
    }
    await waitFor(() => expect([clipboard.text, toasts]).toEqual([title, ['Copied']]));
  });
});
