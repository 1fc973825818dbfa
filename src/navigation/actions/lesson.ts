import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import { getBattleFromClientId } from '#/models/battles/selectors';
import type { IChallenge } from '#/models/challenge/challenge';
import { chapterHasAnyContent } from '#/models/chapters/chapterContent';
import { hasReadContent, isChapterCompleted, isEntryQuizzCompleted } from '#/models/chapters/chapterProgress';
import { chapterHasEndQuizz, chapterHasEntryQuizz } from '#/models/chapters/chapterQuizzes';
import { LESSON_LOCKED_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getFirstUncompleteChapterIndex } from '#/models/lessons/progression';
import { getAttemptKey } from '#/models/progress/attempts';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import type { RootState, Thunk } from '#/store/types';
import { getCurrentRouteName, getNavigationState, goBackTo, navigate, replace } from '../navigationService';
import { getLastIndexOfRoute, getStateUntilRoute } from '../navigationState';
import type { LessonNavigationParams } from '../routes/routeParams';

// A simple action moves inside the open lesson. Its deep twin also opens the lesson, and so works from any page.

type LessonFlow = { readonly lesson?: Lesson; readonly lessonActive?: LessonActive; readonly challenge?: IChallenge };

export type ChapterFlow = LessonFlow & { readonly chapterIndex: number };

type Deep = { readonly lessonNavigationParams: LessonNavigationParams };

/** Opens a lesson from anywhere: at its finish page, its first chapter or its summary. */
export const goToLesson =
  (given: Lesson, params: Partial<LessonNavigationParams> = {}): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const lesson = getLessonFromId(state, given._id, params.liveSessionId) ?? given;
    const battle = getBattleFromClientId(state, params.selectedBattleId);
    const lessonActive = getUserBattleLessonActive(battle, getUserId(state)) ?? lesson.lessonActive;
    const lessonNavigationParams = { lessonId: given._id, ...params };
    // Chapters that are still on their way are waited for at the summary's route, whose address also keeps a session's id.
    const skipsSummary = hasOneChapter(lesson) || (isLargeScreen(state) && Boolean(lesson.chapters?.length));

    if (battle && isAchieved(lesson, lessonActive)) {
      dispatch(goToLessonFinishDeep(lessonNavigationParams));
    } else if (skipsSummary && !params.liveSessionId) {
      dispatch(
        openChapter({ lesson, lessonActive, chapterIndex: 0, challenge: params.challenge }, lessonNavigationParams),
      );
    } else {
      navigate('Lesson', { ...lessonNavigationParams, screen: 'LessonSummary', params: lessonNavigationParams });
    }
  };

/** A completed chapter starts again from its first part; any other resumes at the first part not done. */
export const goToChapter = (flow: ChapterFlow & Partial<Deep> & { readonly needDeepNavigation?: boolean }) =>
  openChapter(flow, flow.needDeepNavigation ? flow.lessonNavigationParams : undefined);

// Where a chapter lacks the part that is asked for, the next one opens.
export const goToEntryQuizz = (flow: ChapterFlow) => openEntryQuizz(flow);
export const goToEntryQuizzDeep = (flow: ChapterFlow & Deep) => openEntryQuizz(flow, flow.lessonNavigationParams);

export const goToLessonContent = (flow: ChapterFlow) => openContent(flow);
export const goToLessonContentDeep = (flow: ChapterFlow & Deep) => openContent(flow, flow.lessonNavigationParams);

export const goToEndQuizz = (flow: ChapterFlow) => openEndQuizz(flow);
export const goToEndQuizzDeep = (flow: ChapterFlow & Deep) => openEndQuizz(flow, flow.lessonNavigationParams);

/** A large screen has no summary page, and opens the next chapter to do. Nor has a lesson of one chapter: it closes. */
export const backToLessonSummary = (flow: LessonFlow) => openSummary(flow);
export const backToLessonSummaryDeep = (flow: LessonFlow & Deep) => openSummary(flow, flow.lessonNavigationParams);

/**
 * Back to the page from which the lesson, or its start page, was opened. A launch that is locked on the lesson has
 * nothing below its start page.
 */
export const closeLesson = (): Thunk => (_dispatch, getState) => {
  const routes = getStateUntilRoute(getNavigationState(), 'Lesson')?.routes ?? [];
  const index = getLastIndexOfRoute(routes, 'Lesson');
  const lesson = routes[index];
  const hasStartPage = routes[index - 1]?.name === 'LessonStart';
  const isLocked = isLockedOnLesson(getState());
  if (lesson && isLocked && !hasStartPage) {
    const { lessonId } = lesson.params as LessonNavigationParams;
    return replace('LessonStart', { lessonId });
  }
  const target = routes[hasStartPage && !isLocked ? index - 2 : index - 1];
  if (target) goBackTo(target);
};

/** In a launch that is locked on the lesson, it is from the result that a host hears of the end. */
export const closeFinishedLesson = (): Thunk => (dispatch, getState) =>
  dispatch(isLockedOnLesson(getState()) ? goToLessonFinishSimple() : closeLesson());

const isLockedOnLesson = (state: RootState) => LESSON_LOCKED_INTEGRATION_TYPE.includes(getIntegrationType(state));

export const goToLessonFinishDeep =
  (params: LessonNavigationParams): Thunk =>
  () =>
    navigate('Lesson', { ...params, screen: 'LessonFinish' });

export const goToLessonFinishSimple = (): Thunk => () => navigate('LessonFinish');

/** A package may end its lesson uncompleted. The finish's address alone, from a bookmark or the history, may not. */
export const goToLessonFinishFromPackage =
  (lessonActive: LessonActive | undefined): Thunk =>
  () =>
    navigate('LessonFinish', { endedAttempt: lessonActive && getAttemptKey(lessonActive) });

export const goToDiagnostic =
  (lessonId: Id): Thunk =>
  () =>
    navigate('Lesson', { lessonId, screen: 'LessonDiagnosticSummary', params: { lessonId } });

export const goToContentPageSimple =
  ({ contentPageIndex }: { contentPageIndex: number }): Thunk =>
  () =>
    navigate('LessonContent', { contentPageIndex });

/** With `deep`, a step goes through the main stack's lesson route, which gets these parameters. */
type Step<Flow> = (flow: Flow, deep?: LessonNavigationParams) => Thunk;

const openChapter: Step<ChapterFlow> = (flow, deep) => (dispatch) => {
  const chapter = chapterOf(flow);
  if (!chapter) return;
  const isCompleted = isChapterCompleted(chapter, flow.lessonActive);

  if (chapterHasEntryQuizz(chapter) && (isCompleted || !isEntryQuizzCompleted(chapter, flow.lessonActive))) {
    dispatch(openEntryQuizz(flow, deep));
  } else if (chapterHasAnyContent(chapter) && (isCompleted || !hasReadContent(chapter, flow.lessonActive))) {
    dispatch(openContent(flow, deep));
  } else if (chapterHasEndQuizz(chapter)) {
    dispatch(openEndQuizz(flow, deep));
  }
};

const openEntryQuizz: Step<ChapterFlow> = (flow, deep) =>
  chapterHasEntryQuizz(chapterOf(flow))
    ? openPart({ chapterIndex: flow.chapterIndex, screen: 'LessonEntryQuizz', params: { questionIndex: 0 } }, deep)
    : openContent(flow, deep);

const openContent: Step<ChapterFlow> = (flow, deep) =>
  chapterHasAnyContent(chapterOf(flow))
    ? openPart({ chapterIndex: flow.chapterIndex, screen: 'LessonContent', params: { contentPageIndex: 0 } }, deep)
    : openEndQuizz(flow, deep);

const openEndQuizz: Step<ChapterFlow> = (flow, deep) =>
  chapterHasEndQuizz(chapterOf(flow)) || !flow.lessonActive
    ? openPart({ chapterIndex: flow.chapterIndex, screen: 'LessonEndQuizz', params: { questionIndex: 0 } }, deep)
    : openSummary(flow, deep);

type Part = { chapterIndex: number } & (
  | { screen: 'LessonEntryQuizz' | 'LessonEndQuizz'; params: { questionIndex: number } }
  | { screen: 'LessonContent'; params: { contentPageIndex: number } }
);

const openPart: Step<Part> = (part, deep) => (_dispatch, getState) => {
  if (deep) navigate('Lesson', { ...deep, screen: 'LessonChapter', params: part });
  // The way through the chapter's own route would draw every navigator twice.
  else if (isChapterOpen(part.chapterIndex)) navigate(part.screen, part.params);
  // Below the chapter, a summary that only leads on would hold up whoever goes back.
  else if (isLargeScreen(getState()) && isSummaryAlone()) replace('LessonChapter', part);
  else navigate('LessonChapter', part);
};

const isSummaryAlone = () =>
  getCurrentRouteName() === 'LessonSummary' && !getStateUntilRoute(getNavigationState(), 'LessonChapter');

function isChapterOpen(chapterIndex: number) {
  const level = getStateUntilRoute(getNavigationState(), 'LessonChapter');
  const { name, params } = level?.routes[level.index ?? 0] ?? {};
  return name === 'LessonChapter' && params && 'chapterIndex' in params && params.chapterIndex === chapterIndex;
}

const openSummary: Step<LessonFlow> =
  ({ lesson, lessonActive, challenge }, deep) =>
  (dispatch, getState) => {
    if (isLargeScreen(getState()) && lesson && lessonActive) {
      const chapterIndex = Math.max(getFirstUncompleteChapterIndex(lesson, lessonActive), 0);
      dispatch(openChapter({ lesson, lessonActive, challenge, chapterIndex }, deep));
    } else if (hasOneChapter(lesson)) {
      dispatch(closeLesson());
    } else if (deep) {
      navigate('Lesson', { ...deep, screen: 'LessonSummary' });
    } else {
      navigate('LessonSummary');
    }
  };

const chapterOf = ({ lesson, chapterIndex }: ChapterFlow) => lesson?.chapters?.[chapterIndex];

const hasOneChapter = (lesson: Lesson | undefined) => lesson?.chapters?.length === 1;
