import { Portal, PortalHost } from '@gorhom/portal';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** While it is mounted, android's status bar has light icons on this colour. */
export function StatusBarShade({ color }: { color: string }) {
  const { top } = useSafeAreaInsets();
  if (Platform.OS !== 'android') return null;
  return (
    <>
      <StatusBar barStyle="light-content" />
      <Portal hostName={HOST}>
        <View style={[styles.strip, { height: top, backgroundColor: color }]} />
      </Portal>
    </>
  );
}

/** Android draws edge to edge, so the bar's colour is whatever stands behind it: outside the safe area. */
export const StatusBarShadeHost = () => <PortalHost name={HOST} />;

const HOST = 'status-bar';

const styles = StyleSheet.create({ strip: { position: 'absolute', top: 0, left: 0, right: 0 } });
