import Svg, { Circle } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';

/** Three quarter discs around the bottom right corner. */
export function HalfDemiCircleRightPicto({ fill, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 123 123">
        <Circle cx={123} cy={123} r={98} fill={fill} />
        <Circle cx={123} cy={123} r={111} fill={fill} opacity={0.5} />
        <Circle cx={123} cy={123} r={123} fill={fill} opacity={0.2} />
      </Svg>
    </IconBox>
  );
}
