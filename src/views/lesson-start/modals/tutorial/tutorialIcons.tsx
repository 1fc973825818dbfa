import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { signAccent, white } from '#/views/components/theme/palette';

const DEFAULT_FILL = signAccent;
const GREY = '#C6C6C6';
const LINE = { fill: 'none', strokeWidth: 5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function TutorialEntryQuizzIcon({ fill = DEFAULT_FILL, style }: IconProps) {
  return (
    <Drawing style={style}>
      <Path
        fill={fill}
        d="M18 8h44a10 10 0 0 1 10 10v32a10 10 0 0 1-10 10H38L22 74V60h-4A10 10 0 0 1 8 50V18A10 10 0 0 1 18 8z"
      />
      <Path {...LINE} stroke={white} d="M31 27a9 9 0 1 1 14 7c-3 2-5 3-5 7" />
      <Circle cx={40} cy={50} r={3} fill={white} />
    </Drawing>
  );
}

export function TutorialContentIcon({ fill = DEFAULT_FILL, style }: IconProps) {
  return (
    <Drawing style={style}>
      <Path {...LINE} stroke={GREY} d="M9 40 21 12l12 28M14 31h14" />
      <Path {...LINE} stroke={fill} d="M44 13h27M44 26h27M44 39h27M9 54h62M9 67h42" />
    </Drawing>
  );
}

export function TutorialQuizzIcon({ fill = DEFAULT_FILL, style }: IconProps) {
  return (
    <Drawing style={style}>
      <Rect {...LINE} strokeWidth={4} stroke={GREY} x={10} y={12} width={20} height={20} rx={3} />
      <Path {...LINE} stroke={GREY} d="M42 16h29M42 28h19" />
      <Rect fill={fill} x={8} y={46} width={24} height={24} rx={5} />
      <Path {...LINE} strokeWidth={3.5} stroke={white} d="m14 58 4 5 8-10" />
      <Path {...LINE} stroke={fill} d="M42 52h29M42 64h19" />
    </Drawing>
  );
}

const STAR = 'M0-4l1.2 2.6 2.8.3-2.1 1.9.6 2.8L0 2.2l-2.5 1.4.6-2.8L-4-1.1l2.8-.3z';
const STAR_PLACES = ['24 43', '31 37', '40 34', '49 37', '56 43'];

export function TutorialRewardIcon({ fill = DEFAULT_FILL, style }: IconProps) {
  return (
    <Drawing style={style}>
      <Path fill={GREY} d="M29 20 26 5l8 6 6-9 6 9 8-6-3 15z" />
      <Path {...LINE} fill={fill} stroke={fill} d="m40 21 23 13v28L40 75 17 62V34z" />
      {STAR_PLACES.map((place) => (
        <G key={place} transform={`translate(${place})`}>
          <Path fill={white} d={STAR} />
        </G>
      ))}
      <Path fill={GREY} d="M6 51h68l-5 5 5 6H6l5-6z" />
    </Drawing>
  );
}

function Drawing({ style, children }: Pick<IconProps, 'style'> & { children: ReactNode }) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 80 80">
        {children}
      </Svg>
    </IconBox>
  );
}
