/*
 * Draws a pill-shaped press target inside a band that sets its height and centres it. The content
 * is either the label or, while loading, a spinner.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { FlowSpinner } from '../loaders/spinners';
import { Text } from '../text/Text';
import { focusRingApart } from '../theme/accessibility';
import { Touchable } from './Touchable';

type Props = {
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Unlike `RoundedButton`, this one still takes presses while it loads. */
  isLoading?: boolean;
  bgColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The colour of the spinner. */
  mainColor?: string;
  customStyle?: StyleProp<ViewStyle>;
  outerStyle?: StyleProp<ViewStyle>;
  /**
   * Height of the band, which the button grows to fill; 0 or nothing gives 50.
   */
  wrapperHeight?: number;
};

/** The older, larger button, centred in a band of its own. New screens take `RoundedButton`. */
export function Button(props: Props) {
  const { label, isLoading = false, textColor } = props;
  // The label also serves as the accessible name, which keeps the button named while the spinner
  // has taken the text's place. `outerStyle` goes to the band and `customStyle` to the button,
  // each after the defaults. A `textColor` wins over a colour in `textStyle`.
  return (
    <View style={[styles.band, { height: props.wrapperHeight || 50 }, props.outerStyle]}>
      <Touchable
        aria-label={label}
        aria-busy={isLoading}
        onPress={props.onPress}
        disabled={props.disabled}
        style={[styles.button, { backgroundColor: props.bgColor }, props.customStyle]}
      >
        {isLoading ? (
          <FlowSpinner size={25} color={props.mainColor} />
        ) : (
          <Text style={[styles.label, props.textStyle, !!textColor && { color: textColor }]}>{label}</Text>
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center' },
  button: {
    flexGrow: 1,
    minWidth: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 30,
    borderRadius: 30,
    ...focusRingApart,
  },
  label: { fontSize: 18, textAlign: 'center' },
});
