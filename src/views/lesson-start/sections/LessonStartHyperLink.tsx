import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { hitslop } from '#/views/components/theme/accessibility';
import { darkGrey200 } from '#/views/components/theme/palette';

type Props = { label?: string; onPress?: () => void; revertIcon?: boolean; style?: StyleProp<ViewStyle> };

const ArrowIcon = lineIcon(ArrowRight);

export function LessonStartHyperLink({ label, onPress, revertIcon, style }: Props) {
  return (
    <Touchable hitSlop={hitslop} onPress={onPress} style={[styles.link, style]}>
      <Text style={styles.label}>{label}</Text>
      <ArrowIcon fill={darkGrey200} style={[styles.arrow, revertIcon && styles.turned]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { fontSize: 12, fontWeight: 'bold', color: darkGrey200 },
  arrow: { width: 15, height: 15 },
  turned: { transform: [{ rotate: '180deg' }] },
});
