import { Image, type ImageProps } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, FeGaussianBlur, Filter, Image as SvgImage } from 'react-native-svg';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { isIE } from '#/platform/browser/isIE';
import { useAppSelector } from '#/store/hooks';

type Props = Omit<ImageProps, 'source' | 'style'> & {
  imageUrl: string | undefined;
  blurRadius: number;
  style?: StyleProp<ViewStyle>;
};

export function BlurredBackgroundImage({ imageUrl, blurRadius, style, ...image }: Props) {
  const uri = useAppSelector((state) => getLocalPathFromState(state, imageUrl)) || imageUrl;
  if (!uri) return null;
  return (
    <View aria-hidden style={[styles.frame, style]}>
      {isIE() ? (
        <SvgBlur uri={uri} blurRadius={blurRadius} />
      ) : (
        <Image contentFit="cover" {...image} source={uri} blurRadius={blurRadius} style={styles.picture} />
      )}
    </View>
  );
}

/** For a browser without CSS filters. */
function SvgBlur({ uri, blurRadius }: { uri: string; blurRadius: number }) {
  return (
    <Svg width="100%" height="100%" preserveAspectRatio="none">
      <Defs>
        <Filter id="svgBlurFilter">
          <FeGaussianBlur stdDeviation={blurRadius} />
        </Filter>
      </Defs>
      <SvgImage
        href={uri}
        width="100%"
        height="100%"
        preserveAspectRatio="xMidYMid slice"
        filter="url(#svgBlurFilter)"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  // A blur fades out at its edges: those lie outside the frame.
  picture: { flex: 1, transform: [{ scale: 1.2 }] },
});
