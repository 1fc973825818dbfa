/*
 * Draws a number on a round ground, 24 by 24 unless `style` changes it. The ground that shows is
 * the answer of `useLegibleGround` for both colours, not `color` itself, while the text keeps the
 * colour it was given.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';

type Props = {
  number: number;
  color: string;
  textColor: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CountBadge({ number, color, textColor, style, textStyle }: Props) {
  const backgroundColor = useLegibleGround(color, textColor);
  // The colours stand last in both arrays, so `style` and `textStyle` can change size and place
  // but not the pair chosen here.
  return (
    <View style={[styles.disc, style, { backgroundColor }]}>
      <Text style={[styles.number, textStyle, { color: textColor }]}>{number}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 24, height: 24, padding: 1, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 10, fontWeight: 'bold', letterSpacing: -0.1 },
});
