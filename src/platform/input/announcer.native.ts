import { AccessibilityInfo } from 'react-native';
import type { AnnouncerService } from './announcer';

export const announcer = {
  isBuiltIn: false,
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
} satisfies AnnouncerService;
