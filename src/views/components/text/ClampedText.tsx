import type { TextProps } from 'react-native';
import { Text } from './Text';

/** A text that ends in an ellipsis after `numberOfLines` lines. */
export function ClampedText({ lineHeight, style, ...props }: TextProps & { lineHeight?: number }) {
  return <Text {...props} style={[{ lineHeight }, style]} />;
}
