import ArrowRight from 'lucide-react-native/icons/arrow-right';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import type { Category } from '#/models/categories/category';
import type { Track } from '#/models/tracks/track';
import { getTrackCategories, getTrackImage } from '#/models/tracks/trackFields';
import type { ById } from '#/models/types';
import { useScaleAnimation } from '#/views/components/animation/triggeredAnimations';
import { lineIcon } from '#/views/components/icons/icon';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { darkGrey500, pictureBackground, white } from '#/views/components/theme/palette';
import { CategoryChipList } from '../../lessons/cards/CategoryChipList';

type Props = {
  track: Track;
  categories?: ById<Category>;
  showCategory?: boolean;
  scaleAnimTriggered?: boolean;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
};

const OpenIcon = lineIcon(ArrowRight, { strokeWidth: 3 });

export function TrackImage({ track, categories, showCategory = true, scaleAnimTriggered, style, imageStyle }: Props) {
  const zoom = useScaleAnimation({ trigger: scaleAnimTriggered, from: 1, to: 1.08 });
  return (
    <AspectRatioView ratio={4 / 3} style={[styles.box, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, zoom]}>
        <CachedImage
          url={getTrackImage(track, 'mobile')}
          placeHolderImage={defaultLessonPicture}
          style={[StyleSheet.absoluteFill, imageStyle]}
        />
      </Animated.View>
      {showCategory && <CategoryChipList categories={getTrackCategories(track, categories)} style={styles.chips} />}
      <View style={styles.tab}>
        <OpenIcon fill={darkGrey500} style={styles.arrow} />
      </View>
    </AspectRatioView>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 4, borderBottomRightRadius: 0, backgroundColor: pictureBackground },
  chips: { position: 'absolute', top: 6, left: 6, right: 6 },
  tab: {
    position: 'absolute',
    right: -1,
    bottom: -1,
    width: 31,
    height: 31,
    paddingTop: 10,
    paddingLeft: 11,
    borderTopLeftRadius: 22,
    backgroundColor: white,
  },
  arrow: { width: 13, height: 13 },
});
