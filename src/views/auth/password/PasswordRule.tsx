import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';

type Props = {
  isValid?: boolean;
  /** The colour of a rule that is met. */
  color?: string;
  label?: string;
  ruleStyles?: StyleProp<ViewStyle>;
  validationTextStyle?: StyleProp<TextStyle>;
  validationIconStyle?: StyleProp<ViewStyle>;
};

const TICK = 'M1 4l3 3 6-6';
const CROSS = 'M2.5 1l6 6m0-6l-6 6';

export function PasswordRule({
  isValid = false,
  color,
  label,
  ruleStyles,
  validationTextStyle,
  validationIconStyle,
}: Props) {
  const tint = isValid ? color : darkBlue500;
  return (
    <View accessible role="checkbox" aria-checked={isValid} aria-disabled style={[styles.row, ruleStyles]}>
      <Svg width={11} height={8} viewBox="0 0 11 8" style={validationIconStyle} aria-hidden>
        <Path d={isValid ? TICK : CROSS} fill="none" stroke={tint} strokeWidth={1.8} strokeLinecap="round" />
      </Svg>
      <Text style={[{ color: tint, fontWeight: isValid ? '700' : '500' }, validationTextStyle]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4 },
});
