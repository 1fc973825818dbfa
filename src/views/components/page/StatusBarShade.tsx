import { Platform, StatusBar } from 'react-native';
import { useWindowEdges } from './windowEdges';

/** While it is mounted, android's status bar has light icons on this colour. */
export function StatusBarShade({ color }: { color: string }) {
  const isAndroid = Platform.OS === 'android';
  useWindowEdges(isAndroid ? color : undefined);
  return isAndroid ? <StatusBar barStyle="light-content" /> : null;
}
