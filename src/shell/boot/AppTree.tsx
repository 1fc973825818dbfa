/*
 * Builds the frame around the navigator: store, looks, portals, safe area, keyboard, activity
 * monitoring, modals and toasts. The nesting carries meaning, since the inner parts read contexts
 * that the outer ones provide. Once mounted, it also reports the first screen, after waiting for
 * the signed-in code if a user is logged in.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { isInHighContrast } from '#/models/design/selectors';
import { isUserLogged } from '#/models/user/selectors';
import { pageStyle } from '#/platform/browser/pageStyle';
import { markFirstScreenShown } from '#/platform/firstScreen';
import { GestureRoot } from '#/platform/input/GestureRoot';
import { ActivityMonitoringContainer } from '#/shell/activity-monitor/ActivityMonitoringContainer';
import { AppModalsHost } from '#/shell/overlays/AppModalsHost';
import { RootNavigator } from '#/shell/root/RootNavigator';
import { loadSignedInBundle } from '#/shell/root/signedInBundle';
import { useAppSelector } from '#/store/hooks';
import { getStore } from '#/store/store';
import { ModalHost } from '#/views/components/modals/ModalHost';
import { WindowEdges } from '#/views/components/page/windowEdges';
import { HighContrastContext } from '#/views/components/text/legible';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ToastContainer } from '#/views/components/toasts/ToastContainer';
import { AboveKeyboard } from './AboveKeyboard';
import { ErrorCodesContainer } from './ErrorCodesContainer';
import { GlobalLoadingBar } from './GlobalLoadingBar';
import { StorageWarning } from './StorageWarning';

export function AppTree() {
  // Runs once and reads the store directly, so only the login state at mounting decides whether to
  // wait; a later sign-in does not run it again.
  useEffect(() => {
    // Until its code is there, a signed-in learner sees no more than a loader.
    const code = isUserLogged(getStore().getState()) ? loadSignedInBundle() : Promise.resolve();
    // The frame callback comes before the paint, and the timeout inside it lets that paint go
    // ahead before the screen is marked as shown.
    code.then(() => requestAnimationFrame(() => setTimeout(markFirstScreenShown)));
  }, []);

  // `Provider` must enclose `Looks`, which reads the store. `SafeAreaProvider` must enclose
  // `AboveKeyboard`, which reads the insets and has to sit inside `SafeAreaView` to begin at the
  // safe area's top. `PortalProvider` adds no root host of its own, because `GlobalPortalHost`
  // supplies it within the outer `ModalHost`. Toasts and warnings sit outside the inner
  // `ModalHost` but inside the activity monitor, so touches on them count as activity too.
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={getStore()}>
        <Looks>
          <PortalProvider shouldAddRootHost={false}>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <SafeAreaView style={styles.window}>
                <ModalHost modals={<GlobalPortalHost />}>
                  <AboveKeyboard>
                    <ActivityMonitoringContainer>
                      <ModalHost modals={<AppModalsHost />}>
                        <RootNavigator />
                        <GlobalLoadingBar />
                      </ModalHost>
                      <ToastContainer />
                      <ErrorCodesContainer />
                      <StorageWarning />
                    </ActivityMonitoringContainer>
                  </AboveKeyboard>
                </ModalHost>
              </SafeAreaView>
              <WindowEdges />
            </SafeAreaProvider>
          </PortalProvider>
        </Looks>
      </Provider>
    </GestureRoot>
  );
}

/** The organisation's colour and the learner's contrast, for what takes no design. */
function Looks({ children }: { children: ReactNode }) {
  const { mainColor, mainColorText } = useDesign();
  const isHighContrast = useAppSelector(isInHighContrast);
  // The page style lives outside React, so it is set in an effect, and again only when the colour
  // changes.
  useEffect(() => pageStyle.setMainColor(mainColor), [mainColor]);
  // Without high contrast the value is undefined, so the context then carries no colour to use
  // instead.
  return <HighContrastContext value={isHighContrast ? mainColorText : undefined}>{children}</HighContrastContext>;
}

/** Takes the portals that name no host, and draws them above everything else. */
const GlobalPortalHost = () => <PortalHost name="root" />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Shows behind the system's bars, whose icons are dark.
  window: { flex: 1, backgroundColor: white },
});
