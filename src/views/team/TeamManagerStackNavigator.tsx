/*
 * Stack of the team management screens, which opens on the home screen and leads to a user's
 * statistics and to the registrations. The stack's own header and its gestures are switched off,
 * so a screen has to bring its own title bar and its own way back.
 */
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { TEAM_MANAGEMENT_STACK_ROUTES } from '#/navigation/routes/routeNames';
import type { TeamManagementStackParams } from '#/navigation/routes/routeParams';
import { TeamManagerHome } from './home/TeamManagerHome';
import { RegistrationsRoot } from './registrations/RegistrationsRoot';
import { TeamUserStats } from './user/TeamUserStats';

const Stack = createCustomStackNavigator<TeamManagementStackParams>();
const { Home, UserStats, Registrations } = TEAM_MANAGEMENT_STACK_ROUTES;

export function TeamManagerStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={Home} screenOptions={{ headerShown: false, gestureEnabled: false }}>
      <Stack.Screen name={Home} component={TeamManagerHome} />
      <Stack.Screen name={UserStats} component={TeamUserStats} />
      <Stack.Screen name={Registrations} component={RegistrationsRoot} />
    </Stack.Navigator>
  );
}
