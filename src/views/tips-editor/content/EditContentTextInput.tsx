/*
 * A labelled text field that keeps what is being typed to itself and passes it on with a delay.
 * While there is local text it is shown instead of the stored value, and each change restarts or
 * cancels the pending write. Leaving the field writes at once and drops the local text, after
 * which the stored value shows again. An error line above the field is kept free, so that the
 * layout does not jump when a message appears.
 */
import { useId, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300, kelvoraPink500, lightGrey200 } from '#/views/components/theme/palette';
import { useDelayedWrite } from './useDelayedWrite';

type Props = Omit<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur'> & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Leaves out the line that is kept free for an error. */
  hideError?: boolean;
  error?: string;
  /** What is stored. While the field is being typed in, it shows that instead. */
  value: string;
  /** Called when the typing pauses, and when the field is left. */
  onChangeText: (text: string) => void;
};

export function EditContentTextInput({
  label,
  labelStyle,
  containerStyle,
  hideError,
  error,
  value,
  onChangeText,
  style,
  ...field
}: Props) {
  // Undefined means that nothing has been typed since the field was last left. An empty string is
  // a real text, the emptied field, which is why the choice below uses `??` and not `||`. The text
  // stays after a delayed write, so a stored value that changes meanwhile is not shown until the
  // blur.
  const [text, setText] = useState<string>();
  const [isFocused, setIsFocused] = useState(false);
  const { writeSoon, writeNow, cancel } = useDelayedWrite(onChangeText);
  const errorId = useId();

  // A return to the stored text needs no write, but an earlier one may be waiting. With 'Lig'
  // stored, typing 'Ligh' and then 'Lig' must cancel, or 'Ligh' would still be written.
  const type = (typed: string) => {
    setText(typed);
    if (typed === value) cancel();
    else writeSoon(typed);
  };

  // The caller's props are spread after the label and the defaults and may override them, but
  // before `value` and the handlers, which the delayed write relies on. With `hideError` the field
  // is not marked invalid either, as the text that describes the error is absent.
  return (
    <View style={containerStyle}>
      {label ? <Text style={[styles.label, hideError && styles.apart, labelStyle]}>{label}</Text> : null}
      {!hideError && (
        <Text nativeID={errorId} aria-live="polite" numberOfLines={1} style={styles.error}>
          {error}
        </Text>
      )}
      <TextInput
        aria-label={label ?? field.placeholder}
        {...(error && !hideError && { 'aria-invalid': true, 'aria-describedby': errorId })}
        autoCorrect={false}
        placeholderTextColor={darkGrey300}
        {...field}
        value={text ?? value}
        onChangeText={type}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          // Comes before the local text is dropped, so that the last letters are handed over and
          // the field does not fall back to a value without them.
          writeNow();
          setText(undefined);
        }}
        style={[styles.field, field.multiline && styles.multiline, style, isFocused && styles.focused]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 16, fontWeight: 'bold', color: bodyText },
  apart: { marginBottom: 8 },
  error: { height: 20, fontSize: 13, lineHeight: 20, color: kelvoraPink500 },
  field: {
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: lightGrey200,
    fontSize: 16,
    color: bodyText,
  },
  multiline: { height: 260, paddingVertical: 12, lineHeight: 23, textAlignVertical: 'top' },
  focused: { borderColor: darkGrey300 },
});
