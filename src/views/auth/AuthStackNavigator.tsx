import { type FunctionComponent, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { canUseNewLogin } from '#/models/app-context/memberOptions';
import { getSelectedConfig } from '#/models/design/selectors';
import { memo } from '#/models/helpers/memo';
import { getAppParamsConfig, getPlainAppParams } from '#/models/launch/selectors';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { NOT_LOGGED_STACK_ROUTES } from '#/navigation/routes/routeNames';
import type { NotLoggedStackParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { createLegacyLogin } from './legacy-login/createLegacyLogin';
import { OtherLoginsContext } from './OtherLoginsContext';
import { CguReadOnlyPage } from './terms/CguReadOnlyPage';

const Stack = createCustomStackNavigator<NotLoggedStackParams>();

const { Login: LOGIN, RecoverIdentifier, LoginExternal, Cgus } = NOT_LOGGED_STACK_ROUTES;

/** The screens of a user without a token. An edition may replace all of them but the identifier recovery. */
export function AuthStackNavigator() {
  const { overrides } = useAppSelector(getPlainAppParams);
  const TermsPage: FunctionComponent = overrides?.Cgus ?? CguReadOnlyPage;
  return (
    <Stack.Navigator initialRouteName={LOGIN} screenOptions={{ headerShown: false }}>
      <Stack.Screen name={LOGIN} component={ChosenLogin} />
      <Stack.Screen name={RecoverIdentifier} component={Recovery} />
      <Stack.Screen name={LoginExternal} component={overrides?.LoginExternal ?? EmptyLoginExternal} />
      <Stack.Screen name={Cgus} component={TermsPage} />
    </Stack.Navigator>
  );
}

export function EmptyLoginExternal() {
  return <View style={StyleSheet.absoluteFill} />;
}

function ChosenLogin(routeProps: object) {
  const { overrides, appConfig } = useAppSelector(getPlainAppParams);
  const withOtherLogins = use(OtherLoginsContext);
  if (useAppSelector(showsNewLogin)) {
    return withOtherLogins(({ Login }) => <Login {...routeProps} customLoginConfig={overrides?.loginConfig} />);
  }

  const Screen =
    overrides?.Login ?? legacyLoginFor(appConfig?.appVersion, overrides?.loginConfig, overrides?.customLoginComponent);
  return <Screen {...routeProps} />;
}

function Recovery() {
  return use(OtherLoginsContext)(({ RecoverIdentifierPage }) => <RecoverIdentifierPage />);
}

/** A logout forgets the organisation's design, and its options with it. The edition's still hold then. */
const showsNewLogin = (state: RootState) =>
  getSelectedConfig(state)
    ? canUseNewLogin(state)
    : Boolean(getAppParamsConfig(state)?.design?.memberOptions?.includes('new-login-app'));

/** The same screen for the same inputs: a new one would forget what has been typed. */
const legacyLoginFor = memo(createLegacyLogin);
