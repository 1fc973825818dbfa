/*
 * Draws the overlay models that fill the picture: a tinted shadow, a white frame and a box in the
 * design's colours. Each one sets up its surface inside an OverlayLayer, which handles coming and
 * going, and leaves the words to InsertText. That passes them to OverlayText, so the same model
 * serves for reading and for editing.
 */
import { StyleSheet, View } from 'react-native';
import { black, veil85, white } from '#/views/components/theme/palette';
import { OverlayLayer, type OverlayProps, OverlayText } from './overlayParts';

// The models that cover the whole picture.

export function FullShadowInsert(props: OverlayProps) {
  // The tint is a view of its own beneath the text. With the opacity on the layer, the words would
  // fade to 0.65 as well.
  const { color = black, textColor = white } = props;
  return (
    <OverlayLayer of={props} style={[StyleSheet.absoluteFill, styles.middle, { padding: '8%' }]}>
      <View style={[StyleSheet.absoluteFill, { opacity: 0.65, backgroundColor: color }]} />
      <InsertText of={props} color={textColor} />
    </OverlayLayer>
  );
}

/**
 * The text is black here whatever textColor says, since the surface does not change either.
 */
export function WhiteTransparentBoxInsert(props: OverlayProps) {
  return (
    <OverlayLayer of={props} style={[StyleSheet.absoluteFill, { padding: '4.5%' }]}>
      <View style={[styles.middle, styles.whiteBox]}>
        <InsertText of={props} color={black} />
      </View>
    </OverlayLayer>
  );
}

export function FullPrimaryColorBoxInsert(props: OverlayProps) {
  // The two colours trade places: the one meant for text fills the box, and the main one draws
  // frame and words.
  const { mainColor, mainColorText } = props.design;
  const colours = { borderColor: mainColor, backgroundColor: mainColorText };
  return (
    <OverlayLayer of={props} style={[StyleSheet.absoluteFill, styles.middle, styles.colourBox, colours]}>
      <InsertText of={props} color={mainColor} />
    </OverlayLayer>
  );
}

/**
 * Placeholder and text share one colour, so an empty field can be read on the same surface. The
 * limit of 220 replaces the default of 200.
 */
const InsertText = ({ of, color }: { of: OverlayProps; color: string }) => (
  <View>
    <OverlayText of={of} maxLength={220} placeholderTextColor={color} style={[styles.text, { color }]} />
  </View>
);

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  whiteBox: { flex: 1, padding: '3.5%', borderWidth: 12, borderColor: white, backgroundColor: veil85 },
  colourBox: { padding: '6%', borderWidth: 16 },
  text: { fontSize: 24, lineHeight: 32 },
});
