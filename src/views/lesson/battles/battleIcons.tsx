import Dices from 'lucide-react-native/icons/dices';
import Flag from 'lucide-react-native/icons/flag';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Swords from 'lucide-react-native/icons/swords';
import Trophy from 'lucide-react-native/icons/trophy';
import Svg, { Circle, Path } from 'react-native-svg';
import { IconBox, type IconProps, lineIcon } from '#/views/components/icons/icon';

export const DiceIcon = lineIcon(Dices, { strokeWidth: 1.6 });
export const VictoryIcon = lineIcon(Trophy);
export const DefeatIcon = lineIcon(Flag);
export const WaitingIcon = lineIcon(Hourglass);
export const SwordsIcon = lineIcon(Swords);

export function PlayCircleIcon({ fill = '#6B6764', style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 250 250">
        <Circle cx={125} cy={125} r={125} fill={fill} />
        <Path d="M98 72l88 53-88 53z" fill="#FFFFFF" />
      </Svg>
    </IconBox>
  );
}

type AvatarProps = IconProps & { fill2?: string; fill3?: string };

export function DefaultOpponentAvatarIcon({
  fill = '#315B6D',
  fill2 = '#D6EBE7',
  fill3 = '#E3C500',
  style,
}: AvatarProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 250 250">
        <Circle cx={125} cy={125} r={125} fill={fill} />
        <Path d="M45 221c6-34 36-52 80-52s74 18 80 52a125 125 0 0 1-160 0z" fill={fill2} />
        <Circle cx={125} cy={108} r={48} fill={fill2} />
        <Path d="M75 108c-6-42 22-60 50-60s56 18 50 60c-10-8-16-18-18-30-20 18-52 16-82 30z" fill={fill3} />
      </Svg>
    </IconBox>
  );
}
