/*
 * Draws an arc as a single dash on the outline of a circle, over an optional full track, with the
 * children centred in the same square. The drawing lies on top but takes no touches and is hidden
 * from screen readers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

type Props = {
  size: number;
  thickness: number;
  /** In percent, from the top. What lies outside 0 and 100 is drawn as these. */
  fill: number;
  color: string;
  trackColor?: string;
  hasRoundEnds?: boolean;
  children?: ReactNode;
};

/** A ring of progress around its children. */
export function Ring({ size, thickness, fill, color, trackColor, hasRoundEnds, children }: Props) {
  // The stroke is centred on the radius, so half the thickness is taken off: a size of 100 and a
  // thickness of 10 give 45, and the stroke reaches from 40 to 50.
  const circle = { cx: size / 2, cy: size / 2, r: (size - thickness) / 2, strokeWidth: thickness, fill: 'none' };
  const length = 2 * Math.PI * circle.r;
  // At that radius the length is about 282.7, and a fill of 25 gives a dash of 70.7. NaN counts as
  // 0. The gap is a full length, so no second dash appears.
  const filled = (length * Math.min(Math.max(fill || 0, 0), 100)) / 100;
  return (
    <View style={[styles.root, { width: size, height: size }]}>
      {children}
      <View aria-hidden style={styles.ring}>
        <Svg width={size} height={size}>
          {trackColor && <Circle {...circle} stroke={trackColor} />}
          <Circle
            {...circle}
            stroke={color}
            strokeLinecap={hasRoundEnds ? 'round' : 'butt'}
            strokeDasharray={`${filled} ${length}`}
          />
        </Svg>
      </View>
    </View>
  );
}

/**
 * SVG starts a circle's outline at the right; the quarter turn back moves the start to the top.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', pointerEvents: 'none', transform: [{ rotate: '-90deg' }] },
});
