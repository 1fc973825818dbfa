import 'react-native-gesture-handler/jestSetup';
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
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

test('a modal of a page that throws spares the app, and can be opened again', () => {
  const Page = () => {
    const [text, setText] = useState<unknown>();
    return (
      <>
        <Text onPress={() => setText({})}>Open badly</Text>
        <Text onPress={() => setText('Modal')}>Open</Text>
        {text !== undefined && (
          <LoggedPortal onFailure={() => setText(undefined)}>
            <Text>{text as string}</Text>
          </LoggedPortal>
        )}
      </>
    );
  };
  renderWithStore(
    <PortalProvider>
      <Page />
      <LoggedPortalHost />
    </PortalProvider>,
  );
  fireEvent.press(screen.getByText('Open badly'));
  expect(toasts).toEqual(ERROR_TEXT);
  fireEvent.press(screen.getByText('Open'));
  expect(screen.getByText('Modal')).toBeOnTheScreen();
});
