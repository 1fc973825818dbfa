/*
 * Draws two illustrations as vectors for empty or closed pages. Each takes its main colour from
 * `fill` and fills the box that `style` describes, while the coordinates stay in units of its own
 * viewBox. Shapes are painted in the order written, so a later one covers an earlier one.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { darkGrey100, kelvoraYellow500, white } from '#/views/components/theme/palette';

/** A name card behind a padlock. */
export function NoAccessIllustration({ fill, style }: IconProps) {
  // The lock's body, from 154 to 216 across, lies over the lower right corner of the card, which
  // ends at 206. The shackle is an open line down to y 150 and has to come before the body, which
  // starts at 147 and hides its ends.
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 264 245" fill="none">
        <Circle cx={132} cy={122} r={112} fill={fill} opacity={0.08} />
        <Rect x={46} y={62} width={160} height={104} rx={12} fill={white} stroke={darkGrey100} strokeWidth={2} />
        <G fill={darkGrey100}>
          <Circle cx={90} cy={101} r={15} />
          <Path d="M65 146a25 25 0 0 1 50 0z" />
          <Rect x={128} y={88} width={60} height={9} rx={4.5} />
          <Rect x={128} y={106} width={40} height={9} rx={4.5} />
        </G>
        <Path d="M167 150v-12a18 18 0 0 1 36 0v12" stroke={fill} strokeWidth={8} />
        <Rect x={154} y={147} width={62} height={52} rx={10} fill={fill} />
        <Path d="M185 164a7 7 0 0 1 3 13v7h-6v-7a7 7 0 0 1 3-13z" fill={kelvoraYellow500} />
      </Svg>
    </IconBox>
  );
}

/** A blank page and a pencil. */
export function NoContentIllustration({ fill, style }: IconProps) {
  // The pencil's tip shares the edge from 146,170 to 161,183 with its body, so moving one means
  // moving the other. Shapes without a fill of their own inherit none from the Svg and show just
  // their stroke.
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 240 252" fill="none">
        <Circle cx={120} cy={126} r={108} fill={fill} opacity={0.08} />
        <Rect x={62} y={50} width={112} height={148} rx={10} fill={white} stroke={darkGrey100} strokeWidth={2} />
        <Rect x={78} y={68} width={80} height={48} rx={6} stroke={darkGrey100} strokeWidth={3} strokeDasharray="7 6" />
        <Path d="M80 136h76M80 154h52M80 172h30" stroke={darkGrey100} strokeWidth={7} strokeLinecap="round" />
        <Path d="m146 170 44-52 15 13-44 52z" fill={fill} />
        <Path d="m146 170 15 13-21 8z" fill={kelvoraYellow500} />
      </Svg>
    </IconBox>
  );
}
