/*
 * Lets a new user choose a password under a notice that repeats the e-mail. The field is bound to
 * the current step for its focus, and the two possible errors appear below it, independently of
 * each other.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { NewPasswordField, type NewPasswordProps } from '../fields/NewPasswordField';
import { useFocusWhen } from '../fields/useFocusWhen';
import type { LoginStep } from '../flow/loginState';
import { NewAccountNotice } from './NewAccountNotice';
import { PasswordRulesError, StepError } from './stepErrors';

type Props = NewPasswordProps & {
  email: string;
  currentStep: LoginStep;
  errorPassword?: boolean;
  loginExist?: boolean;
};

/**
 * `newPassword` gathers what is not named here and goes to both the field and the rules error, so
 * the minimums quoted in the error are the ones the field was given.
 */
export function Step2Create({ email, currentStep, errorPassword, loginExist, ...newPassword }: Props) {
  const t = useTranslation();
  const design = useAppSelector(getDesign);
  const field = useFocusWhen(currentStep === 'step2-create');
  return (
    <>
      <NewAccountNotice email={email} />
      <NewPasswordField
        {...newPassword}
        ref={field}
        testID="login.default.create.password.input"
        infosColor={design.mainColor}
      />
      {errorPassword && <PasswordRulesError {...newPassword} />}
      {loginExist && <StepError>{t('global-user:login.loginExist')}</StepError>}
    </>
  );
}
