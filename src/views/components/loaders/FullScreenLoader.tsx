/*
 * Centres a pulsing disc on a white area as large as its parent, with an optional label above it.
 * Caller styles come after the defaults and so win over them.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { darkBlue500, kelvoraBlue500, white } from '../theme/palette';
import { PulseSpinner } from './spinners';

type Props = {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  loaderSize?: number;
  loaderColor?: string;
};

/**
 * An empty label is left out together with its margin. `animating` isn't passed, so the spinner
 * runs for as long as this is mounted.
 */
export function FullScreenLoader({
  label,
  labelStyle,
  wrapperStyle,
  loaderSize = 60,
  loaderColor = kelvoraBlue500,
}: Props) {
  return (
    <View style={[styles.root, wrapperStyle]}>
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
      <PulseSpinner size={loaderSize} color={loaderColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  label: { fontSize: 14, marginBottom: 15, color: darkBlue500, textAlign: 'center' },
});
