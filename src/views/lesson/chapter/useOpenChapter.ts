import { useIsFocused } from '@react-navigation/native';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapter } from '#/models/lessons/lessonChapters';
import type { LessonActive } from '#/models/progress/lessonActive';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { useLessonChapterScreenProps } from './LessonChapterRoutesContext';

export type OpenChapter = {
  readonly lesson: Lesson;
  readonly lessonActive: LessonActive | undefined;
  readonly challenge?: IChallenge;
  readonly chapter: Chapter;
  readonly chapterIndex: number;
};

/** What a screen of the chapter stack plays. Nothing while it is covered, so that its timers and sounds end. */
export function useOpenChapter(): OpenChapter | undefined {
  const { lesson, lessonActive, challenge } = useLessonScreenProps();
  const { chapterIndex = 0 } = useLessonChapterScreenProps();
  const isFocused = useIsFocused();
  const chapter = getChapter(lesson, chapterIndex);
  return isFocused && lesson && chapter ? { lesson, lessonActive, challenge, chapter, chapterIndex } : undefined;
}
