import { AccessibilityInfo } from 'react-native';
import type { FocusService } from './focus';

export const focus = {
  moveTo: (view) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
} satisfies FocusService;
