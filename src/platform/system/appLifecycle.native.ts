import { AppState, Dimensions } from 'react-native';
import type { AppLifecycleService } from './appLifecycle';

export const appLifecycle = {
  onStateChange(listener) {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
  onWindowChange(listener) {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
} satisfies AppLifecycleService;
