import { type Observable, tap } from 'rxjs';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { isEmailValid, isPasswordValid } from '#/models/auth/legacyLoginRules';
import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import { toLowerCase } from '#/models/helpers/letterCase';
import type { CompanyCredentials } from '#/models/launch/loginOverrides';
import * as account from '#/services/auth/accountActions';
import { checkLogin, doLoginWithToken, doLoginZEFT2 } from '#/services/auth/actions';
import { fetchConfig } from '#/services/config/actions';
import type { RequestError } from '#/services/request/types';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { buildLoginRequest } from './buildLoginRequest';
import type { LegacyLoginConfig } from './legacyLoginConfig';
import type { LoginState } from './loginState';
import { openSession } from './openSession';
import type { LoginSteps } from './useLoginSteps';

export type LoginRequests = ReturnType<typeof useLoginRequests>;

/**
 * The requests behind the steps, and what their failures mean. None is cancelled with the screen:
 * a login removes it while the designs and the configuration are still to be fetched.
 */
export function useLoginRequests(config: LegacyLoginConfig, steps: LoginSteps) {
  const { state, update } = steps;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const ownerId = useAppSelector(getCurrentOwnerMemberId);

  const email = toLowerCase(state.email.trim());
  const { password } = state;

  const run = (request: () => Observable<unknown>, { clears, onDone, onFailure }: Outcomes) =>
    steps.request.run(
      () => {
        if (clears) update(clears);
        return request().pipe(tap({ complete: onDone }));
      },
      { onFailure },
    );

  const showFailure = ({ status }: RequestError, text: TextKey = 'global-user:login.loginInvalid') =>
    toast({
      type: TOAST_TYPE.ERROR,
      text: t(status ? text : 'global-user:login.networkUnavailable'),
      alignement: isLarge ? 'left' : 'center',
    });

  const goToNextPage = () => {
    update({ mainDataLoading: true });
    dispatch(fetchConfig()).subscribe({ error: () => update({ mainDataLoading: false, error: true }) });
  };

  const checkAccount = () =>
    run(() => dispatch(checkLogin(email)), {
      onDone: steps.goToStep2Login,
      onFailure: (failure) => {
        if (failure.status === 404) steps.goToStep2Create();
        else if (failure.status === 403) steps.goToStep2Login();
        else showFailure(failure);
      },
    });

  const createUser = () => {
    if (!isPasswordValid(password, config)) return update({ errorPassword: true });
    const isZeft = config.isZeftLogin || state.currentLoginType === LOGIN_TYPES.ZEFT;
    const request = isZeft
      ? doLoginZEFT2(ownerId, email, password, state.parentLogin, state.parentPassword)
      : account.createUser(email, password);
    run(() => dispatch(openSession(request)), {
      clears: { error: false },
      onDone: goToNextPage,
      onFailure: (failure) => {
        if (isZeft && failure.response?.body?.code === 'USER_PARENT_PASSWORD_INVALID')
          return update({ errorParentPassword: true });
        if (failure.status === 409) return update({ loginExist: true });
        update({ error: true });
        showFailure(failure, failure.status === 500 ? 'global-user:login.authError' : undefined);
      },
    });
  };

  /** After a failure the button is simply back. */
  const createAnonymousAccount = () =>
    run(() => dispatch(openSession(account.createUser(null, null))), { onDone: goToNextPage });

  const logUser = (credentials?: CompanyCredentials) => {
    const request = buildLoginRequest({ ...state, ...credentials, email, ownerId, configuredType: config.type });
    run(() => dispatch(openSession(request)), {
      clears: { invalidLogin: false, errorPassword: false },
      onDone: goToNextPage,
      onFailure: (err) => {
        if (err.status === 401) return update({ err, invalidLogin: true });
        update({ err, errorPassword: err.status !== undefined });
        showFailure(err);
      },
    });
  };

  const changePassword = () => {
    if (!isPasswordValid(password, config)) return update({ errorPassword: true });
    run(() => dispatch(account.passRecoveryEmail(email, password)), {
      onDone: steps.showEmailSent,
      onFailure: (failure) => {
        // Without an answer, nothing says that the password is at fault.
        update({ errorChangePassword: failure.status !== undefined });
        showFailure(failure);
      },
    });
  };

  const onSubmitSaml = (token: string) =>
    run(() => dispatch(openSession(doLoginWithToken({ token }), 0)), {
      onDone: goToNextPage,
      onFailure: ({ status }) => {
        steps.goBack();
        update(status === 401 ? { invalidLogin: true } : { error: true });
      },
    });

  const nextButtonClick = () => {
    if (!isEmailValid(state.email)) return update({ errorEmail: true });
    switch (state.currentStep) {
      case 'step1-create':
        return checkAccount();
      case 'step2-create':
        return createUser();
      case 'step2-login':
      case 'step2-login-password-changed':
        return logUser();
      case 'step2-login-change-password':
        return changePassword();
      case 'external-login':
        return;
    }
  };

  return { nextButtonClick, createAnonymousAccount, logUser, onSubmitSaml, goToNextPage };
}

type Outcomes = {
  /** The flags of an earlier try that this one takes back. */
  readonly clears?: Partial<LoginState>;
  readonly onDone: () => void;
  readonly onFailure?: (failure: RequestError) => void;
};
