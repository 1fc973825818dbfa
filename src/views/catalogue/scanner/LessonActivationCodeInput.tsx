/*
 * Draws the field for typing a lesson's code, with an error message below it. The field keeps its
 * own text: typing goes out through `onCodeChange`, and what comes back as `code` picks the style.
 * Whether a code is wrong is decided by the parent, which passes `isWrongCode`; that turns the
 * border red and adds the alert.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { ACTIVATION_CODE_LENGTH } from '#/models/lessons/accessCodes';
import { CodeTextInput } from '#/views/components/form/CodeTextInput';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { darkGrey300, darkGrey500 } from '#/views/components/theme/palette';

type Props = {
  /** Begins as the field's text. From then on it only colours the border. */
  code?: string;
  isWrongCode?: boolean;
  onCodeChange?: (code: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  inputStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  erroMsgStyle?: StyleProp<TextStyle>;
};

export function LessonActivationCodeInput(props: Props) {
  const { code, isWrongCode = false } = props;
  const t = useTranslation();
  // Doubles as the accessible label, because a placeholder is no longer seen once something is
  // typed.
  const placeholder = t('global-user:search.codeInputPlaceholder');
  return (
    <View style={[styles.wrapper, props.wrapperStyle]}>
      <CodeTextInput
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={darkGrey300}
        autoCapitalize="characters"
        defaultValue={code}
        maxLength={ACTIVATION_CODE_LENGTH}
        onChangeText={props.onCodeChange}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        style={[styles.input, code ? styles.filled : styles.empty, isWrongCode && styles.wrong, props.inputStyle]}
      />
      {isWrongCode && (
        <Text role="alert" style={[styles.error, props.erroMsgStyle]}>
          {t('global-user:search.noResultsByCode')}
        </Text>
      )}
    </View>
  );
}

/**
 * The order in the field's style array matters: `wrong` comes after `filled`, so its border colour
 * wins while a code is present, and `inputStyle` can override both. The base border is transparent
 * but already 1.5 wide, so colouring it doesn't shift the text.
 */
const styles = StyleSheet.create({
  wrapper: { width: '100%', gap: 8 },
  input: {
    width: '100%',
    height: 40,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 25,
    fontSize: 16,
    textAlign: 'center',
    color: darkGrey500,
    backgroundColor: colors.calm,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // The placeholder is long in some languages.
  empty: { fontSize: 13 },
  filled: { borderColor: colors.kelvBlue },
  wrong: { borderColor: colors.dangerMid },
  error: { fontSize: 13, textAlign: 'center', color: colors.dangerMid },
});
