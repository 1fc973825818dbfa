/*
 * Draws a star-like seal as a vector shape with an optional short text on it. It is hidden from
 * screen readers, so the text has to be announced by whatever surrounds it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { type FontWeight, Polygon, Text, type TextAnchor } from 'react-native-svg';
import { defaultSVGAsJSXWidthHeight } from '#/views/components/theme/illustrationSize';
import { black } from '#/views/components/theme/palette';
import { sealOutline } from './sealOutline';

type Props = {
  fill?: string;
  style?: StyleProp<ViewStyle>;
  content?: string;
  fontSize?: number;
  fontWeight?: FontWeight;
  /** Both within the drawing's 41 × 37. */
  textHorizontalPosition?: number;
  /**
   * SVG places text by its baseline, so this is the line under the characters, not their middle.
   */
  textVerticalPosition?: number;
  textAnchor?: TextAnchor;
  textFill?: string;
};

/**
 * Computed once on load, as the shape is the same for each star.
 */
const OUTLINE = sealOutline({ x: 20.5, y: 19, radius: 17.5, points: 9, depth: 3.5 });

/**
 * Text scales with the drawing: in a box of 30 × 30 the 41 units shrink to about 0.73, so a font
 * size of 14 appears as roughly 10.
 */
export function RankingStar({ fill = black, style, content, ...text }: Props) {
  return (
    <View aria-hidden style={[defaultSVGAsJSXWidthHeight, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 41 37">
        <Polygon points={OUTLINE} fill={fill} stroke={fill} strokeWidth={2} strokeLinejoin="round" />
        {content !== undefined && (
          <Text
            x={text.textHorizontalPosition}
            y={text.textVerticalPosition}
            fontFamily="sans-serif"
            fontSize={text.fontSize}
            fontWeight={text.fontWeight}
            textAnchor={text.textAnchor}
            fill={text.textFill}
          >
            {content}
          </Text>
        )}
      </Svg>
    </View>
  );
}
