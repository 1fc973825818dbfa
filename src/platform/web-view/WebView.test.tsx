import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { webViews } from '#test/platform/webView';
import { toScriptValue } from './pageText';
import { WebView } from './WebView';

const source = { uri: 'https://course.example/start?access_token=secret' };

test('passes on the messages of its page, and not those of a frame in it', () => {
  const onMessage = jest.fn();
  render(<WebView title="Course" source={source} onMessage={onMessage} />);
  webViews[0]!.post('from the page', 'https://course.example');
  webViews[0]!.post('from a frame', 'https://advert.example');
  expect(onMessage.mock.calls).toEqual([['from the page']]);
});

test.each([
  ['https://other.example/', true, false],
  ['mailto:ada@dornel.example', false, true],
  ['intent://scan#Intent;end', false, false],
  ['file:///data/secrets', false, false],
])('a link to %s: loaded %s, handed to the system %s', (url, isLoaded, isHandedOver) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  render(<WebView title="Course" source={source} />);
  expect(webViews[0]!.navigate(url)).toBe(isLoaded);
  expect(openURL.mock.calls.length > 0).toBe(isHandedOver);
});

test('keeps the token out of its errors', () => {
  const onError = jest.fn();
  render(<WebView title="Course" source={source} onError={onError} />);
  webViews[0]!.fail(`Cannot load ${source.uri}`);
  expect(String(onError.mock.calls[0])).toMatch(/course\.example(?!.*secret)/);
});

test('a value written into a script reads back unchanged, and cannot end the script', () => {
  const value = { text: '</script><!-- "50%" \\ \n \u2028' };
  expect(toScriptValue(value)).not.toContain('<');
  expect(new Function(`return ${toScriptValue(value)}`)()).toEqual(value);
});
