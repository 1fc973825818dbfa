import { Platform, TouchableNativeFeedback, View } from 'react-native';
import { canUseRipple } from '../theme/browserFlags';
import { Touchable, type TouchableProps } from './Touchable';

type Props = Omit<TouchableProps, 'ref'> & {
  /** The colour of the ripple. */
  background?: string;
  /** Draws the ripple in front of the content. */
  useForeground?: boolean;
};

/** Ripples on android, and dims elsewhere. */
export function RippleTouchable({ background = '#E9E9E9', useForeground, style, children, ...props }: Props) {
  if (Platform.OS !== 'android' || !canUseRipple) {
    return (
      <Touchable {...props} style={style}>
        {children}
      </Touchable>
    );
  }
  return (
    <TouchableNativeFeedback
      accessibilityRole="button"
      delayPressIn={0}
      delayPressOut={0}
      background={TouchableNativeFeedback.Ripple(background, true)}
      useForeground={useForeground}
      {...props}
    >
      <View style={style}>{children}</View>
    </TouchableNativeFeedback>
  );
}
