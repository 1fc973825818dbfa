import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import type { IconComponent } from '#/views/components/icons/icon';
import { darkBlue100 } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  label: string;
  Icon?: IconComponent;
  onPress: () => void;
  /** A band across the column, for tablets. */
  useLargeVersion?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LessonStartContentCommonButton({
  design,
  label,
  Icon,
  onPress,
  useLargeVersion: isBand,
  style,
}: Props) {
  return (
    <RoundedButton
      variant="outlined"
      text={label}
      textColor={design.mainColor}
      Icon={Icon}
      onPress={onPress}
      size="large"
      btnStyle={[styles.pill, isBand && styles.band, style]}
      iconStyle={styles.icon}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  pill: { gap: 10, marginBottom: 20 },
  band: { height: 50, borderRadius: 0, borderLeftWidth: 0, borderRightWidth: 0, borderColor: darkBlue100 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 14, lineHeight: 16, fontWeight: 'bold' },
});
