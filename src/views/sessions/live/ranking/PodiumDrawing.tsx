/*
 * Draws a cup on a three-step podium as a vector image, tinted with the caller's colour and hidden
 * from screen readers because it is decoration.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { medalGold } from '#/views/components/theme/palette';
import { PLACE_COLORS } from './LiveRankingLine';

export function PodiumDrawing({ color, style }: { color: string; style: StyleProp<ViewStyle> }) {
  // The order matters: gold goes on the middle step, silver on the left and bronze on the right.
  const [gold, silver, bronze] = PLACE_COLORS;
  // The drawing fills its View, so style must give the size. The viewBox keeps its 2:1 shape: in a
  // space of 600 by 250 it is drawn 500 by 250, centred.
  return (
    <View aria-hidden style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 300 150">
        <Circle cx={150} cy={78} r={72} fill={color} opacity={0.08} />
        <Rect x={45} y={104} width={68} height={46} rx={5} fill={color} opacity={0.7} />
        <Rect x={116} y={82} width={68} height={68} rx={5} fill={color} />
        <Rect x={187} y={118} width={68} height={32} rx={5} fill={color} opacity={0.5} />
        <Path d="M132 30h-9q-1 20 15 22M168 30h9q1 20-15 22" fill="none" stroke={medalGold} strokeWidth={4} />
        <Path d="M131 22h38v16q0 18-15 22v12h11v8h-30v-8h11v-12q-15-4-15-22z" fill={medalGold} />
        <Circle cx={150} cy={114} r={12} fill={gold} />
        <Circle cx={79} cy={127} r={10} fill={silver} />
        <Circle cx={221} cy={134} r={8} fill={bronze} />
        <Path
          d="M78 48q1 9 10 10q-9 1-10 10q-1-9-10-10q9-1 10-10zM226 62q1 7 8 8q-7 1-8 8q-1-7-8-8q7-1 8-8z"
          fill={medalGold}
        />
      </Svg>
    </View>
  );
}
