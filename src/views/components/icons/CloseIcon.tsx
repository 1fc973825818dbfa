import Svg, { Path } from 'react-native-svg';
import { IconBox, type IconProps } from './icon';

export function CloseIcon({ fill = '#009FE3', style }: IconProps) {
  return (
    <IconBox isLine style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 14 14">
        <Path
          fill={fill}
          d="M14 1.41L12.59 0 7 5.59 1.41 0 0 1.41 5.59 7 0 12.59 1.41 14 7 8.41 12.59 14 14 12.59 8.41 7z"
        />
      </Svg>
    </IconBox>
  );
}
