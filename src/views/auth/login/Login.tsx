/*
 * Decides which login screen is shown, from the configured login, the chosen mode and the step of
 * the e-mail flow. With something to choose, the chooser comes first and sets a mode: `MULTI`
 * leads to a company login, `DEFAULT` to the e-mail flow. Without a choice the e-mail flow shows
 * at once. Account validation takes precedence over all of these, and `reset` leads back to the
 * starting point.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { largeScreen } from '#/models/app-context/screenClasses';
import { isCompanyLoginType, LOGIN_MODES, LOGIN_TYPES } from '#/models/auth/loginTypes';
import { getSelectedConfig } from '#/models/design/selectors';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { getAppParamsConfig, getWebAppBackground, getWebAppLogo } from '#/models/launch/selectors';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { useDesign } from '#/views/components/theme/useDesign';
import { WrapperSmall } from '../frames/WrapperSmall';
import { useStepBack } from '../steps/useStepBack';
import { toImageSource } from '../toImageSource';
import { AccountValidation } from '../validation/AccountValidation';
import { afterLogin } from './afterLogin';
import { LargeLoginFrame } from './LargeLoginFrame';
import { LoginModeChooser } from './LoginModeChooser';
import { LoginModes } from './LoginModes';
import { LargeSteps } from './largeSteps';
import { SmallSteps } from './smallSteps';
import { useEmailFlow } from './useEmailFlow';

/** Settled once: a keyboard that opens makes a tablet's window low, and must not take the field away. */
const IS_LARGE = largeScreen();

/** The login of organisations with the option "new-login-app". */
export function Login({ customLoginConfig: config = {} }: { customLoginConfig?: LoginConfig }) {
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const logoUrl = useAppSelector(getWebAppLogo);
  const backgroundUrl = useAppSelector(getWebAppBackground);
  const flow = useEmailFlow();
  const configuredType = config.type ?? LOGIN_TYPES.DEFAULT;
  // Begins as the configured type and changes when an alternate login is picked in the chooser.
  const [loginType, setLoginType] = useState(configuredType);
  const [loginMode, setLoginMode] = useState<string>(LOGIN_MODES.NONE);

  // A layout effect runs before the screen is painted, so the restored colours do not follow a
  // flash of the old ones.
  useLayoutEffect(() => dispatch(restoreEditionDesign()), [dispatch]);

  const logo = config.logo ?? toImageSource(logoUrl);
  const backgroundImage = config.bgImage ?? toImageSource(backgroundUrl);
  const loginColor = config.loginColor ?? mainColor;
  // An empty list of alternates counts as no choice, as its length is 0. Allowing outsiders counts
  // only beside a company type. Picking an alternate changes `loginType`, yet the choice remains,
  // because the list that offered it is not empty.
  const hasChoice = Boolean(
    (isCompanyLoginType(loginType) && config.allowOutsiderLogin) || config.alternateLogins?.length,
  );

  // The type has to be restored along with the mode. The chooser's "insider" button sets only the
  // mode, so it would otherwise open the alternate login that was picked before.
  const reset = () => {
    flow.stepBack();
    setLoginMode(LOGIN_MODES.NONE);
    setLoginType(configuredType);
  };

  const leaveMode = loginMode === LOGIN_MODES.NONE ? undefined : reset;
  // A step within the e-mail flow is undone first. At the empty step, going back leaves the chosen
  // mode, and with no mode chosen there is nothing to undo and the hook gets undefined.
  useStepBack(flow.step ? flow.stepBack : leaveMode);

  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (flow.step === 'account-validation') {
    const { email, password } = flow;
    return <AccountValidation {...{ email, password, backgroundImage }} mainColor={loginColor} onGoBack={reset} />;
  }

  // With a choice, the version and the terms link are left to the chooser, so the e-mail flow
  // behind it does not repeat them.
  const frame = {
    logo,
    mainColor: loginColor,
    showAppVersion: !hasChoice,
    displayCguLink: !hasChoice && config.cguOnLoginPage,
  };
  const showsEmailFlow = loginMode === LOGIN_MODES.DEFAULT || !hasChoice;
  return (
    <View style={StyleSheet.absoluteFill}>
      {hasChoice && loginMode === LOGIN_MODES.NONE && (
        <LoginModeChooser
          {...{ config, logo, backgroundImage }}
          onSelectLoginType={setLoginType}
          onSelectLoginMode={setLoginMode}
        />
      )}
      {loginMode === LOGIN_MODES.MULTI && (
        <LoginModes
          {...{ loginType, logo, backgroundImage, mainColor }}
          webAppUrl={config.webAppUrl}
          ssoLoginUrl={config.samlLoginUrl || config.oauthLoginUrl}
          onGoBack={reset}
          onError={reset}
          onSuccess={() => dispatch(afterLogin())}
        />
      )}
      {showsEmailFlow && IS_LARGE && (
        <LargeLoginFrame {...frame} bgImage={backgroundImage}>
          <LargeSteps flow={flow} loginColor={loginColor} onBackPress={hasChoice ? reset : undefined} />
        </LargeLoginFrame>
      )}
      {showsEmailFlow && !IS_LARGE && (
        <WrapperSmall {...frame} onGoBack={reset} showGoBackBtn={hasChoice || flow.step !== ''}>
          <SmallSteps flow={flow} loginColor={loginColor} />
        </WrapperSmall>
      )}
    </View>
  );
}

/** After a logout, the screen has the colours that it had at the start. */
const restoreEditionDesign = (): Thunk => (dispatch, getState) => {
  // Leaves the design alone when the launch parameters hold none, or when a configuration is
  // selected whose own design would be overwritten.
  const design = getAppParamsConfig(getState());
  if (design && !getSelectedConfig(getState())) dispatch({ type: INIT_DESIGN, design });
};
