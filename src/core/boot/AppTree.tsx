/*
 * Nests the providers that the screens need and lays the overlays over the navigator. The store is
 * outside the portals and the safe area, so whatever is drawn inside can read it. Siblings that
 * come later are drawn above earlier ones, which is why the portal host stands last.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ActivityMonitoringContainer } from '#/core/activity-monitor/ActivityMonitoringContainer';
import { markFirstScreenShown } from '#/core/firstScreen';
import { getStore } from '#/core/store/store';
import { AppModalsHost } from '#/navigation/overlays/AppModalsHost';
import { RootNavigator } from '#/navigation/RootNavigator';
import { GestureRoot } from '#/platform/GestureRoot';
import { ToastContainer } from '#/views/components/toasts/ToastContainer';
import { ErrorCodesContainer } from './ErrorCodesContainer';
import { GlobalLoadingBar } from './GlobalLoadingBar';

export function AppTree() {
  useEffect(() => {
    // Waits for the next frame and then for a fresh task, so the mark isn't set during the effect
    // itself.
    requestAnimationFrame(() => setTimeout(markFirstScreenShown));
  }, []);

  // The provider adds no root host of its own, because GlobalPortalHost supplies the one named
  // "root" inside the safe area.
  return (
    <GestureRoot style={styles.fill}>
      <Provider store={getStore()}>
        <PortalProvider shouldAddRootHost={false}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <SafeAreaView style={styles.fill}>
              <ActivityMonitoringContainer>
                <RootNavigator />
                <GlobalLoadingBar />
                <AppModalsHost />
                <ToastContainer />
                <ErrorCodesContainer />
              </ActivityMonitoringContainer>
              <GlobalPortalHost />
            </SafeAreaView>
          </SafeAreaProvider>
        </PortalProvider>
      </Provider>
    </GestureRoot>
  );
}

/** Takes the portals that name no host, and draws them above everything else. */
const GlobalPortalHost = () => <PortalHost name="root" />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
