/*
 * Connects the tab navigator to the header: it reads the focused route from the navigator's state
 * and turns a press on a step into navigation.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { TipsEditParams } from '#/navigation/routes/routeParams';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import type { StepName, TipsEditionStep } from './steps';
import { TipsEditionHeader } from './TipsEditionHeader';

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & { steps: readonly TipsEditionStep[] };

export function TipsEditionTabBar({ steps, state, navigation }: Props) {
  const { tipsCid } = useTipsEditionScreenProps();
  const focused = state.routes[state.index];
  // Passed on at each change of step, so that the next route carries sourcePage too and the header
  // keeps its way back.
  const params: Partial<TipsEditParams> = { ...focused?.params };
  return (
    <TipsEditionHeader
      steps={steps}
      stepName={focused?.name as StepName}
      tipsCid={tipsCid}
      sourcePage={params.sourcePage}
      onStepPress={(stepName) => navigation.navigate(stepName, params)}
    />
  );
}
