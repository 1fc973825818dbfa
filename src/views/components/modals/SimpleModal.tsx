/*
 * Places a card at the top, middle or bottom of a dimmed layer and animates it in and out. The
 * back button, the backdrop, the corner button and the children can all ask for closing, and they
 * share one `closeWithAnimation`. That plays the transition backwards, after which the modal draws
 * nothing and calls `onClose`, where the parent should unmount it.
 */
import type { ComponentType, ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { AccessibleTouchable } from '../buttons/AccessibleTouchable';
import { CloseIcon } from '../icons/CloseIcon';
import { white } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { Backdrop } from './Backdrop';
import { ModalLayer } from './ModalLayer';
import { useModalTransition } from './useModalTransition';

type Props = {
  /** What a screen reader calls the dialog: its title, as a rule. */
  label?: string;
  /**
   * A centred card only fades; the other two also slide in from their edge.
   */
  position?: 'center' | 'top' | 'bottom';
  /** On a small screen, the card reaches the edges. */
  full?: boolean;
  /** Called after the closing animation. The modal does not remove itself. */
  onClose?: () => void;
  showCloseBtn?: boolean;
  /**
   * Replaces the cross, and counts only together with `showCloseBtn`. It gets no props, so it
   * brings its own size and colour.
   */
  CustomCloseIcon?: ComponentType;
  /** A tap beside the card does nothing. */
  disableOverlay?: boolean;
  /** The back button doesn't close it, and goes on to the screen beneath. */
  isPermanent?: boolean;
  /** The card, which is at most 280 high unless this says otherwise. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * For the layer around the card. It comes last there, so it can override the position and the
   * padding.
   */
  containerWrapperStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  children?: ReactNode | ((frame: { closeWithAnimation: () => void }) => ReactNode);
};

/** A white card over a dimmed screen. */
export function SimpleModal(props: Props) {
  const { position = 'center', children } = props;
  const isLarge = useAppSelector(isLargeScreen);
  // A card at the bottom starts 280 below its place, one at the top 280 above. The centred one
  // gets -280 too, but its transform is left out below. Closing lasts as long as the slower part,
  // the fade of 290 ms.
  const motion = { fadeDuration: 290, slideDuration: 250, offset: position === 'bottom' ? 280 : -280 };
  const { opacity, translateY, close, isClosed } = useModalTransition(motion);
  // Must stay below the hooks, as React needs the same ones in each render.
  if (isClosed) return null;

  // Further calls during the animation are ignored, so `onClose` runs once at most.
  const closeWithAnimation = () => close(props.onClose);
  const isFull = props.full && !isLarge;

  // `isPermanent` and `disableOverlay` are independent: a permanent modal still closes by a tap
  // beside the card unless both are set. In the card's style, `opacity` follows `containerStyle`,
  // so a caller can't override the fade.
  return (
    <ModalLayer
      label={props.label}
      onBack={props.isPermanent ? undefined : closeWithAnimation}
      style={[styles.layer, places[position], isFull && styles.fullLayer, props.containerWrapperStyle]}
    >
      <Backdrop
        opacity={opacity}
        onPress={props.disableOverlay ? undefined : closeWithAnimation}
        style={props.overlayStyle}
      />
      <Animated.View
        style={[
          styles.card,
          isFull && squareCorners[position],
          props.containerStyle,
          { opacity },
          position !== 'center' && { transform: [{ translateY }] },
        ]}
      >
        {typeof children === 'function' ? children({ closeWithAnimation }) : children}
        {props.showCloseBtn && <CornerCloseButton Icon={props.CustomCloseIcon} onPress={closeWithAnimation} />}
      </Animated.View>
    </ModalLayer>
  );
}

/**
 * Drawn after the children, and so above them. The label is the button's only name, since it shows
 * nothing but an icon.
 */
function CornerCloseButton({ Icon, onPress }: { Icon?: ComponentType; onPress: () => void }) {
  const label = useTranslation()('global-user:close');
  const { mainColor } = useDesign();
  return (
    <AccessibleTouchable
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={onPress}
      customWrapperStyle={styles.close}
    >
      {Icon ? <Icon /> : <CloseIcon fill={mainColor} style={styles.cross} />}
    </AccessibleTouchable>
  );
}

/**
 * The card's default `maxHeight` equals the slide's offset, so by default a card starts at least
 * its own height away from its place.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', padding: 16 },
  fullLayer: { padding: 0 },
  card: {
    width: '100%',
    maxWidth: 520,
    maxHeight: 280,
    flexShrink: 1,
    justifyContent: 'center',
    padding: 24,
    borderRadius: 8,
    backgroundColor: white,
  },
  close: { position: 'absolute', top: 10, right: 10, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 16, height: 16 },
});

const places = StyleSheet.create({
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});

/**
 * Only the corners at the screen's edge lose their rounding: a full card at the top keeps 8 at its
 * lower ones. `center` is empty so that any position can be looked up.
 */
const squareCorners = StyleSheet.create({
  top: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  center: {},
  bottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
