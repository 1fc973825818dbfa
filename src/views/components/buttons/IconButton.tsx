/*
 * Makes a pressable out of a single icon, with the press area widened by `hitslop`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { hitslop } from '../theme/accessibility';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'children'> & {
  Icon: IconComponent;
  accessibilityLabel: string;
  fill?: string;
  iconStyle?: StyleProp<ViewStyle>;
};

export function IconButton({ Icon, fill, iconStyle, ...props }: Props) {
  // The props follow `hitSlop`, so a caller can set its own.
  return (
    <Touchable hitSlop={hitslop} {...props}>
      <Icon fill={fill} style={iconStyle} />
    </Touchable>
  );
}
