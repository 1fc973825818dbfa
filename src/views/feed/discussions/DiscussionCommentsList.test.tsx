/*
 * Opens the thread screen in a signed-in test app with two addresses that lead to no discussion,
 * and checks that both end in the message about missing content.
 */
import { screen } from '@testing-library/react-native';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { getDispatch } from '#/store/store';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { renderScreen } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { DiscussionCommentsList } from './DiscussionCommentsList';

// In a file of its own: the socket stays with the server that it first connects to.
afterAll(() => void getDispatch()(getDiscussionSocket()).close());

test('the thread of a discussion that is gone says so', async () => {
  await startSignedInApp();
  renderScreen('DiscussionCommentsList', DiscussionCommentsList, {
    type: 'lesson',
    contentId: lessonIdOf('welcome'),
    discussionId: 'gone',
  });
  // The discussion is not in the store yet, but that alone must not count as gone: the page loads
  // first, and the message comes later.
  expect(screen.getByLabelText('Loading...')).toBeTruthy();
  expect(await screen.findByText('Oops! This content is not available')).toBeTruthy();
});

test('the address of a discussion without its content says so too, and has a way back', async () => {
  await startSignedInApp();
  renderScreen('DiscussionCommentsList', DiscussionCommentsList, { type: 'lesson', discussionId: 'any' });
  // Nothing has to be awaited here: without a `contentId` the first render already decides on the
  // message.
  expect(screen.getByText('Oops! This content is not available')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Previous' })).toBeOnTheScreen();
});
