import Svg, { Path } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';

export function ScoreHexagonIcon({ fill = '#DCDCDC', style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 125 125">
        <Path
          d="M62.5 9 109 35.75V89.25L62.5 116 16 89.25V35.75z"
          fill={fill}
          stroke={fill}
          strokeWidth={18}
          strokeLinejoin="round"
        />
      </Svg>
    </IconBox>
  );
}
