import type { Chapter, Notion } from '#/models/chapters/chapter';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';

/** Every page is given its record and the design. It names what else it takes. */
export type PageProps<Extra extends keyof PageInputs = never> = Pick<PageInputs, 'notion' | 'design' | Extra>;

type PageInputs = {
  notion: Notion;
  design: Design;
  /** The chapter, which is also the first of its pages. */
  rootNotion?: Chapter;
  /** The page is the one on display. */
  isActive?: boolean;
  lesson?: Lesson;
  lessonActive?: LessonActive;
  chapterIdx?: number;
  /** The place of the page on display in its chapter, which is page 0 itself. */
  notionIdx?: number;
  contentPageIndex?: number;
  onNext?: () => void;
  /** The page's video, sound, cards or slides have come to their end. */
  onEnd?: () => void;
  /** The page's video or sound has failed again after a retry, or its host doesn't have it. */
  onUnplayable?: () => void;
  triggerLessonFinish?: () => void;
};
