/*
 * Draws a triangle without any picture, from the borders of a view that has no content area.
 * Borders meet along diagonals, so colouring one and leaving the others transparent leaves a
 * triangle.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { white } from '../theme/palette';

type Direction = 'up' | 'right' | 'down' | 'left' | 'up-left' | 'up-right' | 'down-left' | 'down-right';
type Side = 'Top' | 'Right' | 'Bottom' | 'Left';

/** The side that is coloured, and each border as a share of the height (top, bottom) or width (right, left). */
const BORDERS: Record<Direction, readonly [Side, top: number, right: number, bottom: number, left: number]> = {
  up: ['Bottom', 0, 0.5, 1, 0.5],
  right: ['Left', 0.5, 0, 0.5, 1],
  down: ['Top', 1, 0.5, 0, 0.5],
  left: ['Right', 0.5, 1, 0.5, 0],
  'up-left': ['Top', 1, 1, 0, 0],
  'up-right': ['Right', 0, 1, 1, 0],
  'down-left': ['Left', 1, 0, 0, 1],
  'down-right': ['Bottom', 0, 0, 1, 1],
};

type Props = { direction?: Direction; width?: number; height?: number; color?: string; style?: StyleProp<ViewStyle> };

export function TriangleShape({ direction = 'up', width = 0, height = 0, color = white, style }: Props) {
  // For "up" at 20 by 10, the borders are top 0, right 10, bottom 10 and left 10. Together they
  // span 20 by 10, and the coloured bottom border has its tip at the middle of the top.
  const [side, top, right, bottom, left] = BORDERS[direction];
  const colouredSide = `border${side}Color`;
  const borders = {
    borderTopWidth: top * height,
    borderRightWidth: right * width,
    borderBottomWidth: bottom * height,
    borderLeftWidth: left * width,
    [colouredSide]: color,
  };
  // `borders` comes last, so `style` can place the shape but can't change its border widths or its
  // coloured side.
  return <View style={[styles.point, style, borders]} />;
}

const styles = StyleSheet.create({
  point: { width: 0, height: 0, backgroundColor: 'transparent', borderStyle: 'solid', borderColor: 'transparent' },
});
