/*
 * Draws a text field with an optional label, icon and error message, and keeps one piece of state:
 * whether the field shows its focus. Props that it does not use itself, `ref` among them, go on to
 * `TextInput` through `field`. What stands before that spread is a default that the caller may
 * replace, while the handlers after it are wired here. The text is not held here, just reported
 * through `onChange`.
 */
import { type ReactNode, type Ref, useId, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '../theme/accessibility';
import { black, darkGrey200, darkGrey300, darkGrey500, kelvoraBlue500, kelvoraPink500 } from '../theme/palette';
import { TextInput } from './TextInput';

export type LabeledTextInputProps = Omit<TextInputProps, 'onChange' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  label?: string;
  /**
   * Turns on both the invalid look and the message; `errorMessage` alone shows nothing.
   */
  error?: boolean;
  errorMessage?: string;
  /** Only withholds the focused look; `editable` decides whether one can type. */
  readonly?: boolean;
  mainColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  displayIcon?: ReactNode;
  /** The style of the box that holds `displayIcon`. */
  iconProps?: StyleProp<ViewStyle>;
  /** Laid over the field while it has the focus. */
  customClientStyle?: StyleProp<TextStyle>;
  /**
   * Receives the text, whereas `onTextInputChange` receives the event of React Native's own
   * `onChange`.
   */
  onChange?: (text: string) => void;
  onTextInputChange?: TextInputProps['onChange'];
};

export function LabeledTextInput({
  label,
  error = false,
  errorMessage,
  readonly,
  mainColor = kelvoraBlue500,
  labelStyle,
  containerStyle,
  displayIcon,
  iconProps,
  customClientStyle,
  onChange,
  onTextInputChange,
  onFocus,
  onBlur,
  style,
  ...field
}: LabeledTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Ties the field to its message. It differs for each instance, so several fields on one screen
  // point to their own errors.
  const errorId = useId();

  // Later styles win: an error's border covers the focus colour and `customClientStyle`, and the
  // caller's `style` covers them all.
  return (
    <View style={[styles.root, containerStyle]}>
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
      <View>
        <TextInput
          nativeID="customInput"
          aria-label={field.accessibilityLabel ?? (label || field.placeholder)}
          {...(error && { 'aria-invalid': true, 'aria-describedby': errorId })}
          allowFontScaling={false}
          selectionColor={mainColor}
          placeholderTextColor={darkGrey300}
          autoCorrect={false}
          autoCapitalize="none"
          clearButtonMode="never"
          underlineColorAndroid="transparent"
          {...field}
          onChangeText={onChange}
          onChange={onTextInputChange}
          onFocus={(event) => {
            // The caller's handler below runs even when `readonly` withholds the look.
            if (!readonly) setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // Not conditional, because `readonly` may have been turned on while the field had the
            // focus.
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.field,
            isFocused && [{ borderColor: mainColor }, customClientStyle],
            error && styles.invalid,
            field.multiline && styles.multiline,
            style,
          ]}
        />
        {displayIcon ? <View style={[styles.icon, iconProps]}>{displayIcon}</View> : null}
      </View>
      {error && (
        <Text nativeID={errorId} role="alert" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </View>
  );
}

/**
 * `multiline` replaces the usual height with 90. The icon's `zIndex` of 1000 keeps it above an
 * invalid field, which rises to 999.
 */
const styles = StyleSheet.create({
  root: { width: '100%' },
  label: { fontSize: 12, lineHeight: 18, color: black, paddingLeft: 10, fontWeight: 'bold', letterSpacing: -0.1 },
  field: {
    width: '100%',
    height: ACCESSIBILITY_VALID_HEIGHT,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: darkGrey200,
    color: darkGrey500,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  invalid: {
    zIndex: 999,
    borderWidth: 2,
    borderColor: kelvoraPink500,
    backgroundColor: '#0000',
    ...Platform.select({ web: { boxShadow: '0 0 10px rgba(194, 26, 76, 0.75)' } }),
  },
  multiline: { height: 90, paddingVertical: 10, textAlignVertical: 'top' },
  icon: { zIndex: 1000 },
  error: {
    fontSize: 12,
    lineHeight: 21,
    paddingLeft: 5,
    fontWeight: 'bold',
    letterSpacing: -0.1,
    color: kelvoraPink500,
  },
});
