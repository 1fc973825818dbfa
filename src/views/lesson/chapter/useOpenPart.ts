import { useEffect } from 'react';
import type { Chapter } from '#/models/chapters/chapter';
import { chapterHasAnyContent, chapterHasContent } from '#/models/chapters/chapterContent';
import { getChapterNotions } from '#/models/chapters/chapterPages';
import { chapterHasEndQuizz, chapterHasEntryQuizz } from '#/models/chapters/chapterQuizzes';
import { replace } from '#/navigation/navigationService';
import type { ChapterStackParams } from '#/navigation/routes/routeParams';
import { type OpenChapter, useOpenChapter } from './useOpenChapter';

type Part = keyof ChapterStackParams;

const HAS_PART: Record<Part, (chapter: Chapter) => boolean> = {
  LessonEntryQuizz: chapterHasEntryQuizz,
  // The way through a lesson passes over a text without a title, but who asks for it, as its author may, can read it.
  LessonContent: (chapter) => chapterHasAnyContent(chapter) || getChapterNotions(chapter).some(chapterHasContent),
  LessonEndQuizz: chapterHasEndQuizz,
};

/**
 * `useOpenChapter` for the screen of one of its parts. A link may name a part that the chapter lacks; and as all
 * chapters share one stack, the way back may lead through one that only an earlier chapter had. A part that the chapter
 * does have takes its place.
 */
export function useOpenPart(part: Part): OpenChapter | undefined {
  const open = useOpenChapter();
  const firstPart = open && !HAS_PART[part](open.chapter) ? firstPartOf(open.chapter) : part;
  const substitute = firstPart === part ? undefined : firstPart;
  useEffect(() => {
    if (!substitute) return;
    const frame = requestAnimationFrame(() =>
      substitute === 'LessonContent'
        ? replace(substitute, { contentPageIndex: 0 })
        : replace(substitute, { questionIndex: 0 }),
    );
    return () => cancelAnimationFrame(frame);
  }, [substitute]);
  return substitute ? undefined : open;
}

function firstPartOf(chapter: Chapter): Part {
  if (chapterHasEntryQuizz(chapter)) return 'LessonEntryQuizz';
  return chapterHasEndQuizz(chapter) && !chapterHasAnyContent(chapter) ? 'LessonEndQuizz' : 'LessonContent';
}
