/*
 * Shows a question on a card that slides in over a backdrop, from the bottom or, if asked, the
 * top. `useModalTransition` supplies the moving values and `close`, through which both answers
 * leave: confirming hands it `onConfirm`, cancelling `onClose`. Once it reports `isClosed`,
 * nothing is drawn.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { ConfirmationProps } from '#/models/portals/portalProps';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '../buttons/RoundedButton';
import { Backdrop } from '../modals/Backdrop';
import { CancelButton } from '../modals/CancelButton';
import { ModalLayer } from '../modals/ModalLayer';
import { useModalTransition } from '../modals/useModalTransition';
import { Text } from '../text/Text';
import { darkGrey500, white } from '../theme/palette';

const MAX_WIDTH = 520;
/**
 * Also the offset of the slide: a card flush with the edge is at most this high, so the offset
 * carries it wholly out of view.
 */
const MAX_HEIGHT = 280;

/** A question with two buttons, attached to an edge of the screen. */
export function ConfirmationSheet(props: ConfirmationProps) {
  const { text, onConfirm, onClose } = props;
  const isTop = props.position === 'top';
  // At a width of 520 the card fills the screen and sits flush with its edge. From 521 there is
  // room beside it, so it floats 24 away with all corners round.
  const isFloating = useAppSelector((state) => getWindowDimensions(state).width > MAX_WIDTH);
  const motion = { fadeDuration: 290, fadeDelay: 75, slideDuration: 250, offset: isTop ? -MAX_HEIGHT : MAX_HEIGHT };
  const { opacity, translateY, close, isClosed } = useModalTransition(motion);
  // Has to stay below the hooks, which must run on each render.
  if (isClosed) return null;

  // Shared by the cancel button, the backdrop and the back action, so all three end the same way.
  const cancel = () => close(onClose);
  const flush = isTop ? styles.flushTop : styles.flushBottom;

  // The question scrolls inside the card, so a long one does not push the buttons beyond the
  // greatest height.
  return (
    <ModalLayer label={text} onBack={cancel} style={[styles.layer, isTop && styles.top]}>
      <Backdrop opacity={opacity} onPress={cancel} />
      <Animated.View style={[styles.card, isFloating ? styles.floating : flush, { transform: [{ translateY }] }]}>
        <ScrollView bounces={false}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <View style={styles.buttons}>
          <CancelButton onPress={cancel} style={styles.button} />
          <RoundedButton
            text={props.confirmBtnText}
            bgColor={props.confirmBtnColor}
            textColor={props.confirmBtnTextColor}
            textStyle={props.confirmBtnTextStyle}
            btnStyle={[styles.button, props.confirmBtnStyle]}
            onPress={() => close(onConfirm)}
          />
        </View>
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'flex-end' },
  top: { justifyContent: 'flex-start' },
  card: {
    width: '100%',
    maxWidth: MAX_WIDTH,
    maxHeight: MAX_HEIGHT,
    gap: 24,
    paddingHorizontal: 24,
    paddingVertical: 28,
    borderRadius: 16,
    backgroundColor: white,
  },
  floating: { marginVertical: 24 },
  flushTop: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  flushBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center', color: darkGrey500 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { flexShrink: 1, minWidth: 128, height: 44, paddingHorizontal: 20 },
});
