import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { white } from '../theme/palette';

/** Lies over the bottom edge of something that scrolls, as a sign that there is more. */
export function WhiteFade({ height }: { height: number }) {
  return <LinearGradient colors={['rgba(255, 255, 255, 0)', white]} style={[styles.fade, { height }]} />;
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
