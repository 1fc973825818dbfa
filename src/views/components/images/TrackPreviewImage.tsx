/*
 * Shows a track's picture in a raised frame of fixed proportions, with a bundled default as
 * placeholder.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import type { Track } from '#/models/tracks/track';
import { getTrackImage } from '#/models/tracks/trackFields';
import { elevationStyles } from '../theme/elevation';
import { pictureBackground } from '../theme/palette';
import { AspectRatioView } from './AspectRatioView';
import { CachedImage } from './CachedImage';

/**
 * `style` reaches the outer frame, `imageStyle` the picture inside it.
 */
type Props = { track: Track | undefined; style?: StyleProp<ViewStyle>; imageStyle?: StyleProp<ViewStyle> };

export function TrackPreviewImage({ track, style, imageStyle }: Props) {
  // The ratio is width to height: a frame 300 wide becomes about 225 high.
  return (
    <AspectRatioView ratio={1.33333} style={[styles.frame, style]}>
      <CachedImage
        url={getTrackImage(track, 'site')}
        thumbnailUrl={getTrackImage(track, 'mobile')}
        placeHolderImage={defaultLessonPicture}
        style={[styles.picture, imageStyle]}
      />
    </AspectRatioView>
  );
}

/**
 * The frame does not clip what it holds, so the picture repeats its radius of 5 to keep square
 * corners from showing.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 5, backgroundColor: pictureBackground, ...elevationStyles.lvl1 },
  picture: { width: '100%', height: '100%', borderRadius: 5 },
});
