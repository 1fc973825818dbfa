import Svg, { Circle, G, Path } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { kelvoraYellow500 as YELLOW } from '#/views/components/theme/palette';

const ORANGE = '#FF8310';

const STARS = [
  { x: 24, y: 22, color: YELLOW },
  { x: 118, y: 70, color: ORANGE },
  { x: 58, y: 96, color: YELLOW },
  { x: 98, y: 154, color: ORANGE },
];

export function ConfettiLeftIcon({ style }: IconProps) {
  return <Confetti style={style} />;
}

export function ConfettiRightIcon({ style }: IconProps) {
  return <Confetti style={[style, { transform: [{ scaleX: -1 }] }]} />;
}

function Confetti({ style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 137 171">
        <G fill="none" strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M62 10l4 16 15-3 3 16 15-3 4 16" stroke={ORANGE} />
          <Path d="M8 128c10-18 20 8 30-4s18 14 30 4" stroke={YELLOW} />
          <Path d="M100 100l26 4" stroke={YELLOW} />
          <Path d="M104 130l20-9" stroke={ORANGE} />
          <Circle cx={22} cy={72} r={7} stroke={ORANGE} />
          <Circle cx={120} cy={18} r={5} stroke={YELLOW} />
          {STARS.map(({ x, y, color }) => (
            <Path
              key={x}
              d={`M${x} ${y - 7}l2 5 5 2-5 2-2 5-2-5-5-2 5-2z`}
              fill={color}
              stroke={color}
              strokeWidth={2}
            />
          ))}
        </G>
        <Circle cx={56} cy={56} r={4} fill={YELLOW} />
        <Circle cx={86} cy={78} r={3} fill={ORANGE} />
        <Circle cx={44} cy={158} r={4} fill={ORANGE} />
      </Svg>
    </IconBox>
  );
}
