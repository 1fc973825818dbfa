/*
 * Draws three bars with round ends, scaled to the box around them. A `fill` paints them all alike;
 * without one, each keeps its own colour.
 */
import Svg, { Rect } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { signAccent } from '../../theme/palette';

/**
 * Each `y` is also the React key, so no two bars may share one.
 */
const BARS = [
  { y: 0, color: signAccent },
  { y: 7.537, color: '#E6686B' },
  { y: 15.075, color: '#FAAE31' },
];

export function MenuIcon({ fill, style }: IconProps) {
  return (
    <IconBox isLine style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 25 19.41">
        {BARS.map(({ y, color }) => (
          <Rect key={y} y={y} width={25} height={2.5} rx={1.25} fill={fill ?? color} />
        ))}
      </Svg>
    </IconBox>
  );
}
