import { type ReactNode, useEffect } from 'react';
import { isAppActive } from '#/models/app-context/selectors';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import type { MemorizeStackParams } from '#/navigation/routes/routeParams';
import { startUserActivity, suspendUserActivity } from '#/services/activities/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { MemorizeFinish } from './MemorizeFinish';
import { MemorizeFollowScreen } from './MemorizeFollowScreen';
import { MemorizeStartScreen } from './MemorizeStartScreen';

const Stack = createCustomStackNavigator<MemorizeStackParams>();

export function MemorizeStackNavigator() {
  return (
    <Stack.Navigator initialRouteName="MemorizeStart" WrapperComponent={MemorizeActivity}>
      <Stack.Screen name="MemorizeStart" component={MemorizeStartScreen} />
      <Stack.Screen name="MemorizeFollow" component={MemorizeFollowScreen} />
      <Stack.Screen name="MemorizeFinish" component={MemorizeFinish} />
    </Stack.Navigator>
  );
}

/** Counts the time spent in the drill, while the app is in the foreground. */
function MemorizeActivity({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(isAppActive);

  useEffect(() => {
    const suspend = () => dispatch(suspendUserActivity({ type: 'memorize' }));
    if (isActive) dispatch(startUserActivity(null, 'memorize'));
    else suspend();
    return suspend;
  }, [dispatch, isActive]);

  return children;
}
