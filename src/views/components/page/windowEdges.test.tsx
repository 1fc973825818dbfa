/*
 * Checks that a `Backdrop` in a layer colours the strips behind the system's bars, and that one in
 * a `ModalWindow` does not. No prop links the modals to `WindowEdges`; they meet in the module
 * state behind `useWindowEdges`.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Backdrop } from '../modals/Backdrop';
import { ModalHost } from '../modals/ModalHost';
import { ModalWindow } from '../modals/ModalWindow';
import { scrim } from '../theme/palette';
import { WindowEdges } from './windowEdges';

const edgeColors = () => {
  // Matching the host view by name counts each strip once, without the components wrapped around
  // it.
  const edges = screen.UNSAFE_getByType(WindowEdges).findAll(({ type }) => type === ('View' as never));
  return edges.map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
};

test('what dims the whole screen dims it behind the system’s bars too, for as long as it is there', () => {
  const page = (modal?: 'layer' | 'window') => (
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 16, left: 0 }}>
      <ModalHost
        modals={
          <>
            {modal === 'layer' && <Backdrop />}
            {modal === 'window' && (
              <ModalWindow onBack={() => {}}>
                <Backdrop />
              </ModalWindow>
            )}
          </>
        }
      >
        {null}
      </ModalHost>
      <WindowEdges />
    </SafeAreaInsetsContext>
  );

  render(page('layer'));
  // Insets of 24 and 16 give a top and a bottom strip, and the sides of 0 are filtered out, so one
  // shade makes two colours.
  expect(edgeColors()).toEqual([scrim, scrim]);
  // A window of the system lies over the bars by itself.
  screen.rerender(page('window'));
  // This also shows that the layer's shade left when it unmounted.
  expect(edgeColors()).toEqual([]);
});
