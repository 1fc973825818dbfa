import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

type Props = { label: string; color: string; inverted?: boolean; style?: StyleProp<ViewStyle> };

export function SquareLabel({ label, color, inverted, style }: Props) {
  const backgroundColor = useLegibleGround(color);
  return (
    <View style={[styles.box, { borderColor: color }, inverted && { backgroundColor }, style]}>
      <Text numberOfLines={1} style={[styles.label, { color: inverted ? white : color }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 18, justifyContent: 'center', paddingHorizontal: 4, borderWidth: 1, borderRadius: 4 },
  label: { fontSize: 11, fontWeight: '600' },
});
