/*
 * Checks when a profile picture is a button and whose profile a press opens, judged by the
 * navigation stack and the current route's parameters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { initStore } from '#/store/initStore';
import { currentParams, describeStack, mountNavigationTree } from '#test/navigationTree';
import { renderWithStore } from '#test/renderWithStore';
import { ProfilePicture } from './ProfilePicture';

test("a ranking's row opens the profile of its user, not of its own id", () => {
  mountNavigationTree(initStore());
  // The two ids differ so that the route shows which one was taken: `_userId` goes before `_id`.
  renderWithStore(<ProfilePicture profile={{ _id: 'row', _userId: 'user' }} size={40} goToProfileOnPress />);
  fireEvent.press(screen.getByRole('button'));
  expect(describeStack()).toBe('Home UserProfile');
  expect(currentParams()).toEqual({ profileId: 'user' });
});

test('a record without an id is no button', () => {
  initStore();
  renderWithStore(<ProfilePicture profile={{}} size={40} goToProfileOnPress />);
  expect(screen.queryByRole('button')).toBeNull();
});
