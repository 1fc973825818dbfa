import { useState } from 'react';
import { tap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { doesUserNeedsAccountValidation } from '#/models/app-context/accountSecurity';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { isValidEmail } from '#/models/auth/isValidEmail';
import { isValidPassword, PASSWORD_STATUS } from '#/models/auth/passwordRules';
import { createUser, passRecoveryEmail } from '#/services/auth/accountActions';
import { checkLogin, doLoginMobile } from '#/services/auth/actions';
import type { RequestError } from '#/services/request/types';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { openSession } from '../legacy-login/flow/openSession';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { afterLogin } from './afterLogin';

export type EmailFlow = ReturnType<typeof useEmailFlow>;

type State = {
  readonly step: '' | 'step2-login' | 'step2-create' | 'step2-login-change-password' | 'account-validation';
  readonly email: string;
  readonly password: string;
  readonly passwordError: boolean;
  readonly emailSent: boolean;
};

const START: State = { step: '', email: '', password: '', passwordError: false, emailSent: false };

/** From an e-mail address to a session: the server's answer to the address decides between a login and a new account. */
export function useEmailFlow() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const needsValidation = useAppSelector(doesUserNeedsAccountValidation);
  const isLarge = useAppSelector(isLargeScreen);
  const { isLoading, run, abandon } = useSingleRequest();
  const [state, setState] = useState(START);
  const update = (changes: Partial<State>) => setState((current) => ({ ...current, ...changes }));

  const { email, password } = state;
  const isEmailValid = isValidEmail(email);
  const isPasswordGood = isValidPassword(password).status === PASSWORD_STATUS.GOOD;

  const open = (request: Parameters<typeof openSession>[0], onFailure: (failure: RequestError) => void) =>
    run(() => dispatch(openSession(request)).pipe(tap({ complete: () => dispatch(afterLogin()) })), { onFailure });

  const confirmEmail = () => {
    if (!isEmailValid) return;
    run(() => dispatch(checkLogin(email)), {
      onFailure(failure) {
        if (failure.status === 404) update({ step: 'step2-create' });
        else if (failure.status === 403) update({ step: 'step2-login' });
        else toastFailure(failure);
      },
    });
  };

  const logIn = () => {
    update({ passwordError: false });
    open(doLoginMobile(email, password), (failure) =>
      failure.status ? update({ passwordError: true }) : toastFailure(failure),
    );
  };

  const createAccount = () => {
    if (!password) return;
    // The rules hold on the way through the validation too: the keyboard submits past a disabled button.
    if (!isPasswordGood) update({ passwordError: true });
    else if (needsValidation) update({ step: 'account-validation' });
    else open(createUser(email, password), toastFailure);
  };

  const sendNewPassword = () => {
    if (!password) return;
    update({ passwordError: !isPasswordGood });
    if (!isPasswordGood) return;
    run(() => dispatch(passRecoveryEmail(email, password)), {
      onAnswer: () => update({ emailSent: true }),
      onFailure({ status }) {
        update({ passwordError: true });
        const text = status ? undefined : t('global-user:login.networkUnavailable');
        defaultErrorToast(isLarge ? { text, size: 'big', alignement: 'left' } : { text });
      },
    });
  };

  return {
    ...state,
    isLoading,
    isEmailValid,
    isPasswordGood,
    setEmail: (text: string) => {
      abandon();
      update({ email: text });
    },
    setPassword: (text: string) => {
      if (state.step !== 'step2-create') abandon();
      update({ password: text });
    },
    confirmEmail,
    logIn,
    createAccount,
    sendNewPassword,
    // The guess must not become the beginning of the new one.
    forgetPassword: () => {
      abandon();
      update({ step: 'step2-login-change-password', password: '' });
    },
    stepBack: () => {
      abandon();
      setState(START);
    },
  };
}
