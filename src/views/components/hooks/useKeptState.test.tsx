import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput, View } from 'react-native';
import { StateKeeper, useKeptState } from './useKeptState';

function Field({ name }: { name: string }) {
  const [text, setText] = useKeptState(name, '');
  return <TextInput aria-label="Field" value={text} onChangeText={setText} />;
}

const layouts = {
  small: (name: string) => <Field name={name} />,
  large: (name: string) => (
    <View>
      <Field name={name} />
    </View>
  ),
};
const page = (layout: keyof typeof layouts, name: string, visit = 1) => (
  <View>
    <StateKeeper key={visit}>{layouts[layout](name)}</StateKeeper>
  </View>
);
const text = () => screen.getByLabelText('Field').props.value;

test('a text outlives its layout and a new id, but not its page', () => {
  render(page('small', 'post'));
  fireEvent.changeText(screen.getByLabelText('Field'), 'Half a sen');

  screen.rerender(page('small', 'post with an id of its own'));
  screen.rerender(page('large', 'post with an id of its own'));
  expect(text()).toBe('Half a sen');
  screen.rerender(page('small', 'another'));
  expect(text()).toBe('');

  screen.rerender(page('small', 'post', 2));
  expect(text()).toBe('');
});
