import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import { chapterHasAnyContent, isEmptyNotion } from '#/models/chapters/chapterContent';
import { isChapterEntryQuizzCompleteSuccess, isEndQuizzCompleted } from '#/models/chapters/chapterProgress';
import { chapterHasEndQuizz } from '#/models/chapters/chapterQuizzes';
import { isScorm, isScormCompleted } from '#/models/chapters/scorm';
import { getDesign } from '#/models/design/selectors';
import {
  type IntegrationType,
  type IntegrationTypes,
  PREVIEW_INTEGRATION_TYPE,
} from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapter, getChapters, isExternalTrackingWebContent, isLastChapter } from '#/models/lessons/lessonChapters';
import { allChaptersCompleted, getNextUncompleteChapterIndex } from '#/models/lessons/progression';
import { PORTALS } from '#/models/portals/portals';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { getCurrentLessonActive } from '#/services/active-lessons/progressActions';
import { finishLmsSession } from '#/services/host-bridge/finishLmsSession';
import { showPortal } from '#/services/portals/actions';
import type { RootState, Thunk } from '#/store/types';
import {
  backToLessonSummary,
  type ChapterFlow,
  closeFinishedLesson,
  closeLesson,
  goToChapter,
  goToEndQuizz,
  goToLessonContent,
  goToLessonFinishFromPackage,
  goToLessonFinishSimple,
} from './lesson';

// Where the learner goes when a part of a chapter is over.

type Flow = ChapterFlow & { readonly lesson: Lesson };

const LESSONS_OF_LMS: IntegrationTypes = ['sco-lesson', 'sco-lesson-standalone'];
const REPORTING_TO_LMS: IntegrationTypes = [...LESSONS_OF_LMS, 'sco-track'];
const WITH_NOWHERE_TO_CLOSE_TO: IntegrationTypes = [...PREVIEW_INTEGRATION_TYPE, 'web-capsule-locked'];

export const leaveEntryQuizz = decide((flow, chapter, state) => {
  const { lesson, lessonActive, challenge, chapterIndex } = flow;
  const hasMore = chapterHasAnyContent(chapter) || chapterHasEndQuizz(chapter);
  if (isAchieved(lesson, lessonActive)) return hasMore ? goToLessonContent(flow) : reviewNextChapter(flow, state);
  if (!hasMore && allChaptersCompleted(lesson, lessonActive)) return goToLessonFinishSimple();

  const maySkipContent =
    chapter.entryQuizz?.isPositioningQuiz && isChapterEntryQuizzCompleteSuccess(chapter, lessonActive);
  if (!maySkipContent) return goToLessonContent(flow);

  const props = { lesson, lessonActive, challenge, chapter, chapterIdx: chapterIndex, design: getDesign(state) };
  return (dispatch) => void dispatch(showPortal(PORTALS.LESSON_INTERMEDIARY_MODAL, props));
});

export const leaveContent = decide((flow, chapter, state) => {
  const { lesson, lessonActive } = flow;
  if (isAchieved(lesson, lessonActive)) {
    if (isExternalTrackingWebContent({ chapter })) return goToLessonFinishSimple();
    return chapterHasEndQuizz(chapter) ? goToEndQuizz(flow) : reviewNextChapter(flow, state);
  }
  if (allChaptersCompleted(lesson, lessonActive)) return goToLessonFinishSimple();
  if (!isEndQuizzCompleted(chapter, lessonActive)) return goToEndQuizz(flow);
  const isPackageUnfinished = isScorm(chapter) && !isScormCompleted(chapter, lessonActive);
  const integrationType = getIntegrationType(state);
  if (getChapters(lesson).length > 1) {
    return isPackageUnfinished && isLargeScreen(state)
      ? goToOtherChapter(flow, integrationType)
      : backToLessonSummary(flow);
  }
  if (!isPackageUnfinished) return goToLessonFinishSimple();
  if (WITH_NOWHERE_TO_CLOSE_TO.includes(integrationType)) return goToLessonFinishFromPackage(lessonActive);
  return REPORTING_TO_LMS.includes(integrationType) ? finishLmsSession(lessonActive) : closeLesson();
});

export const leaveEndQuizz = decide((flow, _chapter, state) => {
  if (isAchieved(flow.lesson, flow.lessonActive)) return reviewNextChapter(flow, state);
  return allChaptersCompleted(flow.lesson, flow.lessonActive) ? goToLessonFinishSimple() : backToLessonSummary(flow);
});

/** A large screen has no summary to go back to: its first chapter to do may be the very package that was quit. */
function goToOtherChapter(flow: Flow, integrationType: IntegrationType | undefined) {
  const chapterIndex = getNextUncompleteChapterIndex(flow.lesson, flow.lessonActive, flow.chapterIndex);
  if (chapterIndex !== undefined) return goToChapter({ ...flow, chapterIndex });
  if (LESSONS_OF_LMS.includes(integrationType)) return finishLmsSession(flow.lessonActive);
  // Beside any chapter stands the list of them all, with the package still to do.
  if (WITH_NOWHERE_TO_CLOSE_TO.includes(integrationType)) return goToNextChapter(flow);
  return closeLesson();
}

/** From a battle's last chapter, which only the browser's history leads back to, it is on to the result. */
function reviewNextChapter(flow: Flow, state: RootState) {
  const isBattleOver = flow.lessonActive?.type === 'battle' && isLastChapter(flow.lesson, flow.chapterIndex);
  if (isBattleOver) return goToLessonFinishSimple();
  if (getChapters(flow.lesson).length === 1) return closeFinishedLesson();
  if (!isLargeScreen(state)) return backToLessonSummary(flow);
  return getNextChapterIndex(flow) === flow.chapterIndex ? closeFinishedLesson() : goToNextChapter(flow);
}

const goToNextChapter = (flow: Flow) => goToChapter({ ...flow, chapterIndex: getNextChapterIndex(flow) });

/** After the last comes the first again. Chapters that hold nothing are passed over. */
function getNextChapterIndex({ lesson, chapterIndex }: Flow) {
  const chapters = getChapters(lesson);
  const filled = [...chapters.keys()].filter((index) => !isEmptyNotion(chapters[index]));
  return filled.find((index) => index > chapterIndex) ?? filled[0] ?? chapterIndex;
}

/** The choice is made from the store's latest record: the caller's may be a frame behind. */
function decide(choose: (flow: Flow, chapter: Chapter, state: RootState) => Thunk) {
  return (flow: Flow): Thunk =>
    (dispatch, getState) => {
      const chapter = getChapter(flow.lesson, flow.chapterIndex);
      const lessonActive = dispatch(getCurrentLessonActive(flow.lessonActive));
      if (chapter) dispatch(choose({ ...flow, lessonActive }, chapter, getState()));
    };
}
