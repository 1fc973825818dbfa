import { getDrawerStatusFromState } from '@react-navigation/drawer';
import type { DrawerNavigationState, ParamListBase } from '@react-navigation/native';
import { Inert } from '#/platform/input/Inert';
import { SideMenu } from './SideMenu';

export function DrawerContent({ state }: { state: DrawerNavigationState<ParamListBase> }) {
  return (
    <Inert when={getDrawerStatusFromState(state) === 'closed'}>
      <SideMenu currentPageName={state.routes[state.index]?.name} />
    </Inert>
  );
}
