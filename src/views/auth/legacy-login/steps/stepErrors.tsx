/*
 * Gives the login steps one look for their error messages. `PasswordRulesError` fills the password
 * minimums into a translated text and hands it to `StepError`, which renders it as an alert.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PasswordMinimums } from '#/models/auth/legacyLoginRules';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

/**
 * The caller's style comes last and so wins over the defaults, including the colours.
 */
export function StepError({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text role="alert" style={[styles.error, style]}>
      {children}
    </Text>
  );
}

export function PasswordRulesError({ minPasswordLength, minVariationNumber }: Required<PasswordMinimums>) {
  const t = useTranslation();
  return (
    <StepError style={styles.small}>
      {t('global-user:login.createPasswordInvalid', { minChar: minPasswordLength, minVariationNumber })}
    </StepError>
  );
}

/**
 * `overflow` keeps the background within the rounded corners, since iOS does not clip a text's
 * background by the radius alone.
 */
const styles = StyleSheet.create({
  error: {
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 13,
    textAlign: 'center',
    color: '#d90000',
    backgroundColor: white,
  },
  small: { fontSize: 11, lineHeight: 15 },
});
