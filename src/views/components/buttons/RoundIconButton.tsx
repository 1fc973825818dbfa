/*
 * Draws a raised disc of 62 points with an optional icon above an optional one-line label. Whether
 * it responds to presses depends on `onPress` alone, and the remaining props go to whichever
 * element is chosen.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import { createElevationStyle } from '../theme/elevation';
import { labelText, white } from '../theme/palette';
import type { TouchableProps } from './Touchable';
import { Touchable } from './Touchable';

type Props = Omit<TouchableProps, 'style' | 'children'> & {
  Icon?: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  text?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  btnColor?: string;
  btnStyle?: StyleProp<ViewStyle>;
};

/** A raised disc with a picture and a small label. It is a button only with `onPress`. */
export function RoundIconButton(props: Props) {
  const { Icon, iconStyle, iconColor, text, textColor, textStyle, btnColor, btnStyle, ...disc } = props;
  // Adding or dropping `onPress` later changes the element type, so React mounts the disc and its
  // content anew.
  const Disc = disc.onPress ? Touchable : View;
  // The colours fall back only when null or undefined. `!!text` keeps an empty string from landing
  // directly in a `View`, where React Native allows no bare text.
  return (
    <Disc {...disc} style={[styles.disc, { backgroundColor: btnColor ?? white }, btnStyle]}>
      {Icon && <Icon fill={iconColor ?? labelText} style={[styles.icon, iconStyle]} />}
      {!!text && (
        <Text numberOfLines={1} style={[styles.text, { color: textColor ?? labelText }, textStyle]}>
          {text}
        </Text>
      )}
    </Disc>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 31,
    ...createElevationStyle(4),
  },
  icon: { width: 30, height: 30 },
  text: { maxWidth: 52, fontSize: 8, fontWeight: 'bold', letterSpacing: -0.1 },
});
