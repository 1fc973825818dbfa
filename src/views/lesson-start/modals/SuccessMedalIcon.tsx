import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import {
  darkGrey200,
  kelvoraBrown500,
  kelvoraYellow300,
  kelvoraYellow500,
  lightGrey150,
  validationGreen400,
  white,
} from '#/views/components/theme/palette';

export function SuccessMedalIcon({ style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 120 120">
        <Circle cx={60} cy={60} r={60} fill={validationGreen400} />
        <Path d="M42 20h36v18L60 56 42 38z" fill={lightGrey150} />
        <Path d="M54 20h12v30l-6 6-6-6z" fill={darkGrey200} />
        <Rect x={38} y={16} width={44} height={8} rx={3} fill={kelvoraYellow300} />
        <Circle cx={60} cy={76} r={27} fill={kelvoraBrown500} />
        <Circle cx={60} cy={76} r={22} fill={kelvoraYellow500} />
        <Path d="M60 61l4.4 9.2 10 1.3-7.3 7 1.8 10-8.9-4.9-8.9 4.9 1.8-10-7.3-7 10-1.3z" fill={white} />
      </Svg>
    </IconBox>
  );
}
