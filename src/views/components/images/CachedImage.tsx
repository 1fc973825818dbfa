import { Image, type ImageContentFit, type ImageLoadEventData } from 'expo-image';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { useRef, useState } from 'react';
import { Animated, type ImageStyle, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { eraseOfflineFile } from '#/services/offline/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { lineIcon } from '../icons/icon';
import { darkGrey200 } from '../theme/palette';

type Props = {
  url?: string | null;
  /** A smaller version, shown blurred until the picture has come. */
  thumbnailUrl?: string | null;
  /** One of the app's own pictures, for when there is no address at all. */
  placeHolderImage?: number;
  style?: StyleProp<ViewStyle | ImageStyle>;
  resizeMode?: keyof typeof FITS;
  /** For a picture that is zoomed into: a device keeps all its pixels, not only as many as its box has. */
  isFullSize?: boolean;
  /** Without it the picture counts as decoration. */
  accessibilityLabel?: string;
  onLoad?: (size: { width: number; height: number }) => void;
  /** Once for each address, as soon as there is something to see. */
  onAnyImageLoad?: () => void;
  /** Neither the device nor the network has the picture. */
  onError?: () => void;
};

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } satisfies Record<
  string,
  ImageContentFit
>;

const NoNetworkIcon = lineIcon(WifiOff);

/** Addresses that have been seen in this run: they come from the cache, too fast for a thumbnail. */
const loadedUrls = new Set<string>();

/** A picture from its offline copy if the device has one, else from the network. */
export function CachedImage(props: Props) {
  // A recycled row must not inherit what happened to its previous picture.
  return <Picture key={props.url} {...props} />;
}

function Picture(props: Props) {
  const { url, thumbnailUrl, placeHolderImage, style, accessibilityLabel } = props;
  const dispatch = useAppDispatch();
  const localCopy = useAppSelector((state) => getLocalPathFromState(state, url));
  const fade = useAnimationValue(0);
  const hasReported = useRef(false);
  const [isSharp, setIsSharp] = useState(() => Boolean(url && loadedUrls.has(url)));
  const [network, setNetwork] = useState<'untried' | 'loaded' | 'failed'>('untried');

  // A copy that arrives while the picture shows does not replace it.
  const source = network === 'loaded' ? url : localCopy || url;
  const isProgressive =
    Boolean(thumbnailUrl) && thumbnailUrl !== url && !isSharp && (Platform.OS === 'web' || !localCopy);

  const reportLoad = () => {
    if (hasReported.current) return;
    hasReported.current = true;
    props.onAnyImageLoad?.();
  };

  const onLoad = (event: ImageLoadEventData) => {
    if (url) loadedUrls.add(url);
    if (source === url) setNetwork('loaded');
    if (!isProgressive) setIsSharp(true);
    else
      Animated.timing(fade, { toValue: 1, duration: 325, useNativeDriver: NATIVE_DRIVER }).start(() =>
        setIsSharp(true),
      );
    reportLoad();
    props.onLoad?.(event.source);
  };

  const onError = () => {
    if (!url) return;
    if (source !== url) return fireAndForget(dispatch(eraseOfflineFile(url)));
    loadedUrls.delete(url);
    hasReported.current = false;
    setNetwork('failed');
    props.onError?.();
  };

  const description = accessibilityLabel
    ? ({ accessible: true, role: 'img', accessibilityLabel } as const)
    : { 'aria-hidden': true };

  if (network === 'failed' && !localCopy) {
    return (
      <View {...description} testID="no-network" style={[style, styles.centred]}>
        <NoNetworkIcon fill={darkGrey200} style={styles.noNetwork} />
      </View>
    );
  }

  const layer = { contentFit: FITS[props.resizeMode ?? 'cover'], style: StyleSheet.absoluteFill } as const;
  return (
    <View {...description} style={style}>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.pictures, cornersOf(style)]}>
        {placeHolderImage !== undefined && !url && !thumbnailUrl && (
          <Image {...layer} source={placeHolderImage} onLoad={reportLoad} />
        )}
        {isProgressive && <Image {...layer} source={thumbnailUrl} blurRadius={5} onLoad={reportLoad} />}
        {source ? (
          <Animated.View style={[StyleSheet.absoluteFill, { opacity: isProgressive ? fade : 1 }]}>
            <Image {...layer} source={source} allowDownscaling={!props.isFullSize} onLoad={onLoad} onError={onError} />
          </Animated.View>
        ) : null}
      </View>
    </View>
  );
}

/** The pictures are clipped, not their box, which may cast a shadow. */
function cornersOf(style: Props['style']): ViewStyle {
  return Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => /^border.*Radius$/.test(name)),
  );
}

const styles = StyleSheet.create({
  pictures: { overflow: 'hidden', pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  noNetwork: { width: '50%', height: '50%', maxWidth: 40, maxHeight: 40 },
});
