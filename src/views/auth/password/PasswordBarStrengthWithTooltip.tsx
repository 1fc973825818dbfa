import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { white } from '#/views/components/theme/palette';
import { PasswordBarStrength } from './PasswordBarStrength';
import { PasswordStrengthTooltip } from './PasswordStrengthTooltip';

type Props = {
  password?: string;
  description?: string;
  mainColor?: string;
  tooltipStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
};

export function PasswordBarStrengthWithTooltip({
  password,
  description,
  mainColor,
  tooltipStyle,
  wrapperStyle,
}: Props) {
  return (
    <View style={[styles.row, wrapperStyle]}>
      <View style={styles.box}>
        <PasswordBarStrength password={password} description={description} descriptionStyle={styles.description} />
      </View>
      <PasswordStrengthTooltip password={password} mainColor={mainColor} tooltipStyle={tooltipStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, padding: 10, borderRadius: 10, backgroundColor: white },
  description: { fontSize: 11 },
});
