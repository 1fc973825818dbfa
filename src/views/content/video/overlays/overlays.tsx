/*
 * Draws the overlay models that leave part of the picture free: bands at an edge, a box on the
 * left, a gradient and a box between two bars. They differ in surface, place and motion.
 * OverlayLayer moves the whole and OverlayText fills in the words, so a model here holds little
 * more than styles and colours. Colours come from the design, except for the gradient, which takes
 * color and textColor from its props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import { black, white } from '#/views/components/theme/palette';
import { OverlayLayer, type OverlayProps, OverlayText } from './overlayParts';

export const SimpleBottomOverlay = (props: OverlayProps) => <Band of={props} edge="bottom" />;

export const SimpleTopOverlay = (props: OverlayProps) => <Band of={props} edge="top" />;

/**
 * The edge decides two things at once, the style that pins the band and the side it slides in
 * from, so the two cannot disagree.
 */
function Band({ of, edge }: { of: OverlayProps; edge: 'top' | 'bottom' }) {
  return (
    <OverlayLayer
      of={of}
      motion={edge === 'top' ? 'fromAbove' : 'fromBelow'}
      style={[styles.band, styles[edge], { backgroundColor: of.design.mainColor }]}
    >
      <OverlayText of={of} style={{ fontSize: 19, lineHeight: 22, color: of.design.mainColorText }} />
    </OverlayLayer>
  );
}

/**
 * The half panel is absolute and takes no room in the layout. The box starts at 10% and is 55%
 * wide, so it reaches 65%: in a picture of 400 the panel ends at 200 and the box runs from 40 to
 * 260.
 */
export function LeftWithBoxOverlay(props: OverlayProps) {
  const { mainColor: backgroundColor, mainColorText: color } = props.design;
  return (
    <OverlayLayer of={props} motion="fromLeft" style={[StyleSheet.absoluteFill, styles.middle]}>
      <View style={[styles.leftHalf, { backgroundColor }]} />
      <View style={[styles.leftBox, { backgroundColor }]}>
        <OverlayText of={props} style={{ fontSize: 20, lineHeight: 24, color }} />
      </View>
    </OverlayLayer>
  );
}

export function GradientBottomOverlay(props: OverlayProps) {
  const { color = black, textColor = white } = props;
  // The gradient comes before the text and therefore lies under it. Without given locations its
  // four colours are spread evenly, so the tint is 0.1 at a third of the height, 0.4 at two thirds
  // and full at the bottom.
  return (
    <OverlayLayer of={props} style={[StyleSheet.absoluteFill, styles.foot]}>
      <LinearGradient
        colors={['rgba(0,0,0,0)', alpha(color, 0.1), alpha(color, 0.4), color]}
        style={StyleSheet.absoluteFill}
      />
      <View>
        <OverlayText
          of={props}
          maxLength={220}
          placeholderTextColor={white}
          style={{ fontSize: 21, lineHeight: 25, color: textColor }}
        />
      </View>
    </OverlayLayer>
  );
}

export function BoxWithBarsOverlay(props: OverlayProps) {
  const { mainColor, mainColorText } = props.design;
  // One element drawn twice, above and below the box. React allows that, as an element is just a
  // description.
  const bar = <View style={[styles.bar, { backgroundColor: mainColor }]} />;
  // The layer has no fixed height: it is pinned to the bottom and grows upwards with the text.
  return (
    <OverlayLayer of={props} motion="fromBelow" style={[styles.bottom, styles.column]}>
      {bar}
      <View style={[styles.barredBox, { backgroundColor: mainColorText }]}>
        <OverlayText
          of={props}
          placeholderTextColor={mainColor}
          style={{ fontSize: 19, lineHeight: 23, color: mainColor }}
        />
      </View>
      {bar}
    </OverlayLayer>
  );
}

/**
 * Band looks up top and bottom by the value of edge, so these two names must match that type.
 */
const styles = StyleSheet.create({
  top: { top: 0 },
  bottom: { bottom: 0 },
  band: { paddingVertical: '4%' },
  middle: { justifyContent: 'center' },
  leftHalf: { position: 'absolute', width: '50%', height: '100%' },
  leftBox: { width: '55%', marginLeft: '10%', padding: 24 },
  foot: { justifyContent: 'flex-end', paddingHorizontal: '4%', paddingBottom: '6%' },
  column: { alignItems: 'center', paddingHorizontal: '4%', paddingBottom: '8%' },
  bar: { width: '28%', height: 7 },
  barredBox: { minWidth: '95%', maxWidth: '100%', padding: 20 },
});
