/*
 * Draws the component kit on one page, inside the app's own store and safe-area providers. The
 * query string picks the body: one of three full-page views, or a scroll of sections when it names
 * none. Overlays arrive by two paths: an element that a section passes to setModal, or a portal or
 * permission request that StoredOverlay reads from the store. The event log sits above the body,
 * so callbacks can be read in whichever view is open.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getCurrentPortal } from '#/models/portals/selectors';
import { useAppSelector } from '#/store/hooks';
import { getStore } from '#/store/store';
import { PermissionModal } from '#/views/components/system-modals/PermissionModal';
import { lightGrey } from '#/views/components/theme/palette';
import { ToastContainer } from '#/views/components/toasts/ToastContainer';
import { drawSignedInPortal } from '#/views/overlays/signedInPortals';
import { Buttons, Fields, Selects } from './controls';
import { Lists, Loaders, Messages, Pictures } from './displays';
import { Events, options } from './kit';
import { Overlays, Toasts } from './overlays';
import { QuizResults } from './quizResults';
import { VideoEditor } from './videoEditor';
import { VideoRecording } from './videoRecording';

/** Every piece of the kit in each of its states. */
export function Gallery() {
  // Holds one element at a time: a second show replaces the first, and show(null) takes it away.
  const [modal, setModal] = useState<ReactNode>();
  // The first match wins, so `?sequences&recording` opens the video editor.
  return (
    <Provider store={getStore()}>
      <SafeAreaProvider>
        <View role="main" style={styles.page}>
          <Events />
          {options.has('sequences') ? (
            <VideoEditor />
          ) : options.has('participants') || options.has('themes') ? (
            <QuizResults />
          ) : options.has('recording') ? (
            <VideoRecording />
          ) : (
            <ScrollView contentContainerStyle={styles.sections}>
              <Overlays show={setModal} />
              <Toasts />
              <Buttons />
              <Fields />
              <Selects />
              <Messages />
              <Pictures />
              <Lists />
              <Loaders />
            </ScrollView>
          )}
          {modal}
          <StoredOverlay />
          <ToastContainer />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * The permission modal goes before a portal: while its flag is set the portal is not drawn, though
 * it stays in the store.
 */
function StoredOverlay() {
  const asksPermission = useAppSelector((state) => state.appContextNatif.showPermissionModal);
  const portal = useAppSelector(getCurrentPortal);
  if (asksPermission) return <PermissionModal />;
  return portal && drawSignedInPortal(portal);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lightGrey },
  sections: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
});
