/*
 * Draws a decorative picture from SVG shapes in two colours: the cards, star, dot and play
 * triangle take one, the disc and the bars on the front card the other. Later shapes paint over
 * earlier ones, so the triangle has to come last to show on the disc.
 */
import { View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A fan of lesson cards, the foremost ready to be played. */
export function DemoIllustration({ color, accent }: { color: string; accent: string }) {
  // Each back card turns about its own centre: for the left one, 26 + 72 / 2 = 62 and 22 + 96 / 2
  // = 70.
  return (
    <View aria-hidden>
      <Svg width={200} height={130} viewBox="0 0 200 130">
        <G fill={color}>
          <Rect x={26} y={22} width={72} height={96} rx={10} opacity={0.35} transform="rotate(-14 62 70)" />
          <Rect x={102} y={22} width={72} height={96} rx={10} opacity={0.35} transform="rotate(14 138 70)" />
          <Rect x={58} y={6} width={84} height={116} rx={12} />
          <Path d="M20 8l2.5 6.5L29 17l-6.5 2.5L20 26l-2.5-6.5L11 17l6.5-2.5z" opacity={0.8} />
          <Circle cx={182} cy={14} r={4} opacity={0.6} />
        </G>
        <G fill={accent}>
          <Circle cx={100} cy={48} r={23} />
          <Rect x={72} y={85} width={56} height={7} rx={3.5} opacity={0.55} />
          <Rect x={82} y={99} width={36} height={7} rx={3.5} opacity={0.25} />
        </G>
        <Path d="M93 37l19 11-19 11z" fill={color} />
      </Svg>
    </View>
  );
}
