/*
 * Fills the room its parent gives it with a centred icon, the `feature` text as a title and one
 * fixed sentence. It holds no state and handles no presses.
 */
import Hammer from 'lucide-react-native/icons/hammer';
import { StyleSheet, View } from 'react-native';
import { Text } from './text/Text';

/** Stands where a feature will, and says so. */
export function Placeholder({ feature }: { feature: string }) {
  // The icon is hidden from screen readers, as the two texts already say everything.
  return (
    <View style={styles.root}>
      <Hammer size={32} color="#5b6472" aria-hidden />
      <Text style={styles.title}>{feature}</Text>
      <Text style={styles.text}>This part of the app isn't available yet.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  title: { fontSize: 18, fontWeight: '600', color: '#1f2733', textAlign: 'center' },
  text: { fontSize: 14, color: '#5b6472', textAlign: 'center' },
});
