/*
 * Chooses the component for one page from `notion.type` and passes on the props that this
 * component takes. Some types are mounted only while `isActive` is true; others stay mounted, and
 * a few of these are told about the display through `isActive`. The end of flash cards or a
 * slideshow goes to `onNext`, whereas a video or a podcast reports to `onMediaEnd`, so the caller
 * decides what follows. A type without a case of its own ends as a text page.
 */
import { CONTENT_PAGE_TYPES, type Notion } from '#/models/chapters/chapter';
import { isExternalTrackingWebContent } from '#/models/lessons/lessonChapters';
import type { PageProps } from './pageProps';
import { DocumentContentPage } from './pages/document/DocumentContentPage';
import { ExternalTrackingWebContentPage } from './pages/external-tracking/ExternalTrackingWebContentPage';
import { FlashCardsPage } from './pages/flashcards/FlashCardsPage';
import { H5PContentPage } from './pages/h5p/H5PContentPage';
import { InfographicPage } from './pages/infographic/InfographicPage';
import { Model3dPage } from './pages/model3d/Model3dPage';
import { PodcastPage } from './pages/podcast/PodcastPage';
import { ScormContentPage } from './pages/scorm/ScormContentPage';
import { ScratchCardPage } from './pages/scratch-card/ScratchCardPage';
import { SlideshowPage } from './pages/slideshow/SlideshowPage';
import { TextContentPage } from './pages/text/TextContentPage';
import { ChapterTodoListContent } from './pages/todo-list/ChapterTodoListContent';
import { VideoContentPage } from './pages/video/VideoContentPage';
import { WebContentPage } from './pages/web/WebContentPage';

/**
 * `notion` is taken out of the page props and put back as optional, so a caller may render before
 * it has a page; the result is then empty.
 */
type Props = Omit<
  PageProps<
    | 'rootNotion'
    | 'isActive'
    | 'lesson'
    | 'lessonActive'
    | 'chapterIdx'
    | 'notionIdx'
    | 'onNext'
    | 'triggerLessonFinish'
  >,
  'notion'
> & {
  notion?: Notion;
  /** A video or a podcast has played to its end. */
  onMediaEnd?: () => void;
  /**
   * Reaches only the video and podcast pages, under the name `onUnplayable`.
   */
  onMediaUnplayable?: () => void;
};

/** One page of a chapter, by its type. Pages that hold something heavy exist only while they are on display. */
export function ContentPageRenderer(props: Props) {
  const { notion, design, isActive = false, lesson, lessonActive, chapterIdx, notionIdx, onNext, onMediaEnd } = props;
  if (!notion) return null;
  const page = { notion, design };
  const place = { lesson, chapterIdx, notionIdx };

  switch (notion.type) {
    case CONTENT_PAGE_TYPES.SCORM_OFFLINE:
      // Being on display is not enough: without `scormContent` there is nothing to run, and the
      // page stays empty.
      if (!isActive || !notion.scormContent) return null;
      return (
        <ScormContentPage
          {...page}
          {...place}
          lessonActive={lessonActive}
          onNext={onNext}
          triggerLessonFinish={props.triggerLessonFinish}
        />
      );
    case CONTENT_PAGE_TYPES.FLASHCARDS:
      return <FlashCardsPage {...page} isActive={isActive} onEnd={onNext} />;
    case CONTENT_PAGE_TYPES.SLIDESHOW:
      // React draws nothing for `false`, so leaving the display unmounts the page and drops its
      // component state. The other cases of this form work alike.
      return isActive && <SlideshowPage {...page} onEnd={onNext} />;
    case CONTENT_PAGE_TYPES.INFOGRAPHIE:
      return isActive && <InfographicPage {...page} />;
    // Stays mounted off display, so the page depends on `isActive` to know when it is shown.
    case CONTENT_PAGE_TYPES.VIDEO:
      return (
        <VideoContentPage
          {...page}
          isActive={isActive}
          rootNotion={props.rootNotion}
          lesson={lesson}
          contentPageIndex={notionIdx}
          onEnd={onMediaEnd}
          onUnplayable={props.onMediaUnplayable}
        />
      );
    case CONTENT_PAGE_TYPES.PODCAST:
      return <PodcastPage {...page} isActive={isActive} onEnd={onMediaEnd} onUnplayable={props.onMediaUnplayable} />;
    case CONTENT_PAGE_TYPES.SCRATCH_CARD:
      return <ScratchCardPage {...page} isActive={isActive} />;
    case CONTENT_PAGE_TYPES.WEB_CONTENT:
      // This check has to come before the one on `isActive`: a page with external tracking stays
      // mounted off display and gets `lessonActive` instead.
      if (isExternalTrackingWebContent({ chapter: notion }))
        return <ExternalTrackingWebContentPage {...page} lesson={lesson} lessonActive={lessonActive} />;
      return isActive && <WebContentPage {...page} lesson={lesson} />;
    case CONTENT_PAGE_TYPES.DOCUMENT:
      // Mounted on and off display alike, without being told which.
      return <DocumentContentPage {...page} lesson={lesson} />;
    case CONTENT_PAGE_TYPES.TODO_LIST:
      return isActive && <ChapterTodoListContent {...page} {...place} lessonActive={lessonActive} />;
    case CONTENT_PAGE_TYPES.MODEL3D:
      return isActive && <Model3dPage {...page} />;
    case CONTENT_PAGE_TYPES.H5P:
      return isActive && <H5PContentPage {...page} />;
    // The `satisfies` line works at compile time: a type added to the union without a case above
    // fails the build. At run time an unknown value such as `hologram` still gets a text page.
    default:
      // Also a type that is newer than this version of the app.
      notion.type satisfies 'standard' | 'external-wbt' | null | undefined;
      return <TextContentPage {...page} isActive={isActive} />;
  }
}
