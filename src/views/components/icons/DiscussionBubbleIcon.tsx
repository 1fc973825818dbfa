import Svg, { Circle, Path } from 'react-native-svg';
import { white } from '../theme/palette';
import type { IconProps } from './icon';
import { IconBox } from './icon';

export function DiscussionBubbleIcon({ fill = white, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 250 250">
        <Circle cx={125} cy={125} r={125} fill={fill} />
        <Path
          d="M76 70h98a22 22 0 0 1 22 22v56a22 22 0 0 1-22 22h-56l-34 28v-28h-8a22 22 0 0 1-22-22V92a22 22 0 0 1 22-22z"
          fill={white}
        />
        {[92, 125, 158].map((cx) => (
          <Circle key={cx} cx={cx} cy={120} r={9} fill={fill} />
        ))}
      </Svg>
    </IconBox>
  );
}
