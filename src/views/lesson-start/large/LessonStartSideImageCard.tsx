import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { CachedImage } from '#/views/components/images/CachedImage';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { LARGE_SIDE_BAR_WIDTH } from '../layoutConstants';

type Props = {
  lesson: Lesson;
  width?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const PADDING = 20;

export function LessonStartSideImageCard({ lesson, width = LARGE_SIDE_BAR_WIDTH, style, imageStyle, children }: Props) {
  const side = width - 2 * PADDING;
  return (
    <View style={[styles.card, { width }, style]}>
      <CachedImage
        url={getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile')}
        placeHolderImage={defaultLessonPicture}
        style={[styles.picture, { width: side, height: side }, imageStyle]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 15,
    padding: PADDING,
    borderRadius: 20,
    backgroundColor: white,
    ...elevationStyles.lvl6,
  },
  picture: { borderRadius: 12 },
});
