/*
 * Shows a picture that a press, on itself or on the magnifier in its corner, opens in
 * ImageZoomModal. The open state lives here: open mounts the modal, and the modal's onClose comes
 * back through onClosed to unmount it. The gesture listeners are passed on untouched, so they
 * report what happens in the full-screen view and not on the small picture.
 */
import Search from 'lucide-react-native/icons/search';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { isMobile } from '#/views/components/theme/browserFlags';
import { veil85 } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '../media/AnimatedIconButton';
import { ImageZoomModal } from './ImageZoomModal';
import type { ZoomListeners } from './zoomGestures';

type ImageProps = ComponentProps<typeof CachedImage>;

type Props = Pick<ImageProps, 'url' | 'resizeMode' | 'thumbnailUrl' | 'placeHolderImage' | 'accessibilityLabel'> &
  Pick<ZoomListeners, 'onTap' | 'onDoubleTap' | 'onLongPress' | 'onMove'> & {
    /**
     * Stands in for CachedImage in the small picture. The full-screen view does not use it.
     */
    ImageComponent?: ComponentType<ImageProps>;
    imageStyle?: ImageProps['style'];
    containerStyle?: StyleProp<ViewStyle>;
    /** A larger rendition, for the full screen. */
    modalImageUrl?: string | null;
    useZoom?: boolean;
    swipeToDismiss?: boolean;
    /**
     * Called at the press, before the full-screen view has mounted.
     */
    onOpen?: () => void;
    /** The full-screen view has faded in. */
    onModalOpen?: () => void;
    /**
     * Called after the full-screen view has faded out, or when its portal reports a failure.
     */
    onClose?: () => void;
  };

const MagnifierIcon = lineIcon(Search, { strokeWidth: 2.75 });

/** A picture that opens full screen. */
export function ImageWithZoom(props: Props) {
  const { url, accessibilityLabel, useZoom: allowsZoom = true, swipeToDismiss = true } = props;
  const ImageComponent = props.ImageComponent ?? CachedImage;
  const t = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Without a url there is nothing to enlarge, so a picture that is still waiting for its address
  // stays a plain one.
  const canZoom = allowsZoom && Boolean(url) && isMobile;

  const open = () => {
    setIsOpen(true);
    props.onOpen?.();
  };
  // Removing the modal is this component's task: the modal only fades out and reports, and would
  // otherwise stay mounted and transparent.
  const onClosed = () => {
    setIsOpen(false);
    props.onClose?.();
  };

  const image = (
    <ImageComponent
      url={url}
      style={props.imageStyle}
      resizeMode={props.resizeMode}
      thumbnailUrl={props.thumbnailUrl}
      placeHolderImage={props.placeHolderImage}
      accessibilityLabel={accessibilityLabel}
    />
  );
  // Without zoom the same image stands in the same container, with neither a press area nor a
  // magnifier.
  if (!canZoom) return <View style={props.containerStyle}>{image}</View>;

  return (
    <View style={props.containerStyle}>
      {/* Keyboards and screen readers have the magnifier. */}
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={styles.area}>
        {image}
      </Pressable>
      <AnimatedIconButton
        accessibilityLabel={t('global-user:accessibilityLabel.media.zoom')}
        Icon={MagnifierIcon}
        iconStyle={styles.magnifier}
        iconColor={veil85}
        bgColor="rgba(255,255,255,0.35)"
        btnStyle={styles.button}
        onPress={open}
      />
      {isOpen && (
        <ImageZoomModal
          url={props.modalImageUrl || url}
          accessibilityLabel={accessibilityLabel}
          swipeToDismiss={swipeToDismiss}
          onOpen={props.onModalOpen}
          onClose={onClosed}
          onTap={props.onTap}
          onDoubleTap={props.onDoubleTap}
          onLongPress={props.onLongPress}
          onMove={props.onMove}
        />
      )}
    </View>
  );
}

/**
 * The press area grows with the container, while the magnifier floats over its bottom right corner
 * and takes no room. A radius of half its 32 points makes the button round.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, width: '100%', outlineStyle: 'solid', outlineWidth: 0 },
  button: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.16)',
  },
  magnifier: { width: 15, height: 15 },
});
