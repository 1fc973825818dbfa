import { StyleSheet, View } from 'react-native';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { usePasswordStrength } from '../../password/passwordStrength';

type Props = { password: string; minLength: number; barColor: string };

export function StrengthMeter({ password, minLength, barColor }: Props) {
  const { label, labelColor, progress } = usePasswordStrength(password, minLength);
  return (
    <LiveRegion aria-live="polite" style={styles.root}>
      {password !== '' && (
        <>
          <View aria-hidden style={styles.bar}>
            <SlidingProgressBar progress={progress} barColor={barColor} containerStyle={styles.track} />
          </View>
          <View style={styles.chip}>
            <Text style={[styles.label, { color: labelColor }]}>{label}</Text>
          </View>
        </>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flex: 1 },
  track: { height: 6, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  chip: { minWidth: 110, paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12, backgroundColor: white },
  label: { fontSize: 12, fontWeight: 'bold', textAlign: 'center' },
});
