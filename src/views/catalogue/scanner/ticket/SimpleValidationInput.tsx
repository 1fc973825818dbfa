/*
 * Draws a code in an editable field, or as plain text when readonly. It is a controlled field: the
 * text lives with the parent, which must hand what onChange reports back as text. The length
 * decides whether a mark is shown, and isInvalid decides which one; checking the code itself is
 * left to the parent.
 */
import Check from 'lucide-react-native/icons/check';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { CodeTextInput } from '#/views/components/form/CodeTextInput';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { bodyText, darkGrey300, white } from '#/views/components/theme/palette';

type Props = Pick<TextInputProps, 'placeholder' | 'placeholderTextColor' | 'autoCapitalize' | 'maxLength'> & {
  text?: string;
  onChange?: (text: string) => void;
  minLength?: number;
  /**
   * Turns the row red whatever the length, in readonly too, and bgColor then gives way.
   */
  isInvalid?: boolean;
  readonly?: boolean;
  bgColor?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  readonlyStyle?: StyleProp<TextStyle>;
};

const ValidIcon = lineIcon(Check, { strokeWidth: 3 });

/** A short field that bears a tick or a cross once its text is long enough. */
export function SimpleValidationInput(props: Props) {
  // With both lengths at 6 the mark shows at exactly six characters: an invalid text of five has
  // the red row but no cross.
  const { text = '', isInvalid, minLength = 6, maxLength = 6, bgColor = white, placeholder } = props;
  // A tick says no more than that the length fits and the parent has not set isInvalid.
  const Mark = isInvalid ? CloseIcon : ValidIcon;
  return (
    <View style={[styles.row, { backgroundColor: isInvalid ? colors.dangerMid : bgColor }, props.wrapperStyle]}>
      {props.readonly ? (
        <Text numberOfLines={1} style={[styles.text, props.readonlyStyle]}>
          {text}
        </Text>
      ) : (
        <>
          <CodeTextInput
            aria-label={placeholder}
            aria-invalid={isInvalid}
            {...{ placeholder, maxLength }}
            placeholderTextColor={props.placeholderTextColor ?? darkGrey300}
            autoCapitalize={props.autoCapitalize ?? 'none'}
            value={text}
            onChangeText={props.onChange}
            style={[styles.text, styles.field, text === '' && styles.hint]}
          />
          {text.length >= minLength && text.length <= maxLength && (
            <Mark fill={isInvalid ? colors.dangerMid : colors.success} style={styles.mark} />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The mark is measured from the row's edge: 34 less the padding of 20 puts it 14 inside the field.
 * Being absolute, it does not push the field aside.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'center', padding: 20 },
  text: { fontSize: 16, textAlign: 'center', color: bodyText },
  field: { height: 36, paddingVertical: 0, borderRadius: 18, backgroundColor: white },
  // Some languages need the room.
  hint: { fontSize: 13 },
  mark: { position: 'absolute', right: 34, width: 15, height: 15 },
});
