import { Linking } from 'react-native';
import { raisedToasts } from '#/services/toasts/toast';
import { openUrl } from './openUrl';

test.each([
  ['https://example.org/a?b=c', true],
  [' HTTP://example.org', true],
  ['mailto:help@example.org', true],
  ['tel:+33123456789', true],
  ['javascript:alert(1)//https://example.org', false],
  ['intent://scan/#Intent;scheme=other;end', false],
  ['file:///etc/hosts', false],
  ['data:text/html,<p>', false],
  ['//example.org', false],
  [undefined, false],
])('%s opens: %s', async (address, opens) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const onToast = jest.fn();
  const toasts = raisedToasts.subscribe(onToast);

  await openUrl(address);
  toasts.unsubscribe();

  expect(open.mock.calls).toEqual(opens ? [[address?.trim()]] : []);
  expect(onToast).toHaveBeenCalledTimes(opens ? 0 : 1);
});
