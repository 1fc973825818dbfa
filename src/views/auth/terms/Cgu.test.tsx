import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { i18n } from '#/i18n/i18n';
import type { Terms } from '#/models/auth/terms';
import { changePreferedLocale } from '#/services/language/actions';
import { syncTempData } from '#/services/sync/synchronisation';
import { raisedToasts } from '#/services/toasts/toast';
import { renderWithStore } from '#test/renderWithStore';
import { startApp, startSignedInApp } from '#test/testApp';
import { Cgu, type CguProps } from './Cgu';

const UNREAD = 'Please read the information and conditions in full';

async function showTerms(
  terms: Terms,
  { start = startSignedInApp, ...props }: CguProps & { start?: typeof startApp } = {},
) {
  const app = await start();
  app.server.trouble.on('/public/cgu', { status: 200, body: { cguVersion: 1, ...terms } });
  const onCugAccepted = jest.fn();
  const toasts: unknown[] = [];
  raisedToasts.subscribe(({ text }) => toasts.push(text));
  renderWithStore(<Cgu {...props} onCugAccepted={onCugAccepted} />);
  await waitFor(() => expect(screen.queryByText('Loading Legal Information...')).toBeNull());
  const acceptances = () => app.server.trouble.requests.filter(({ path }) => path === '/v1/cgus/accept');
  return { ...app, onCugAccepted, toasts, acceptances };
}

afterEach(() => void i18n.changeLanguage('en'));

const acceptButton = () => screen.getByRole('button', { name: 'Accept' });
const measureText = (height: number) => fireEvent(screen.getByText('The terms'), 'contentSizeChange', 300, height);
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByText('The terms'), {
    nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 240 } },
  });

it('is accepted only once the text has been scrolled to its end', async () => {
  const { onCugAccepted, toasts } = await showTerms({ cguContent: 'The terms' });
  measureText(1000);

  scrollTo(739);
  fireEvent.press(acceptButton());
  expect(toasts).toEqual([UNREAD]);

  scrollTo(740);
  scrollTo(0);
  fireEvent.press(acceptButton());
  expect(onCugAccepted).toHaveBeenCalledWith(1);
});

it('counts a text that fits as read, until it grows', async () => {
  await showTerms({ cguContent: 'The terms' });

  measureText(240);
  expect(screen.queryByLabelText(UNREAD)).toBeNull();

  measureText(241);
  expect(screen.getByLabelText(UNREAD)).toBeOnTheScreen();
});

it('hands the version of terms without a text to the caller when nobody is signed in', async () => {
  const { onCugAccepted, acceptances } = await showTerms({}, { start: startApp });

  fireEvent.press(acceptButton());

  expect(onCugAccepted).toHaveBeenCalledWith(1);
  expect(acceptances()).toEqual([]);
});

it('asks for a tick only where a document needs one', async () => {
  await showTerms({ cguUrl: '/terms', cguAreReadOnly: true, policyUrl: '/privacy' });
  expect(screen.queryByLabelText('You accept the Legal information')).toBeNull();
  expect(acceptButton()).toBeDisabled();

  fireEvent.press(screen.getByLabelText('You accept the Privacy Policy'));

  expect(acceptButton()).toBeEnabled();
});

it('names a document that needs no tick as a title would', async () => {
  const { store } = await showTerms({ cguUrl: '/terms', cguAreReadOnly: true });
  await act(() => lastValueFrom(store.dispatch(changePreferedLocale('de')), { defaultValue: undefined }));
  expect(await screen.findByRole('link', { name: 'Rechtliche Informationen' })).toBeOnTheScreen();
});

it('reaches the server later, if not at once', async () => {
  const { server, store, onCugAccepted, acceptances } = await showTerms({});
  server.trouble.on('/cgus/accept', { status: 503, times: 1 });
  const synchronise = () => lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });

  fireEvent.press(acceptButton());
  expect(onCugAccepted).toHaveBeenCalledWith(1);
  for (const _pass of ['refused', 'taken', 'idle']) await act(synchronise);

  expect(acceptances()).toHaveLength(2);
  expect(store.getState().userProfile).toMatchObject({
    acceptedTosVersionsLocal: [{ version: 1 }],
    acceptancesToSend: {},
  });
});

it('has nothing to tick, accept or refuse when it is only read', async () => {
  await showTerms(
    { cguContent: 'The terms', cguUrl: '/terms' },
    { readonly: true, cguAreAccepted: true, hideLanguageSwitch: true },
  );

  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(['Close']);
});
