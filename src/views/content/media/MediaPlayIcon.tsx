/*
 * Draws a filled triangle that points right, on a 100 by 100 grid that scales with the `IconBox`
 * around it.
 */
import Svg, { Polygon } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { black } from '#/views/components/theme/palette';

export function MediaPlayIcon({ fill = black, style }: IconProps) {
  return (
    <IconBox isLine style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100">
        <Polygon fill={fill} points="17.418,12.613 82.582,50.148 17.418,87.687" />
      </Svg>
    </IconBox>
  );
}
