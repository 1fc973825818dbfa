import { createContext } from 'react';
import type { Animated } from 'react-native';

/** `scrollAnimation` follows the vertical offset of the tab that shows. Outside the home there is none. */
export const HomeRoutesContext = createContext<{ readonly scrollAnimation?: Animated.Value }>({});
