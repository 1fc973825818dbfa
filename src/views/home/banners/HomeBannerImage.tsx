/*
 * Shows the organisation's banner picture at a fixed ratio, over a ground of the main colour that
 * fills the space while no picture covers it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getHomeBannerUrl } from '#/models/app-context/homeWidgets';
import type { Design } from '#/models/design/design';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';

/**
 * Width over height, about 3.17: a banner 400 wide is 126 high. HomeBannerMobile works out its
 * padding from it too.
 */
export const HOME_BANNER_RATIO = 200 / 63;

export function HomeBannerImage({ design, style }: { design: Design; style?: StyleProp<ViewStyle> }) {
  return (
    <AspectRatioView ratio={HOME_BANNER_RATIO} style={[{ backgroundColor: design.mainColor }, style]}>
      <CachedImage url={getHomeBannerUrl(design, 'original')} style={StyleSheet.absoluteFill} />
    </AspectRatioView>
  );
}
