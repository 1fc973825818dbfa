import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Mood } from '#/models/tips/moods/moods';
import { white } from '#/views/components/theme/palette';
import { getTipMetricColor, getTipMetricIcon } from '../tipLooks';

export function MoodDisc({ mood, size = 18, style }: { mood: Mood; size?: number; style?: StyleProp<ViewStyle> }) {
  const Icon = getTipMetricIcon(`${mood}s`);
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: getTipMetricColor(`${mood}s`) }, style]}>
      <Icon fill={white} style={{ width: 0.55 * size, height: 0.55 * size }} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 999, borderColor: white },
});
