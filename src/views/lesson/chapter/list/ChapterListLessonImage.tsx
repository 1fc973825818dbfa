import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapter } from '#/models/lessons/lessonChapters';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { CachedImage } from '#/views/components/images/CachedImage';
import { pictureBackground } from '#/views/components/theme/palette';
import { ChapterImage } from '../../summary/card/ChapterImage';

type Props = Omit<ComponentProps<typeof ChapterImage>, 'chapter'> & { lesson: Lesson };

/** The lesson's picture, else that of its first chapter. */
export function ChapterListLessonImage({ lesson, design, resizeMode, style }: Props) {
  const site = getLessonImage(lesson, 'site');
  const mobile = getLessonImage(lesson, 'mobile');
  const chapter = getChapter(lesson, 0);
  if (!site && !mobile && chapter)
    return <ChapterImage chapter={chapter} design={design} resizeMode={resizeMode} style={style} />;
  return (
    <CachedImage
      url={site}
      thumbnailUrl={mobile}
      placeHolderImage={defaultLessonPicture}
      resizeMode={resizeMode}
      style={[styles.image, style]}
    />
  );
}

const styles = StyleSheet.create({ image: { flex: 1, borderRadius: 10, backgroundColor: pictureBackground } });
