import { allowRotation } from '#/models/app-context/screenClasses';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { getChapterNotions } from '#/models/chapters/chapterPages';
import { leaveContent } from '#/navigation/actions/chapterSteps';
import { goToContentPageSimple, goToLessonFinishFromPackage } from '#/navigation/actions/lesson';
import { moveAfterFarewells } from '#/navigation/farewells';
import { screen } from '#/platform/system/screen';
import { getCurrentLessonActive, markContentAsRead } from '#/services/active-lessons/progressActions';
import { disableFullScreen } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import type { OpenChapter } from '../useOpenChapter';
import { useWayOn } from '../useWayOn';
import { ChapterContentCarousel } from './ChapterContentCarousel';

type Props = OpenChapter & { contentPageIndex: number; isFocused: boolean };

/** Turns the chapter's pages through the route, and records that they have been read. */
export function ChapterContent({ contentPageIndex, isFocused, ...flow }: Props) {
  const { chapter } = flow;
  const dispatch = useAppDispatch();
  const goOn = useWayOn(leaveContent, flow);
  const design = useDesign();
  const fullScreenOpen = useAppSelector(getFullScreenOpen);
  const isEditionPreview = useAppSelector((state) => state.appContext.isEditionPreview);
  const notions = getChapterNotions(chapter);
  // A link may name a page that the chapter does not have.
  const pageIndex = notions[contentPageIndex] ? contentPageIndex : 0;

  const leaveFullScreen = () => {
    if (!fullScreenOpen) return;
    dispatch(disableFullScreen());
    if (!allowRotation()) screen.lockToPortrait();
  };

  const changePage = (index: number) => {
    if (index === pageIndex || !notions[index]) return;
    leaveFullScreen();
    dispatch(goToContentPageSimple({ contentPageIndex: index }));
  };

  const markAsRead = () => {
    const record = dispatch(getCurrentLessonActive(flow.lessonActive));
    if (record && record.achieved !== 100 && chapter._id) dispatch(markContentAsRead(record, chapter._id));
  };

  const finishLesson = () => {
    leaveFullScreen();
    markAsRead();
    dispatch(goToLessonFinishFromPackage(flow.lessonActive));
  };

  const end = () => {
    leaveFullScreen();
    markAsRead();
    goOn();
  };

  return (
    <ChapterContentCarousel
      design={design}
      lesson={flow.lesson}
      lessonActive={flow.lessonActive}
      chapterIdx={flow.chapterIndex}
      notions={notions}
      contentPageIndex={pageIndex}
      fullScreenOpen={fullScreenOpen}
      disableNavigation={isEditionPreview}
      isFocused={isFocused}
      onIndexChange={changePage}
      // A package may tell only now that it has been passed.
      onEnd={() => moveAfterFarewells(end)}
      triggerLessonFinish={finishLesson}
    />
  );
}
