import { Platform, TouchableNativeFeedback } from 'react-native';

// The app presents itself as a touch app everywhere, also in a desktop browser.
export const isMobile: boolean = true;
export const isIE: boolean = false;
export const isMobileSafari: boolean = false;

export const canUseRipple = Platform.OS !== 'web' && Boolean(TouchableNativeFeedback.canUseNativeForeground?.());
export const canUseHover = Platform.OS === 'web' && !isMobile;
