import { getDrawerStatusFromState } from '@react-navigation/drawer';
import type { DrawerNavigationState, ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusTrap } from '#/platform/input/focusTrap';
import { Inert } from '#/platform/input/Inert';
import { SideMenu } from './SideMenu';

export function DrawerContent({ state }: { state: DrawerNavigationState<ParamListBase> }) {
  const isOpen = getDrawerStatusFromState(state) === 'open';
  const menu = useRef<View>(null);
  useEffect(() => (isOpen && menu.current ? focusTrap.hold(menu.current) : undefined), [isOpen]);

  return (
    <Inert when={!isOpen}>
      <SideMenu ref={menu} currentPageName={state.routes[state.index]?.name} />
    </Inert>
  );
}
