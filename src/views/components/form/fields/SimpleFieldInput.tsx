/*
 * Draws the box that the text, email, number and date fields share, with a heading above and a
 * description below. The box holds either a text entry or, when `onPress` is given, a button that
 * shows the value. The owner holds the value and the error, and only the focus is kept here.
 * Border, outline and mark are worked out from these on each render.
 */
import Check from 'lucide-react-native/icons/check';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useId, useState } from 'react';
import {
  type FocusEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { selectOnFocus } from '#/platform/input/selectOnFocus';
import { IconButton } from '../../buttons/IconButton';
import { lineIcon } from '../../icons/icon';
import { Text } from '../../text/Text';
import {
  altDangerousRed,
  darkBlue100,
  darkBlue200,
  darkBlue300,
  darkBlue500,
  validationGreen500,
} from '../../theme/palette';
import { TextInput } from '../TextInput';
import type { FieldProps, OnFieldChange } from './fieldProps';
import { FieldHeading, FieldsSectionDescription } from './fieldTexts';

export type SimpleFieldInputProps = FieldProps &
  Omit<TextInputProps, 'value' | 'onChange' | 'onBlur' | 'onPress'> & {
    value?: string | null;
    /** Given null when the field is cleared. */
    onChange?: OnFieldChange<string | null>;
    /** The field was left, or submitted from the keyboard. */
    onBlur?: () => void;
    /**
     * Runs before `onChange` is given null.
     */
    onClear?: () => void;
    /** Makes the box a button, for a value that is chosen rather than typed. */
    onPress?: () => void;
    /**
     * The clear button also needs a value to clear and a field that isn't `readonly`.
     */
    clearable?: boolean;
    /**
     * Hides the coloured border and the mark. The error's text still shows in the heading, and the
     * entry is still announced as invalid.
     */
    hideValidationIndicators?: boolean;
    /**
     * Colours the text selection and the outline of a focused box.
     */
    mainColor?: string;
    inputContainerStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
  };

const ValidIcon = lineIcon(Check, { defaultFill: validationGreen500, strokeWidth: 3 });
const ErrorIcon = lineIcon(CircleAlert, { defaultFill: altDangerousRed });
const ClearIcon = lineIcon(CircleX, { defaultFill: darkBlue300 });

/** A text entry in a box that shows whether its value is valid. Props that it doesn't know go to the entry. */
export function SimpleFieldInput({
  value,
  label,
  description,
  error,
  editable = true,
  readonly,
  clearable,
  hideValidationIndicators,
  mainColor,
  containerStyle,
  inputContainerStyle,
  labelStyle,
  style,
  onChange,
  onBlur,
  onClear,
  onPress,
  ...entryProps
}: SimpleFieldInputProps) {
  const t = useTranslation();
  // Ties the entry to its error: the heading puts this id on the error's text, and the entry names
  // it in `aria-describedby`.
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(false);

  // `editable={false}` only stops typing, so a date field can still be pressed and cleared.
  // `readonly` also disables the button and removes the clear button.
  const isEditable = editable && !readonly;
  const isWrong = !hideValidationIndicators && Boolean(error);
  // An empty field without an error is neither valid nor wrong, so it keeps the neutral border and
  // has no mark.
  const isValid = !hideValidationIndicators && !error && Boolean(value);
  // An empty label also falls through to the placeholder, so that the control still has a name.
  const name = entryProps.accessibilityLabel ?? (label || entryProps.placeholder);

  const focus = (event: FocusEvent) => {
    // A browser can focus an entry that can't be edited. Such an entry gets no outline, and its
    // text isn't selected.
    setIsFocused(isEditable);
    if (isEditable) selectOnFocus.onFocus?.(event);
  };
  // The keyboard's submit key calls `onBlur` as well, so the owner may hear it twice for one
  // visit: on submitting, and again when the focus leaves.
  const leave = () => {
    setIsFocused(false);
    onBlur?.();
  };
  const clear = () => {
    onClear?.();
    // Passing false spares the user an error about an empty field right after clearing it.
    onChange?.(null, false);
  };

  // `entryProps` comes after the defaults, so a caller can replace them, `autoCorrect` for
  // instance. `style` comes after it and is merged with the field's own. The element is always
  // created, but it is mounted only when there is no `onPress`.
  const input = (
    <TextInput
      value={value ?? ''}
      testID={label}
      aria-label={name}
      {...(error && { 'aria-invalid': true, 'aria-describedby': errorId })}
      editable={isEditable}
      selectTextOnFocus={isEditable && selectOnFocus.selectTextOnFocus}
      selectionColor={mainColor}
      placeholderTextColor={darkBlue300}
      allowFontScaling={false}
      autoCorrect={false}
      clearButtonMode="never"
      underlineColorAndroid="transparent"
      onChangeText={(text) => onChange?.(text)}
      onFocus={focus}
      onBlur={leave}
      onSubmitEditing={() => onBlur?.()}
      {...entryProps}
      style={[styles.text, styles.entry, style]}
    />
  );

  // Later styles win, so a wrong field has a red border even when it is readonly. The mark gives
  // way while the user types, but the clear button stays.
  return (
    <View style={containerStyle}>
      <FieldHeading label={label} error={error} errorId={errorId} labelStyle={labelStyle} />
      <View
        style={[
          styles.box,
          readonly && styles.readonly,
          isValid && styles.valid,
          isWrong && styles.wrong,
          isFocused && [styles.focused, { outlineColor: mainColor ?? darkBlue500 }],
          inputContainerStyle,
        ]}
      >
        {onPress ? (
          <Pressable
            role="button"
            aria-label={[name, value].filter(Boolean).join(', ')}
            disabled={readonly}
            onPress={onPress}
            style={styles.button}
          >
            <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder, style]}>
              {value || entryProps.placeholder}
            </Text>
          </Pressable>
        ) : (
          input
        )}
        {!isFocused && isValid && <ValidIcon style={styles.mark} />}
        {!isFocused && isWrong && <ErrorIcon style={styles.mark} />}
        {clearable && !readonly && Boolean(value) && (
          <IconButton
            Icon={ClearIcon}
            accessibilityLabel={[t('global-user:clear'), label].filter(Boolean).join(' ')}
            onPress={clear}
            iconStyle={styles.clearIcon}
            style={styles.clear}
          />
        )}
      </View>
      <FieldsSectionDescription description={description} />
    </View>
  );
}

/**
 * The focus outline lies over the 1-point border because of its offset of -1, so focusing doesn't
 * change the layout. The entry's own outline has no width, or a browser would draw a second one
 * inside the box. The -6 margin of `clear` cuts the 14 points after the mark to 8.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: darkBlue200,
  },
  readonly: { backgroundColor: darkBlue100 },
  valid: { borderColor: validationGreen500 },
  wrong: { borderColor: altDangerousRed },
  focused: { outlineStyle: 'solid', outlineWidth: 2, outlineOffset: -1 },
  button: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { paddingHorizontal: 14, fontSize: 16, color: darkBlue500 },
  placeholder: { color: darkBlue300 },
  entry: { flex: 1, minWidth: 0, alignSelf: 'stretch', outlineStyle: 'solid', outlineWidth: 0 },
  mark: { width: 18, height: 18, marginRight: 14 },
  clear: { marginLeft: -6, marginRight: 6, padding: 8 },
  clearIcon: { width: 18, height: 18 },
});
