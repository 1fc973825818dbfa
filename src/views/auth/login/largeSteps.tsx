import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordBarStrength } from '../password/PasswordBarStrength';
import { PasswordComponent } from '../password/PasswordComponent';
import { EmailInput } from '../steps/EmailInput';
import { StepButton, StepText } from '../steps/stepParts';
import {
  ChangePasswordValidation,
  FlowPassword,
  KnownPassword,
  PasswordAdvice,
  type StepProps,
} from './emailFlowParts';
import { PreviousLink } from './PreviousLink';

type Props = StepProps & {
  loginColor: string;
  /** Where the first step leads back to, if anywhere. */
  onBackPress?: () => void;
};

export function LargeSteps({ flow, loginColor, onBackPress }: Props) {
  const goBack = flow.step ? flow.stepBack : onBackPress;
  const isChanging = flow.step === 'step2-login-change-password';
  return (
    <>
      {flow.step === '' && <LargeEmailStep flow={flow} />}
      {flow.step === 'step2-login' && <LargeConnectStep flow={flow} />}
      {flow.step === 'step2-create' && <LargeCreateAccountStep flow={flow} />}
      {isChanging && !flow.emailSent && <LargeChangePasswordStep flow={flow} />}
      {isChanging && flow.emailSent && <ChangePasswordValidation flow={flow} mainColor={loginColor} />}
      {goBack && <PreviousLink onPress={goBack} />}
    </>
  );
}

function LargeEmailStep({ flow }: StepProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <>
      <EmailInput
        label={t('global-user:login.loginConnect.emailLabel')}
        value={flow.email}
        mainColor={mainColor}
        onChange={flow.setEmail}
        onSubmitEditing={flow.confirmEmail}
      />
      <LargeButton flow={flow} disabled={!flow.isEmailValid} onPress={flow.confirmEmail} />
    </>
  );
}

function LargeConnectStep({ flow }: StepProps) {
  return (
    <>
      <KnownPassword flow={flow} onSubmit={flow.logIn} />
      <LargeButton flow={flow} label="global-user:login.connect" onPress={flow.logIn} />
    </>
  );
}

function LargeCreateAccountStep({ flow }: StepProps) {
  const t = useTranslation();
  const isKeyboardShown = useKeyboardShown();
  return (
    <>
      {!isKeyboardShown && <StepText>{t('global-user:login.accountCreateMessage')}</StepText>}
      <StepText isBold>{flow.email}</StepText>
      <NewPassword flow={flow} label="global-user:login.passwordChooseLabel" onSubmit={flow.createAccount} />
    </>
  );
}

function LargeChangePasswordStep({ flow }: StepProps) {
  const t = useTranslation();
  return (
    <>
      <StepText isBold>{t('global-user:login.chooseNewPasswordText')}</StepText>
      <NewPassword flow={flow} onSubmit={flow.sendNewPassword} />
    </>
  );
}

function NewPassword({ flow, label, onSubmit }: StepProps & { label?: TextKey; onSubmit: () => void }) {
  return (
    <>
      <FlowPassword flow={flow} label={label} onSubmit={onSubmit} />
      <PasswordAdvice />
      {!!flow.password && <PasswordRulesGroup password={flow.password} />}
      <LargeButton flow={flow} disabled={!flow.isEmailValid || !flow.isPasswordGood} onPress={onSubmit} />
    </>
  );
}

function PasswordRulesGroup({ password }: { password: string }) {
  const t = useTranslation();
  return (
    <View style={styles.rules}>
      <StepText style={styles.rulesTitle}>{t('global-user:login.passwordStrengthGroup.title')}</StepText>
      <PasswordComponent password={password} />
      <PasswordBarStrength password={password} description={t('global-user:login.passwordStrengthGroup.description')} />
    </View>
  );
}

type ButtonProps = StepProps & { label?: TextKey; disabled?: boolean; onPress: () => void };

function LargeButton({ flow, label = 'global-user:login.confirm', ...button }: ButtonProps) {
  return <StepButton {...button} text={useTranslation()(label)} isLoading={flow.isLoading} btnStyle={styles.button} />;
}

const styles = StyleSheet.create({
  rules: { width: '100%', gap: 8 },
  rulesTitle: { textAlign: 'left' },
  button: { width: 250 },
});
