import { useState } from 'react';
import { Keyboard, LayoutAnimation } from 'react-native';
import { useSingleRequest } from '../../steps/useSingleRequest';
import { INITIAL_LOGIN_STATE, type LoginState } from './loginState';
import { type Panel, usePanels } from './usePanels';

export type LoginSteps = ReturnType<typeof useLoginSteps>;

/** The choice of the e-mail login, among the company's login types. */
export const EMAIL_LOGIN = 'email';

/** What has been typed, and the ways from step to step. A step changes only once its panel has stopped moving. */
export function useLoginSteps() {
  const [state, setState] = useState(INITIAL_LOGIN_STATE);
  const request = useSingleRequest();
  const panels = usePanels();

  const update = (changes: Partial<LoginState>) => setState((current) => ({ ...current, ...changes }));
  const goTo = (panel: Panel, changes: Partial<LoginState>) => panels.open(panel, () => update(changes));
  const showEmailLogin = (outsiderLoginSelected: boolean) => {
    request.abandon();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    update({ outsiderLoginSelected, currentStep: 'step1-create' });
  };

  return {
    state,
    panels,
    update,
    /** Of the current step. */
    request,

    updateEmail: (email: string) => {
      request.abandon();
      update({ email, errorEmail: false, loginExist: false, invalidLogin: false });
    },
    updatePassword: (password: string) => {
      if (state.currentStep !== 'step2-create') request.abandon();
      update({ password, errorPassword: false, errorChangePassword: false, invalidLogin: false });
    },
    updateParentLogin: (parentLogin: string) => update({ parentLogin, errorParentPassword: false }),
    updateParentPassword: (parentPassword: string) => update({ parentPassword, errorParentPassword: false }),

    goToStep2Create: () => goTo('animationCreate', { currentStep: 'step2-create' }),
    goToStep2Login: () => goTo('animationLogin', { currentStep: 'step2-login' }),
    goToChangePassword: () => {
      request.abandon();
      goTo('animationChangePassword', { currentStep: 'step2-login-change-password' });
    },
    showEmailSent: () => {
      update({ emailSent: true, currentStep: 'step2-login-password-changed' });
      // Its panel is open already, unless the user went back while the request ran.
      panels.open('animationChangePassword');
    },
    goToLogin: (loginType: string) => {
      if (loginType === EMAIL_LOGIN) return showEmailLogin(true);
      request.abandon();
      goTo('animationExternalLogin', { currentStep: 'external-login', currentLoginType: loginType });
    },
    /** From the e-mail login back to the company's choice. */
    goBackDimsiss: () => showEmailLogin(false),
    goBack: () => {
      request.abandon();
      Keyboard.dismiss();
      panels.closeAll(() => update({ currentStep: 'step1-create', emailSent: false, currentLoginType: undefined }));
    },
  };
}
