/*
 * Draws the verdict as a pill over a strip and reports when a touch begins and ends on it.
 * FeedbackCard uses those two calls to fade itself out and back in.
 */
import { StyleSheet, View } from 'react-native';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';

type Props = {
  bgColor: string;
  textColor: string;
  text: string;
  handlePressIn?: () => void;
  handlePressOut?: () => void;
};

/** The verdict along the bottom of the card. It is held, not pressed, so it is no button. */
export function FeedbackResultBar({ bgColor, textColor, text, handlePressIn, handlePressOut }: Props) {
  // Strip and pill must share this one colour, or they would no longer look like a single shape.
  const backgroundColor = useLegibleGround(bgColor, textColor);
  // A touch can end by release or by another responder taking over. Both call `handlePressOut`, or
  // a card faded by the hold would stay invisible.
  return (
    <View
      style={styles.bar}
      onStartShouldSetResponder={() => true}
      onResponderGrant={() => handlePressIn?.()}
      onResponderRelease={() => handlePressOut?.()}
      onResponderTerminate={() => handlePressOut?.()}
    >
      <View style={[styles.strip, { backgroundColor }]} />
      <View style={[styles.pill, { backgroundColor }]}>
        <Text style={[styles.text, { color: textColor }]}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The strip is half the bar's height, so the pill rises 13 above it. Its lower corners have the
 * same radius of 10 as the card's face.
 */
const styles = StyleSheet.create({
  bar: { height: 26, alignItems: 'center' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 13,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  pill: { height: 26, minWidth: 160, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 12 },
  text: { fontSize: 13, lineHeight: 15, fontWeight: 'bold', textAlign: 'center', userSelect: 'none' },
});
