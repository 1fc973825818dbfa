/*
 * Ties a team screen's `route.params` to its route name, checked at compile time.
 */
import type { RouteProp } from '@react-navigation/native';
import type { TeamManagementStackParams } from '#/navigation/routes/routeParams';

export type TeamScreenProps<Name extends keyof TeamManagementStackParams> = {
  readonly route: RouteProp<TeamManagementStackParams, Name>;
};
