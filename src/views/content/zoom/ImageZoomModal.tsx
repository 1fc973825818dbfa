/*
 * Draws a picture above the app and connects three things: a PanResponder that catches touches, a
 * ZoomGestures that turns them into numbers, and animated styles that follow those numbers. React
 * renders little here, since a moving finger changes animated values and no state. Mounting starts
 * the fade-in. Closing fades out first and then calls onClose, at which the owner has to unmount
 * the view.
 */
import { useEffect, useState } from 'react';
import { Animated, PanResponder, StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { screen } from '#/platform/system/screen';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { CircleFadeSpinner } from '#/views/components/loaders/spinners';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { useWindowEdges } from '#/views/components/page/windowEdges';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { white } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '../media/AnimatedIconButton';
import { restoreOrientation } from '../media/orientation';
import { OWN_GESTURES } from '../media/ownGestures';
import { ZoomGestures, type ZoomListeners } from './zoomGestures';

type Props = Omit<ZoomListeners, 'onClosing'> & {
  url?: string | null;
  accessibilityLabel?: string;
  swipeToDismiss?: boolean;
};

/** A picture above every screen: to pinch, double-tap, pan, and swipe away. Its owner removes it at `onClose`. */
export function ImageZoomModal(props: Props) {
  // If the portal fails, no fade-out will report the end, so the failure itself is passed on as a
  // close and the owner can reset its state.
  return (
    <LoggedPortal name={props.url ?? undefined} onFailure={() => props.onClose?.()}>
      <ZoomView {...props} />
    </LoggedPortal>
  );
}

function ZoomView({ url, accessibilityLabel, swipeToDismiss = false, ...listeners }: Props) {
  const t = useTranslation();
  const [isLoaded, setIsLoaded] = useState(false);
  // The initialiser makes one instance for the whole life of the view. A later change of
  // swipeToDismiss therefore has no effect.
  const [zoom] = useState(() => new ZoomGestures(swipeToDismiss));
  const [responder] = useState(() => createResponder(zoom));

  // Has no dependency list, so each render hands over the newest callbacks. It must stand before
  // the next effect: effects run in order, and open() should find its listeners in place.
  useEffect(() => zoom.listen({ ...listeners, onClosing: restoreOrientation }));
  // The cleanup also covers an unmount without close(), where onClosing has not yet restored the
  // orientation.
  useEffect(() => {
    screen.unlockOrientation();
    zoom.open();
    return () => {
      zoom.stop();
      restoreOrientation();
    };
  }, [zoom]);

  const { opacity, scale, translateX, translateY } = zoom.animated;
  useWindowEdges(BACKDROP, opacity);
  // The scale stands first in the transform, so the offsets are multiplied by it: at scale 2, a
  // translateX of 10 moves the picture by 20 points. The close button lies outside the view with
  // the pan handlers, so pressing it starts no gesture.
  return (
    <ModalLayer label={accessibilityLabel || t('global-user:accessibilityLabel.media.picture')} onBack={zoom.close}>
      <StatusBar barStyle="light-content" />
      <View {...responder.panHandlers} style={[StyleSheet.absoluteFill, OWN_GESTURES]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]} />
        <Animated.View
          testID="zoomed-picture"
          style={[
            StyleSheet.absoluteFill,
            styles.picture,
            { opacity, transform: [{ scale }, { translateX }, { translateY }] },
          ]}
        >
          {!isLoaded && <CircleFadeSpinner size={35} color={white} />}
          <CachedImage
            url={url}
            resizeMode="contain"
            accessibilityLabel={accessibilityLabel}
            onAnyImageLoad={() => setIsLoaded(true)}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
      <View style={styles.corner}>
        <AnimatedIconButton
          accessibilityLabel={t('global-user:close')}
          Icon={CloseIcon}
          iconColor={white}
          iconStyle={styles.cross}
          bgColor="transparent"
          btnStyle={styles.close}
          onPress={zoom.close}
        />
      </View>
    </ModalLayer>
  );
}

/**
 * Claims each touch from its start, as taps and long presses need it too, and refuses to yield it
 * to another view. The release passes on how many fingers were lifted in the last event, which is
 * 1 for a tap.
 */
function createResponder(zoom: ZoomGestures) {
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: ({ nativeEvent }) => zoom.start(nativeEvent.touches),
    onPanResponderMove: ({ nativeEvent }, drag) => zoom.move(nativeEvent.touches, drag),
    onPanResponderRelease: ({ nativeEvent }, drag) =>
      zoom.release(nativeEvent, nativeEvent.changedTouches.length, drag),
    onPanResponderTerminate: () => zoom.cancel(),
  });
}

const BACKDROP = 'rgba(0, 0, 0, 0.9)';

/**
 * The picture takes no pointer events, so touches land on the view that holds the pan handlers.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: BACKDROP },
  picture: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  corner: { position: 'absolute', top: 0, right: 0 },
  // The disc keeps the cross visible over a white picture.
  close: { margin: 4, padding: 16, borderRadius: 24, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  cross: { width: 15, height: 15 },
});
