import { View, type ViewProps } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';

type Props = Omit<ViewProps, keyof TouchableProps> &
  TouchableProps & {
    /** Width over height. */
    ratio?: number;
  };

/** A box whose height follows its width. It is a button with `onPress`. */
export function AspectRatioView({ ratio, style, ...props }: Props) {
  const Box = props.onPress ? Touchable : View;
  return <Box {...props} style={[{ aspectRatio: ratio }, style]} />;
}
