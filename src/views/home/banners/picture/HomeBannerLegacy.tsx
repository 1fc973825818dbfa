import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { useAppSelector } from '#/store/hooks';
import { CachedImage } from '#/views/components/images/CachedImage';
import { pictureBackground } from '#/views/components/theme/palette';

/** The older background picture, in the lower arc of a disc that is wider than the screen. */
export function HomeBannerLegacy({ design, isTablette }: { design: Design; isTablette: boolean }) {
  const { width } = useAppSelector(getWindowDimensions);
  const [ratio, setRatio] = useState<number>();
  const depth = isTablette ? 190 : 130;
  return (
    <View style={[styles.window, { height: depth }]}>
      <View style={[styles.disc, { top: depth - 1.4 * width, width, height: width, borderRadius: width / 2 }]}>
        <CachedImage
          url={design.backgroundImageUrl}
          resizeMode="contain"
          onLoad={(size) => setRatio(size.height / size.width)}
          // It is measured as it loads, for which it must have some size.
          style={{ width, height: width * (ratio || 1), opacity: ratio ? 1 : 0 }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: pictureBackground,
    transform: [{ scale: 1.8 }],
  },
});
