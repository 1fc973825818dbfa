import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useDesign } from '#/views/components/theme/useDesign';
import { EmailInput } from '../steps/EmailInput';
import { AsteriskIcon, LettrePicto } from '../steps/pictograms';
import { StrengthRow } from '../steps/StrengthRow';
import { StepButton, StepColumn, StepText } from '../steps/stepParts';
import {
  ChangePasswordValidation,
  FlowPassword,
  KnownPassword,
  PasswordAdvice,
  type StepProps,
} from './emailFlowParts';

type Props = StepProps & { loginColor: string };

export function SmallSteps({ flow, loginColor }: Props) {
  const { mainColor } = useDesign();
  const showsPicto = !useKeyboardShown();
  const isChanging = flow.step === 'step2-login-change-password';
  const Picto = flow.step ? AsteriskIcon : LettrePicto;
  return (
    <StepColumn style={styles.column}>
      {showsPicto && !isChanging && <Picto fill={flow.step ? mainColor : loginColor} />}
      {flow.step === '' && <NewLoginEmail flow={flow} loginColor={loginColor} />}
      {flow.step === 'step2-login' && <NewLoginConnect flow={flow} />}
      {flow.step === 'step2-create' && <NewLoginCreateAccount flow={flow} />}
      {isChanging && !flow.emailSent && <NewLoginChangePassword flow={flow} />}
      {isChanging && flow.emailSent && <ChangePasswordValidation flow={flow} mainColor={loginColor} />}
    </StepColumn>
  );
}

function NewLoginEmail({ flow, loginColor }: Props) {
  const t = useTranslation();
  return (
    <>
      <EmailInput
        label={t('global-user:login.loginConnect.emailLabel')}
        placeholder={t('global-user:login.loginConnect.emailPlaceholder')}
        value={flow.email}
        mainColor={loginColor}
        onChange={flow.setEmail}
      />
      <StepButton
        text={t('global-user:validate')}
        disabled={!flow.isEmailValid}
        isLoading={flow.isLoading}
        onPress={flow.confirmEmail}
      />
    </>
  );
}

function NewLoginConnect({ flow }: StepProps) {
  const text = useTranslation()('global-user:login.connect');
  return (
    <>
      <KnownPassword flow={flow} />
      <StepButton text={text} disabled={!flow.password} isLoading={flow.isLoading} onPress={flow.logIn} />
    </>
  );
}

function NewLoginCreateAccount({ flow }: StepProps) {
  const t = useTranslation();
  return (
    <>
      <StepText>{t('global-user:login.accountCreateMessage')}</StepText>
      <StepText isBold>{flow.email}</StepText>
      <FlowPassword flow={flow} label="global-user:login.passwordChooseLabel" />
      <PasswordAdvice />
      <StrengthRow password={flow.password} />
      <StepButton
        text={t('global-user:login.createAccount')}
        disabled={!flow.isPasswordGood}
        isLoading={flow.isLoading}
        onPress={flow.createAccount}
      />
    </>
  );
}

function NewLoginChangePassword({ flow }: StepProps) {
  const t = useTranslation();
  return (
    <>
      <StepText isBold>{t('global-user:login.chooseNewPasswordText')}</StepText>
      <FlowPassword flow={flow} />
      <StrengthRow password={flow.password} />
      <StepButton
        text={t('global-user:login.changePassword')}
        disabled={!flow.isPasswordGood}
        isLoading={flow.isLoading}
        onPress={flow.sendNewPassword}
      />
    </>
  );
}

const styles = StyleSheet.create({ column: { flexGrow: 1, paddingTop: 36 } });
