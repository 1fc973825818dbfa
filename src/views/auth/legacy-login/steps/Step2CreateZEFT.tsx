/*
 * Asks for a new password together with the login and password of a second, parent account. All
 * three values are held by the caller and come back through their own update callbacks. Errors are
 * gathered below the last field, and several can show at once.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { PasswordMinimums } from '#/models/auth/legacyLoginRules';
import { FloatingLabelField } from '../fields/FloatingLabelField';
import { useFocusWhen } from '../fields/useFocusWhen';
import type { LoginStep } from '../flow/loginState';
import { NewAccountNotice } from './NewAccountNotice';
import { PasswordRulesError, StepError } from './stepErrors';

/**
 * `Required` matters because the minimums are written into the error texts; an optional one could
 * leave a gap in the sentence.
 */
type Props = Required<PasswordMinimums> & {
  email: string;
  password: string;
  parentLogin: string;
  parentPassword: string;
  currentStep: LoginStep;
  errorPassword?: boolean;
  /**
   * Its message quotes `minPasswordLength`, the same minimum that applies to the new account's own
   * password.
   */
  errorParentPassword?: boolean;
  loginExist?: boolean;
  /**
   * Lowers the notice's minimum height from 65 to 45, which wins 20 for the three fields while the
   * keyboard takes up the screen.
   */
  keyboardDisplayed?: boolean;
  updatePassword: (password: string) => void;
  updateParentLogin: (login: string) => void;
  updateParentPassword: (password: string) => void;
};

/** The creation of an account that a parent account vouches for. */
export function Step2CreateZEFT(props: Props) {
  const t = useTranslation();
  // Only the new password gets this ref. The parent's fields stay out of the focus handling, so
  // that reaching the step leads to the first field.
  const field = useFocusWhen(props.currentStep === 'step2-create');
  return (
    <>
      <NewAccountNotice email={props.email} minHeight={props.keyboardDisplayed ? 45 : 65} />
      <FloatingLabelField
        ref={field}
        testID="login.webservice.create.password.input"
        label={t('global-user:login.passwordChoosePlaceholder')}
        value={props.password}
        secureTextEntry
        returnKeyType="send"
        onChangeText={props.updatePassword}
      />
      <FloatingLabelField
        testID="login.webservice.create.wslogin.input"
        label={t('global-user:login.shopLogin')}
        value={props.parentLogin}
        returnKeyType="send"
        onChangeText={props.updateParentLogin}
      />
      <FloatingLabelField
        testID="login.webservice.create.wspassword.input"
        label={t('global-user:login.shopPassword')}
        value={props.parentPassword}
        secureTextEntry
        returnKeyType="send"
        onChangeText={props.updateParentPassword}
      />
      {props.errorPassword && <PasswordRulesError {...props} />}
      {props.errorParentPassword && (
        <StepError>{t('global-user:login.parentPasswordInvalid', { minChar: props.minPasswordLength })}</StepError>
      )}
      {props.loginExist && <StepError>{t('global-user:login.loginExist')}</StepError>}
    </>
  );
}
