import type { StyleProp, ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { CachedImage } from '#/views/components/images/CachedImage';

/** The small picture of a lesson, else that of its first chapter. `style` gives it its size. */
export function LessonThumbnail({ lesson, style }: { lesson: Lesson; style: StyleProp<ViewStyle> }) {
  const url = getLessonImage(lesson, 'mobile') || getChapterIcon(lesson, 0, 'mobile');
  return <CachedImage url={url} placeHolderImage={defaultLessonPicture} style={style} />;
}
