import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { black } from '#/views/components/theme/palette';

/** A ruled sheet with a tick. */
export function CguPicto({ fill = black, style }: { fill?: string; style?: StyleProp<ViewStyle> }) {
  return (
    <Svg
      viewBox="0 0 85 120"
      style={style}
      fill="none"
      stroke={fill}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      <Path d="M13 8h41l27 27v68a9 9 0 0 1-9 9H13a9 9 0 0 1-9-9V17a9 9 0 0 1 9-9zM54 8v19a8 8 0 0 0 8 8h19" />
      <Path d="M19 34h20M19 49h47M19 63h47M30 88l9 9 17-18" />
    </Svg>
  );
}
