import MonitorPlay from 'lucide-react-native/icons/monitor-play';
import type { ComponentProps } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getScreenWidth } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import { memoGetChapterPreview } from '#/models/chapters/chapterImages';
import type { Design } from '#/models/design/design';
import { useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { pictureBackground } from '#/views/components/theme/palette';

type Props = Pick<ComponentProps<typeof CachedImage>, 'resizeMode'> & {
  chapter: Chapter;
  design: Design;
  style?: StyleProp<ViewStyle>;
};

export const VideoScreenIcon = lineIcon(MonitorPlay, { strokeWidth: 1.25 });

/** Fills its parent. */
export function ChapterImage({ chapter, design, style, resizeMode }: Props) {
  const isSmallDevice = PixelRatio.get() * useAppSelector(getScreenWidth) < 600;
  const small = memoGetChapterPreview(chapter, 'mobile');
  const preview = isSmallDevice ? small : memoGetChapterPreview(chapter, 'site');

  if (!preview && chapter.video?.length) {
    return (
      <View style={[styles.box, { backgroundColor: design.mainColor }, style]}>
        <VideoScreenIcon fill={design.mainColorText} style={styles.icon} />
      </View>
    );
  }
  return (
    <CachedImage
      url={preview}
      thumbnailUrl={preview && small}
      placeHolderImage={defaultLessonPicture}
      resizeMode={preview ? resizeMode : 'cover'}
      style={[styles.box, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: pictureBackground,
  },
  icon: { width: 90, height: 90 },
});
