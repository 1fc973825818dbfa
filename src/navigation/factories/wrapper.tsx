import type { NavigationHelpers, NavigationState, ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

export type NavigatorWrapperProps = {
  readonly navigation: NavigationHelpers<ParamListBase>;
  readonly state: NavigationState;
  /** The navigator's view. */
  readonly children: ReactNode;
};

export type WithWrapper = {
  /** Drawn around all the navigator's screens: shared chrome, providers, gates. */
  readonly WrapperComponent?: ComponentType<NavigatorWrapperProps>;
};

export const layoutOf = (Wrapper: WithWrapper['WrapperComponent']) =>
  Wrapper &&
  (({ navigation, state, children }: NavigatorWrapperProps) => (
    <Wrapper navigation={navigation} state={state}>
      {children}
    </Wrapper>
  ));
