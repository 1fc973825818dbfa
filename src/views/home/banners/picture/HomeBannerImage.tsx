/*
 * Shows the design's banner picture in a view of fixed proportions, with a default picture as its
 * placeholder and the main colour behind it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getHomeBannerUrl } from '#/models/app-context/homeWidgets';
import type { Design } from '#/models/design/design';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';

/**
 * About 3.17. The image fills the view absolutely and gives it no height, so the shape has to come
 * from here.
 */
export const HOME_BANNER_RATIO = 200 / 63;

type Props = { design: Design; style?: StyleProp<ViewStyle>; imageStyle?: StyleProp<ViewStyle> };

export function HomeBannerImage({ design, style, imageStyle }: Props) {
  return (
    <AspectRatioView ratio={HOME_BANNER_RATIO} style={[{ backgroundColor: design.mainColor }, style]}>
      <CachedImage
        url={getHomeBannerUrl(design, 'original')}
        placeHolderImage={defaultLessonPicture}
        style={[StyleSheet.absoluteFill, imageStyle]}
      />
    </AspectRatioView>
  );
}
