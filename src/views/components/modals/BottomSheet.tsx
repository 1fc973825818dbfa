/*
 * Shows a sheet that grows from the foot of a modal window and can be closed by a tap beside it, a
 * downward drag or the back action. These ways all end in `close`, which shrinks the sheet and
 * then calls the matching callback. Two animated values work together: `height` opens and closes
 * the sheet, and `drag` shifts it under the finger. A ref marks a closing in progress, so that
 * neither a second close nor a resize disturbs it.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type GestureResponderHandlers,
  KeyboardAvoidingView,
  type ModalProps,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppSelector } from '#/store/hooks';
import { useAnimationValue } from '../animation/animationValues';
import { groove, white } from '../theme/palette';
import { ModalWindow } from './ModalWindow';

/** What the drag handle takes of a sheet's height. */
export const DRAGGABLE_HEIGHT = 25;

type Props = {
  /** What a screen reader calls the sheet. */
  label?: string;
  /**
   * Height of the content and handle without the safe area below, which is added later.
   */
  height: number;
  animationType?: ModalProps['animationType'];
  /**
   * Where the closing animation stops. Above 0, part of the sheet is still showing when the
   * callback runs.
   */
  minClosingHeight?: number;
  openDuration?: number;
  closeDuration?: number;
  /**
   * Removes the handle as well as the drag, and back no longer falls back to `onSwipeClose`.
   */
  disableCloseSwipe?: boolean;
  /** For content that scrolls: only the handle drags. */
  dragFromTopOnly?: boolean;
  keyboardAvoidingViewEnabled?: boolean;
  customStyles?: Partial<Record<'wrapper' | 'container' | 'draggableIcon', StyleProp<ViewStyle>>>;
  onSwipeClose?: () => void;
  /** Without it, a tap beside the sheet does nothing. */
  onOverlayPress?: () => void;
  children?: ReactNode;
};

/** Opens by itself. Closing only animates and calls back: the caller removes the sheet. */
export function BottomSheet(props: Props) {
  const { minClosingHeight = 0, openDuration = 300, closeDuration = 200, customStyles = {} } = props;
  const { disableCloseSwipe, dragFromTopOnly, onSwipeClose, onOverlayPress } = props;
  const t = useTranslation();
  const insets = useSafeAreaInsets();
  const windowHeight = useAppSelector((state) => getWindowDimensions(state).height);
  // Leaves the top inset free however tall the content is. With a window of 800 and insets of 47
  // and 34, a height of 400 gives 434, while 900 is cut to 753.
  const sheetHeight = Math.min(props.height + insets.bottom, windowHeight - insets.top);

  // `height` is a layout property, which the native driver can't animate. `drag` sits on the same
  // view, so its animations stay in JavaScript too.
  const height = useAnimationValue(0);
  const drag = useAnimationValue(0);
  const isClosing = useRef(false);

  // Runs at mount to open the sheet, and again when rotation, insets or new content change its
  // height. During a close it must not run, or the sheet would grow back.
  useEffect(() => {
    if (isClosing.current) return;
    Animated.timing(height, { toValue: sheetHeight, duration: openDuration, useNativeDriver: false }).start();
  }, [height, sheetHeight, openDuration]);

  // Calls that come during a closing are dropped together with their callback, so a double tap
  // reports once. `then` runs whether the animation finished or was stopped. The flag falls first,
  // so a sheet the caller keeps can be closed again.
  const close = (then?: () => void) => {
    if (isClosing.current) return;
    isClosing.current = true;
    Animated.timing(height, { toValue: minClosingHeight, duration: closeDuration, useNativeDriver: false }).start(
      () => {
        isClosing.current = false;
        then?.();
      },
    );
  };

  const dragHandlers = useDragDown(drag, (distance) => {
    // A third of the height decides: at 434, a drag of 150 closes and one of 140 springs back. On
    // closing, `drag` stays where it is and the sheet shrinks from there.
    if (distance > sheetHeight / 3) close(onSwipeClose);
    else Animated.spring(drag, { toValue: 0, overshootClamping: true, useNativeDriver: false }).start();
  });
  const isKeyboardShown = useKeyboardShown();
  // Back acts like a tap beside the sheet where that is handled, else like a swipe if swiping is
  // allowed. With neither, back does nothing.
  const onBack = onOverlayPress ?? (disableCloseSwipe ? undefined : onSwipeClose);

  return (
    <ModalWindow label={props.label} animationType={props.animationType} onBack={() => onBack && close(onBack)}>
      <KeyboardAvoidingView
        // Android reports a hidden keyboard as one that lies above the window's foot.
        enabled={Boolean(props.keyboardAvoidingViewEnabled) && (isKeyboardShown || Platform.OS !== 'android')}
        behavior="padding"
        style={[styles.wrapper, customStyles.wrapper]}
      >
        <Pressable
          role="button"
          aria-label={t('global-user:accessibilityLabel.dismiss')}
          tabIndex={-1}
          disabled={!onOverlayPress}
          onPress={() => close(onOverlayPress)}
          style={styles.mask}
        />
        <Animated.View
          {...(disableCloseSwipe || dragFromTopOnly ? {} : dragHandlers)}
          style={[
            styles.sheet,
            { paddingLeft: insets.left, paddingRight: insets.right, paddingBottom: insets.bottom },
            { height, transform: [{ translateY: drag }] },
            customStyles.container,
          ]}
        >
          {!disableCloseSwipe && (
            <View {...(dragFromTopOnly ? dragHandlers : {})} style={styles.handle}>
              <View style={[styles.bar, customStyles.draggableIcon]} />
            </View>
          )}
          {props.children}
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

/** Makes `offset` follow a finger or the mouse downwards. A drag that the system takes away ends at 0. */
function useDragDown(offset: Animated.Value, onEnd: (distance: number) => void) {
  const startY = useRef(0);
  // Measured from where the touch began, with upward movement counted as 0, so the sheet can't be
  // pulled above its place.
  const distanceOf = ({ nativeEvent }: GestureResponderEvent) => Math.max(0, nativeEvent.pageY - startY.current);
  return {
    // The capture phase comes before the children are asked, so the start is noted even when a
    // button takes the touch. Returning false leaves the touch to that button.
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      startY.current = nativeEvent.pageY;
      return false;
    },
    onStartShouldSetResponder: () => true,
    // A drag that began on a button in the sheet.
    onMoveShouldSetResponder: (event) => distanceOf(event) > 10,
    onResponderMove: (event) => offset.setValue(distanceOf(event)),
    // Refuses to hand the drag over when another view asks for it, such as a list around it.
    onResponderTerminationRequest: () => false,
    onResponderRelease: (event) => onEnd(distanceOf(event)),
    // A distance of 0 can't pass the closing threshold, so the sheet springs back.
    onResponderTerminate: () => onEnd(0),
  } satisfies GestureResponderHandlers;
}

const styles = StyleSheet.create({
  wrapper: { flex: 1, overflow: 'hidden', backgroundColor: '#00000077' },
  mask: { flex: 1, cursor: 'auto', outlineOffset: -2 },
  sheet: {
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: white,
    userSelect: 'none',
  },
  handle: { width: '100%', height: DRAGGABLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 35, height: 5, borderRadius: 5, backgroundColor: groove },
});
