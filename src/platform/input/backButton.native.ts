import { BackHandler } from 'react-native';
import type { BackButtonService } from './backButton';

export const backButton = {
  listen(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener('back'));
    return () => subscription.remove();
  },
  hold() {},
} satisfies BackButtonService;
