import { StyleSheet, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { kelvoraBlue500, white } from '#/views/components/theme/palette';

type Props = {
  nbrTabs?: number;
  /** Counted from 1. */
  currentTabIdx?: number;
  color?: string;
  /** For tabs on white rather than on a band of `color`. */
  switchColors?: boolean;
};

export function CircularTabs({ nbrTabs = 3, currentTabIdx = 1, color = kelvoraBlue500, switchColors }: Props) {
  const [ink, paper] = switchColors ? [color, white] : [white, color];
  const numbers = Array.from({ length: nbrTabs }, (_, index) => index + 1);
  return (
    <View style={styles.row}>
      {numbers.map((number) => {
        const isCurrent = number === currentTabIdx;
        return (
          <View key={number} style={[styles.tab, { borderColor: ink }, isCurrent && { backgroundColor: ink }]}>
            <Text style={[styles.number, { color: isCurrent ? paper : ink }]}>{number}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  tab: { width: 37, height: 37, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 19 },
  number: { fontSize: 20, fontWeight: 'bold' },
});
