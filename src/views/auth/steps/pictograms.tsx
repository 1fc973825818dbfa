import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { IconProps } from '#/views/components/icons/icon';
import { defaultSVGAsJSXWidthHeight } from '#/views/components/theme/illustrationSize';
import { black, white } from '#/views/components/theme/palette';

export function LettrePicto({ fill = black, style }: IconProps) {
  return (
    <Picto box="0 0 24 17" style={style}>
      <Rect width={24} height={17} rx={2} fill={fill} />
      <Path d="M0 15V2l12 8.5L2 17a2 2 0 0 1-2-2z" fill={white} opacity={0.3} />
      <Path d="M2 0h20a2 2 0 0 1 2 2l-12 8.5L0 2a2 2 0 0 1 2-2z" fill={white} opacity={0.5} />
    </Picto>
  );
}

export function AsteriskIcon({ fill = black, style }: IconProps) {
  return (
    <Picto box="0 0 24 11" style={style}>
      <Rect width={24} height={11} rx={2.5} fill={fill} />
      <Asterisks y={5.5} />
    </Picto>
  );
}

export function CodePicto({ fill = black, style }: IconProps) {
  return (
    <Picto box="0 0 24 16" style={style}>
      <Path d="M3 0h18a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H9l-5 4v-4H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z" fill={fill} />
      <Path d="M3 0h9v12H9l-5 4v-4H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z" fill={white} opacity={0.3} />
      <Asterisks y={6} />
    </Picto>
  );
}

export function SecurityPicto({ fill = black, style }: IconProps) {
  return (
    <Picto box="0 0 20 24" style={style}>
      <Path d="M10 0l10 3.5V11c0 6-4 10.5-10 13C4 21.5 0 17 0 11V3.5z" fill={fill} />
      <Path d="M10 0v24C4 21.5 0 17 0 11V3.5z" fill={white} opacity={0.3} />
      <Circle cx={10} cy={11} r={5} fill={white} />
      <Path d="M7.5 11l1.8 1.8 3.2-3.4" fill="none" stroke={fill} strokeWidth={1.3} strokeLinecap="round" />
    </Picto>
  );
}

export function EmailSentIcon({ fill = black, style }: IconProps) {
  return (
    <Picto box="0 0 24 24" style={style}>
      <Path d="M1 9l11-8 11 8v14H1z" fill={fill} />
      <Rect x={4} y={3} width={16} height={15} rx={1} fill={white} stroke={fill} strokeWidth={0.3} />
      <Path d="M1 9l11 8 11-8v14H1z" fill={fill} stroke={fill} strokeWidth={0.05} strokeOpacity={0.8} />
      <Path d="M1 23l11-8.5L23 23z" fill={white} opacity={0.3} />
      <Circle cx={12} cy={9} r={3.5} fill={fill} />
      <Path d="M10.3 9l1.2 1.2 2.2-2.3" fill="none" stroke={white} strokeWidth={0.9} strokeLinecap="round" />
    </Picto>
  );
}

function Asterisks({ y }: { y: number }) {
  return (
    <G stroke={white} strokeWidth={0.7} strokeLinecap="round">
      {[4.5, 9.5, 14.5, 19.5].map((x) => (
        <Path key={x} d={`M${x} ${y - 1.6}v3.2m-1.4-2.4l2.8 1.6m0-1.6l-2.8 1.6`} />
      ))}
    </G>
  );
}

function Picto({ box, style, children }: Pick<IconProps, 'style'> & { box: string; children: ReactNode }) {
  return (
    <View aria-hidden style={[defaultSVGAsJSXWidthHeight, style]}>
      <Svg width="100%" height="100%" viewBox={box}>
        {children}
      </Svg>
    </View>
  );
}
