import { fireEvent, screen } from '@testing-library/react-native';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { PasswordInputWithStrengthBar } from './PasswordInputWithStrengthBar';

function showField(password: string) {
  initStore();
  renderWithStore(<PasswordInputWithStrengthBar password={password} />);
}

it('shows neither the eye nor the strength while it is empty', () => {
  showField('');
  expect(screen.queryAllByRole('button')).toEqual([]);
});

it('reveals the password, names its strength and ticks off the rules that it meets', () => {
  showField('abcdefghi');
  const isMasked = () => screen.getByLabelText('Enter your new password').props.secureTextEntry;
  expect(isMasked()).toBe(true);
  expect(screen.getByText('Password strength: So-so')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(isMasked()).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Password rules' }));
  expect(screen.getByRole('checkbox', { checked: false })).toHaveTextContent('1 uppercase');
});
