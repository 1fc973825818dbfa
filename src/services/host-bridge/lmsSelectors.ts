import { isEmpty } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Lesson } from '#/models/lessons/lesson';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { filterFromTrack } from '#/models/lessons/lists/filters';
import { getAllLessons } from '#/models/lessons/mergedLessons';
import { totalScore } from '#/models/lessons/progression';
import {
  getChaptersByLesson,
  hasFetchCatalogLessons,
  hasFetchMainLessons,
  isLoadingLessonsCatalog,
} from '#/models/lessons/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { pointsWon } from '#/models/progress/points';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';

export type LmsPoints = { readonly raw: number; readonly min: number; readonly max: number };

type Module = {
  readonly lesson: Lesson | undefined;
  readonly record: LessonActive | undefined;
  /** Lists of the catalogue leave the chapters out, and only they tell the points. */
  readonly awaitsChapters: boolean;
};

export const getLmsData = createSelector(
  [
    (state: RootState) => state.appContext.integrationType,
    (state: RootState) => state.appContext.integrationId,
    getAllLessons,
    selectAllActiveLessons,
  ],
  (integrationType, integrationId, lessons, lessonsActive) => ({
    integrationType,
    integrationId,
    lessons,
    lessonsActive,
  }),
);

/** The lessons that the host's SCO stands for: one, or a track's. `undefined` for a launch that is no such SCO. */
const getModules = createSelector(
  [getLmsData, getChaptersByLesson],
  (data, chapters): readonly Module[] | undefined => {
    const { integrationType, integrationId = '', lessons, lessonsActive } = data;
    const toModule = (id: Id, listed: Lesson | undefined): Module => {
      const lesson = listed && { ...listed, chapters: chapters[id] ?? listed.chapters };
      return { lesson, record: lessonsActive[id], awaitsChapters: !chapters[id] && lacksChapters(lesson) };
    };
    switch (integrationType) {
      case 'sco-lesson':
      case 'sco-lesson-standalone':
        return [
          toModule(
            integrationId,
            lessons.find(({ _id }) => _id === integrationId),
          ),
        ];
      case 'sco-track':
        return filterFromTrack(lessons, integrationId).map((lesson) => toModule(lesson._id, lesson));
      default:
        return undefined;
    }
  },
);

/** Until then nothing is reported, so that a half-filled store never overwrites the result that the host holds. */
function hasData(state: RootState) {
  const { integrationType, lessons, lessonsActive } = getLmsData(state);
  if (isEmpty(lessons) || isEmpty(lessonsActive)) return false;
  if (integrationType === 'sco-track' && isAnyListAwaited(state)) return false;
  return state.lessonsActive.firstFetch === 'done' || all(getModules(state) ?? [], ({ record }) => Boolean(record));
}

const isAnyListAwaited = (state: RootState) =>
  !hasFetchMainLessons(state) || (isLoadingLessonsCatalog(state) && !hasFetchCatalogLessons(state));

export const lmsSessionDuration = createSelector([getModules], (modules = []) =>
  sum(modules, ({ record }) => record?.timeSpent ?? 0),
);

/** The points of the quizzes alone, without the bonus for finishing. */
export const lmsModulePoints = createSelector([getModules, hasData], (modules, isKnown): LmsPoints | undefined => {
  if (!modules) return { raw: 0, min: 0, max: 0 };
  if (!isKnown || modules.some(({ awaitsChapters }) => awaitsChapters)) return undefined;
  if (all(modules, ({ lesson }) => lacksChapters(lesson))) return undefined;
  return {
    raw: sum(modules, ({ lesson, record }) => pointsWon(lesson, record, true)),
    min: 0,
    max: sum(modules, ({ lesson }) => (lesson ? totalScore(lesson, true) : 0)),
  };
});

/** The next lesson of the launch's track whose chapters have to be fetched for its points. */
export const getTrackLessonAwaitingChapters = createSelector(
  [getLmsData, getModules],
  ({ integrationType }, modules) =>
    integrationType === 'sco-track' ? modules?.find(({ awaitsChapters }) => awaitsChapters)?.lesson?._id : undefined,
);

export const lmsGetSessionStatus = createSelector([getModules, hasData], (modules, isKnown) => {
  if (!modules) return 'incomplete';
  if (!isKnown) return undefined;
  if (!all(modules, ({ record }) => record?.achieved === 100)) return 'incomplete';
  if (modules.some(({ lesson }) => !lesson)) return undefined;
  return all(modules, ({ lesson, record }) => isLessonSucceeded(record, lesson)) ? 'passed' : 'failed';
});

export const lmsCompletionStatus = createSelector(
  [getLmsData, getModules, hasData],
  ({ integrationType, integrationId }, modules, isKnown) => {
    if (!integrationId) return 'incomplete';
    if (!modules || !isKnown) return undefined;
    // For a track, any progress in each of its lessons is enough.
    const isDone = (achieved = 0) => (integrationType === 'sco-track' ? achieved > 0 : achieved >= 100);
    return all(modules, ({ record }) => isDone(record?.achieved)) ? 'completed' : 'incomplete';
  },
);

/** Without them a lesson would seem to be worth nothing, and the host would take 0 of 0 for the learner's score. */
const lacksChapters = (lesson: Lesson | undefined) =>
  !lesson?.chapters?.length && !lesson?.useExternalResults && !isSessionLesson(lesson);

/** A track whose lessons have not arrived yet has achieved nothing. */
const all = (modules: readonly Module[], test: (module: Module) => boolean) =>
  modules.length > 0 && modules.every(test);

const sum = (modules: readonly Module[], value: (module: Module) => number) =>
  modules.reduce((total, module) => total + value(module), 0);
