/*
 * Shows a lesson's preview through `CachedImage`, which gets a "site" address, a "mobile" one as
 * thumbnail and a bundled default as placeholder.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage } from '#/models/lessons/lessonFields';
import { white } from '../theme/palette';
import { CachedImage } from './CachedImage';

/** A lesson's own picture, else that of its first chapter. It grows to fill its parent. */
export function LessonPreviewImage({ lesson, style }: { lesson: Lesson | undefined; style?: StyleProp<ViewStyle> }) {
  // Each size falls back by itself, so the thumbnail may be the chapter's while the large picture
  // is the lesson's own. `||` makes an empty address count as missing too.
  const pictureOf = (type: 'mobile' | 'site') => getLessonImage(lesson, type) || getChapterIcon(lesson, 0, type);
  return (
    <CachedImage
      url={pictureOf('site')}
      thumbnailUrl={pictureOf('mobile')}
      placeHolderImage={defaultLessonPicture}
      style={[styles.picture, style]}
    />
  );
}

const styles = StyleSheet.create({ picture: { flexGrow: 1, borderRadius: 10, backgroundColor: white } });
