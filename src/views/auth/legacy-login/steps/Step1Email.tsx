/*
 * Shows the e-mail field with a heading above it and, after a refusal, an error below. It keeps no
 * state: edits go out through `updateEmail`, the field shows the `email` that the caller passes
 * back, and the keyboard's submit key calls `validate`.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { FloatingLabelField } from '../fields/FloatingLabelField';
import { DEFAULT_LOGIN_COLOR } from '../flow/legacyLoginConfig';
import { StepHeading } from './StepHeading';
import { StepError } from './stepErrors';

type Props = {
  email: string;
  errorEmail?: boolean;
  /**
   * Takes the heading away while true, which leaves the field and its error.
   */
  keyboardDisplayed?: boolean;
  updateEmail: (email: string) => void;
  validate: () => void;
};

export function Step1Email({ email, errorEmail, keyboardDisplayed, updateEmail, validate }: Props) {
  const t = useTranslation();
  return (
    <>
      {!keyboardDisplayed && <StepHeading>{t('global-user:welcomeMessage')}</StepHeading>}
      <FloatingLabelField
        testID="login.step1.email.input"
        label={t('global-user:login.emailChoosePlaceholder')}
        value={email}
        keyboardType="email-address"
        autoComplete="username"
        returnKeyType="next"
        onChangeText={(text) => updateEmail(text.trim())}
        onSubmitEditing={validate}
      />
      {errorEmail && <StepError style={styles.error}>{t('global-user:login.invalidEmail')}</StepError>}
    </>
  );
}

const styles = StyleSheet.create({
  error: { fontWeight: '600', color: '#780010', backgroundColor: DEFAULT_LOGIN_COLOR },
});
