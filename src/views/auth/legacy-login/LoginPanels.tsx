/*
 * Connects the shared login state and requests to the form of each step, and wraps each form in a
 * StepPanel. The panels are rendered together; the current step tells which one is current, and
 * the animated values let the later ones grow over the first. E-mail and password come from the
 * one shared state, so what is typed in one step is there in the next. The configuration picks the
 * variants: a choice of logins or an e-mail field first, and the Zeft or the usual form for a new
 * account.
 */
import { use } from 'react';
import { ACCOUNT_DISABLED } from '#/services/request/responseHandlers';
import { OtherLoginsContext } from '../OtherLoginsContext';
import { CompanyLoginChoice } from './company/CompanyLoginChoice';
import type { LegacyLoginConfig } from './flow/legacyLoginConfig';
import type { LoginStep } from './flow/loginState';
import type { LoginRequests } from './flow/useLoginRequests';
import type { LoginSteps } from './flow/useLoginSteps';
import { StepPanel } from './StepPanel';
import { ChangePasswordBloc } from './steps/ChangePasswordBloc';
import { Step1Backdrop } from './steps/Step1Backdrop';
import { Step1Email } from './steps/Step1Email';
import { Step2Create } from './steps/Step2Create';
import { Step2CreateZEFT } from './steps/Step2CreateZEFT';
import { Step2Login } from './steps/Step2Login';

type Props = {
  config: LegacyLoginConfig;
  appVersion?: string;
  steps: LoginSteps;
  requests: LoginRequests;
  /**
   * Moves the contents up to make room for the keyboard, and is passed on to several of the forms.
   */
  keyboardDisplayed: boolean;
  /** Told where the current step's content ends. */
  onContentBottom: (bottom: number) => void;
};

/** The five panels, each above the one before. */
export function LoginPanels({ config, appVersion, steps, requests, keyboardDisplayed, onContentBottom }: Props) {
  const { state, panels, updateEmail, updatePassword } = steps;
  const { email, password, currentStep, errorPassword, invalidLogin } = state;
  // A function that takes a render callback and supplies ExternalLoginForm to it. It is called
  // only while external-login is current, so that form mounts on arrival and loses its local state
  // on leaving.
  const withOtherLogins = use(OtherLoginsContext);
  // The column's next button uses this same handler, so submitting from a field and pressing the
  // button take one path.
  const validate = requests.nextButtonClick;
  // True until the outsider login is chosen. It swaps the e-mail field for the company's buttons
  // and also leaves out the backdrop, as CompanyLoginChoice draws config.bgImage itself.
  const showsChoice = config.isCompanyLogin && !state.outsiderLoginSelected;

  // Goes together with the button positions in LoginColumn: 100 of content ends at 290 above a
  // button at 310, or with the keyboard at 200 above one at 230.
  const top = keyboardDisplayed ? 100 : 190;
  // The pair is the space without and with the keyboard. Zeft starts higher, at 50 or 10, and
  // LoginColumn leaves out the logo on that step.
  const [createTop, createTopWithKeyboard] = config.isZeftLogin ? [50, 10] : [170, 90];
  // Takes several steps because one panel can serve more than one: the change-password panel stays
  // current when step2-login-change-password turns into step2-login-password-changed, so the move
  // between them needs no new panel.
  const panel = (...ownSteps: LoginStep[]) => ({
    isCurrent: ownSteps.includes(currentStep),
    isMoving: panels.isMoving,
    onContentBottom,
  });
  const { minPasswordLength, minVariationNumber } = config;
  // Shared by account creation and password change, so both edit the same password under the same
  // length and variation limits. A field added here reaches both forms.
  const newPassword = { email, password, updatePassword, errorPassword, minPasswordLength, minVariationNumber };
  // Adds what only the two creation forms receive. ChangePasswordBloc is given newPassword
  // instead, without loginExist or currentStep.
  const creation = { ...newPassword, currentStep, loginExist: state.loginExist };

  // Panels are positioned absolutely, so a later sibling covers an earlier one and their order
  // matters. The first gets no value and stands at full size as the ground; the other four scale
  // with their own animated value. Only the external panel has fills, which keeps it from
  // reporting a content height.
  return (
    <>
      <StepPanel
        {...panel('step1-create')}
        color={config.loginColor}
        top={top}
        backdrop={
          !showsChoice && (
            <Step1Backdrop
              bgImage={config.hasChoiceBackground ? undefined : config.bgImage}
              footerImage={config.footerImage}
            />
          )
        }
      >
        {showsChoice ? (
          <CompanyLoginChoice
            config={config}
            onChoose={steps.goToLogin}
            createAnonymousAccount={requests.createAnonymousAccount}
            isCreating={steps.request.isLoading}
            goToNextPage={requests.goToNextPage}
          />
        ) : (
          <Step1Email
            email={email}
            errorEmail={state.errorEmail}
            updateEmail={updateEmail}
            validate={validate}
            keyboardDisplayed={keyboardDisplayed}
          />
        )}
      </StepPanel>

      <StepPanel
        {...panel('step2-create')}
        value={panels.values.animationCreate}
        color={config.createColor}
        top={keyboardDisplayed ? createTopWithKeyboard : createTop}
      >
        {config.isZeftLogin ? (
          <Step2CreateZEFT
            {...creation}
            parentLogin={state.parentLogin}
            parentPassword={state.parentPassword}
            errorParentPassword={state.errorParentPassword}
            updateParentLogin={steps.updateParentLogin}
            updateParentPassword={steps.updateParentPassword}
            keyboardDisplayed={keyboardDisplayed}
          />
        ) : (
          <Step2Create {...creation} validate={validate} accountCreationColor={config.createColor} />
        )}
      </StepPanel>

      <StepPanel {...panel('step2-login')} value={panels.values.animationLogin} color={config.loginColor} top={top}>
        <Step2Login
          email={email}
          password={password}
          updatePassword={updatePassword}
          currentStep={currentStep}
          invalidLogin={invalidLogin}
          isAccountDisabled={state.err?.response?.body?.code === ACCOUNT_DISABLED}
          validate={validate}
          changePassword={steps.goToChangePassword}
          keyboardDisplayed={keyboardDisplayed}
        />
      </StepPanel>

      <StepPanel
        {...panel('external-login')}
        value={panels.values.animationExternalLogin}
        color={config.passwordColor}
        top={60}
        fills
      >
        {currentStep === 'external-login' &&
          withOtherLogins(({ ExternalLoginForm }) => (
            <ExternalLoginForm
              externalLoginType={state.currentLoginType}
              loginConfig={config}
              appVersion={appVersion}
              email={email}
              password={password}
              updateEmail={updateEmail}
              updatePassword={updatePassword}
              loading={steps.request.isLoading}
              keyboardDisplayed={keyboardDisplayed}
              errorPassword={errorPassword}
              invalidLogin={invalidLogin}
              goBack={steps.goBack}
              logUser={requests.logUser}
              onSubmit={requests.onSubmitSaml}
              goToContent={requests.goToNextPage}
            />
          ))}
      </StepPanel>

      <StepPanel
        {...panel('step2-login-change-password', 'step2-login-password-changed')}
        value={panels.values.animationChangePassword}
        color={config.passwordColor}
        top={top}
      >
        <ChangePasswordBloc
          {...newPassword}
          emailSent={state.emailSent}
          errorChangePassword={state.errorChangePassword}
          invalidLogin={invalidLogin}
          validate={validate}
          accountCreationColor={config.createColor}
        />
      </StepPanel>
    </>
  );
}
