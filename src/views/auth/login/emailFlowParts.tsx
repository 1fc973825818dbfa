import { StyleSheet } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { darkBlue500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordInput } from '../password/PasswordInput';
import { EmailSentIcon } from '../steps/pictograms';
import { StepAlert, StepButton, StepText } from '../steps/stepParts';
import type { EmailFlow } from './useEmailFlow';

export type StepProps = { flow: EmailFlow };

type PasswordProps = StepProps & { label?: TextKey; onSubmit?: () => void };

export function FlowPassword({
  flow,
  label = 'global-user:login.loginConnect.passwordLabel',
  onSubmit,
}: PasswordProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <PasswordInput
      autoFocus
      label={t(label)}
      placeholder={t('global-user:login.loginConnect.passwordPlaceholder')}
      value={flow.password}
      mainColor={mainColor}
      onChange={flow.setPassword}
      onSubmitEditing={onSubmit}
    />
  );
}

/** The password of an account that exists, with its error and the way to a new one. */
export function KnownPassword({ flow, onSubmit }: PasswordProps) {
  const t = useTranslation();
  return (
    <>
      <FlowPassword flow={flow} onSubmit={onSubmit} />
      {!!flow.password && flow.passwordError && (
        <StepAlert>{t('global-user:login.invalidEmailOrPassword.title')}</StepAlert>
      )}
      <LinkButton
        text={t('global-user:login.password-forget-link')}
        textColor={darkBlue500}
        onPress={flow.forgetPassword}
      />
    </>
  );
}

export function PasswordAdvice() {
  return <StepText style={styles.advice}>{useTranslation()('global-user:login.passwordChooseInfo')}</StepText>;
}

/** The new password waits for the link in an e-mail. The button tries it. */
export function ChangePasswordValidation({ flow, mainColor }: StepProps & { mainColor: string }) {
  const t = useTranslation();
  return (
    <>
      <EmailSentIcon fill={mainColor} />
      <StepText>{t('global-user:login.emailTo')}</StepText>
      <StepText style={styles.email}>{flow.email}</StepText>
      <StepText>{t('global-user:login.emailConfirm')}</StepText>
      <StepButton
        text={t('global-user:login.connect')}
        bgColor={mainColor}
        btnStyle={styles.button}
        isLoading={flow.isLoading}
        onPress={flow.logIn}
      />
      {flow.passwordError && <StepAlert>{t('global-user:login.changePasswordEmailConfirm')}</StepAlert>}
    </>
  );
}

const styles = StyleSheet.create({
  advice: { fontSize: 12, lineHeight: 16 },
  email: { fontWeight: '500' },
  button: { width: 250 },
});
