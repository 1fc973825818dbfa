import Svg, { Path } from 'react-native-svg';
import { darkGrey500, kelvoraPink500 } from '../theme/palette';
import type { IconProps } from './icon';
import { IconBox } from './icon';

/** A boxing ring, which stands for a battle. */
export function RingImage({ fill = darkGrey500, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        <Path d="M3 9h18M3 13h18" stroke={kelvoraPink500} strokeWidth={1.75} />
        <Path d="M3 5v13M21 5v13" stroke={fill} strokeWidth={2.5} strokeLinecap="round" />
        <Path d="M1 17h22v4H1z" fill={fill} />
      </Svg>
    </IconBox>
  );
}
