import Svg, { Circle } from 'react-native-svg';
import { defaultSVGAsJSXWidthHeight } from '../theme/illustrationSize';
import { black } from '../theme/palette';
import { IconBox, type IconProps } from './icon';

export function SessionIndicatorIcon({ fill = black, style }: IconProps) {
  return (
    <IconBox isLine style={[defaultSVGAsJSXWidthHeight, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 33 33" fill="none">
        <Circle cx={16.5} cy={16.5} r={14} stroke={fill} strokeWidth={4} />
        <Circle cx={16.5} cy={16.5} r={9.026} fill={fill} />
      </Svg>
    </IconBox>
  );
}
