/*
 * Shows underlined text that can be pressed, with the press area widened by `hitslop` because the
 * text is small.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../text/Text';
import { hitslop } from '../theme/accessibility';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'children'> & { text: string; textColor?: string; textStyle?: StyleProp<TextStyle> };

export function LinkButton({ text, textColor, textStyle, ...props }: Props) {
  // `textColor` is applied after `textStyle` and wins over a colour in it; an empty one is
  // ignored.
  return (
    <Touchable hitSlop={hitslop} {...props}>
      <Text style={[styles.text, textStyle, !!textColor && { color: textColor }]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 12, textDecorationLine: 'underline' } });
