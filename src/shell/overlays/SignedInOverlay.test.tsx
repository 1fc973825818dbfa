import 'react-native-gesture-handler/jestSetup';
import { PortalProvider } from '@gorhom/portal';
import { act, screen } from '@testing-library/react-native';
import { PORTALS } from '#/models/portals/portals';
import { getCurrentPortal } from '#/models/portals/selectors';
import { showPortal } from '#/services/portals/actions';
import { useAppSelector } from '#/store/hooks';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { LoggedPortal, LoggedPortalHost } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { crashReports } from '#test/platform/crashReporter';
import { toasts } from '#test/renderScreen';
import { renderWithStore } from '#test/renderWithStore';
import { SignedInOverlay } from './SignedInOverlay';

const ERROR_TEXT = ['An error occurred, please try again later'];
const onClose = () => {};

beforeEach(() => {
  initStore();
  jest.spyOn(console, 'error').mockImplementation();
});

test('a portal that throws is hidden, reported and told of, and the next one opens', () => {
  const Overlay = () => <SignedInOverlay kind={undefined} portal={useAppSelector(getCurrentPortal)} />;
  renderWithStore(<Overlay />);
  const { dispatch } = getStore();

  act(() => dispatch(showPortal(PORTALS.DELETION_MODAL, { text: {} as string, onClose, onConfirm: onClose })));
  expect(getCurrentPortal(getStore().getState())).toBeNull();
  expect(toasts).toEqual(ERROR_TEXT);
  expect(crashReports).toHaveLength(1);

  act(() => dispatch(showPortal(PORTALS.DELETION_MODAL, { text: 'Sure?', onClose, onConfirm: onClose })));
  expect(screen.getByText('Sure?')).toBeOnTheScreen();
});

test('a modal of a page that throws spares the app', () => {
  renderWithStore(
    <PortalProvider>
      <Text>Page</Text>
      <LoggedPortal>
        <Text>{{} as string}</Text>
      </LoggedPortal>
      <LoggedPortalHost />
    </PortalProvider>,
  );
  expect(screen.getByText('Page')).toBeOnTheScreen();
  expect(toasts).toEqual(ERROR_TEXT);
});
