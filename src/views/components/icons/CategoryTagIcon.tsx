import Svg, { Path } from 'react-native-svg';
import { white } from '../theme/palette';
import { IconBox, type IconProps } from './icon';

/** The icon of a category that has none of its own. */
export function CategoryTagIcon({ fill = white, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 250 250">
        <Path
          fill={fill}
          fillRule="evenodd"
          d="M138 10h80a22 22 0 0 1 22 22v80a26 26 0 0 1-8 18L128 234a22 22 0 0 1-31 0l-81-81a22 22 0 0 1 0-31L120 18a26 26 0 0 1 18-8zm48 32a22 22 0 1 0 0 44 22 22 0 0 0 0-44z"
        />
      </Svg>
    </IconBox>
  );
}
