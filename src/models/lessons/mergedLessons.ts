import type { Chapter } from '#/models/chapters/chapter';
import { EMPTY_LIST, indexBy, toListMemo } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memoize } from '#/models/helpers/memo';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { isCurrentUserPresenterOnSession } from '#/models/sessions/participation';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { activeLessonSelector, liveActiveLessonSelector, withAnswerLists } from './activeLessons';
import { type Actives, isLessonActivatedForLive, isLessonVisible, isLessonVisibleForLive } from './availability';
import type { Lesson, Lessons } from './lesson';
import { isSessionLesson } from './lessonFields';
import { asViewOf } from './lists/ignoringProgress';
import { getCatalogLessons, getChaptersByLesson, getExternalLessons, getPrivateLessons } from './selectors';

/*
 * The lessons as screens read them: with the learner's progress and with their chapters. An answer makes new lists,
 * but in them only the lesson that was answered is a new object.
 */

const HOUR_MS = 60 * 60 * 1000;

/** Changes every hour, so that start dates are tested again. */
const getCurrentHour = () => Math.floor(Date.now() / HOUR_MS);

export const getLessonsIntegrationType = (state: RootState) => state.appContext.integrationType;

export const commonGetLessonsSelectors = [
  activeLessonSelector,
  liveActiveLessonSelector,
  getChaptersByLesson,
  getLessonsIntegrationType,
  getCurrentHour,
] as const;

/** The lessons of the three slices, bare: for figures that progress does not change. */
export const getStoredLessons = (state: RootState) =>
  mergeSlices(getCatalogLessons(state), getExternalLessons(state), getPrivateLessons(state));

/** Every lesson that the store holds, hidden ones too. Only those under way or done carry their chapters. */
export const getAllLessons = createLessonsSelector(getStoredLessons);

export const getAllExternalAndPrivateLessons = createLessonsSelector((state) =>
  mergeSlices(getPrivateLessons(state), getExternalLessons(state)),
);

/** What the learner may see: the starting point of most lists. */
export const getAllAvailableLessons = (state: RootState) =>
  filterAvailableLessons(getAllLessons(state), activeLessonSelector(state), getLessonsIntegrationType(state));

export const getAllLiveAvailableLessons = (state: RootState) =>
  filterAvailableLessonsForLives(getAllLessons(state), activeLessonSelector(state), getLessonsIntegrationType(state));

export const indexLessons = memoize((lessons: Lessons): ById<Lesson> => indexBy(lessons, '_id'));

export const getAllLessonsById = (state: RootState) => indexLessons(getAllLessons(state));

export const getAllAvailableLessonsById = (state: RootState) => indexLessons(getAllAvailableLessons(state));

export const getPrivateLessonsWithChapters = createSelector(
  [getPrivateLessons, getChaptersByLesson],
  (lessons, chapters): Lessons =>
    toListMemo(lessons).map((lesson) => ({ ...lesson, chapters: chapters[lesson._id] ?? EMPTY_LIST })),
);

/** A visible lesson, ready to be played. With `live`, as it is played in a training session. */
export function getLessonFromId(state: RootState, lessonId: Id | undefined, live?: Id | boolean): Lesson | undefined {
  const lesson = getListedLesson(state, lessonId);
  const isAvailable = live ? isAvailableForLive : isLessonVisible;
  if (!isAvailable(lesson, activeLessonSelector(state), getLessonsIntegrationType(state))) return undefined;
  return toPlayable(state, lesson, live ? liveActiveLessonSelector(state) : activeLessonSelector(state));
}

export const getLessonFromIdIncludingHidden = (state: RootState, lessonId: Id | undefined) =>
  toPlayable(state, getListedLesson(state, lessonId), activeLessonSelector(state));

export const getPrivateLessonFromId = (state: RootState, lessonId: Id | undefined) =>
  lessonId ? toPlayable(state, getPrivateLessons(state)[lessonId], activeLessonSelector(state)) : undefined;

/** For an entry of a list, which carries no chapters until it is started. */
export const withStoredChapters = (state: RootState, lesson: Lesson) =>
  lesson.chapters?.length ? lesson : attach(lesson, lesson.lessonActive, getChaptersByLesson(state)[lesson._id]);

/** A presenter drives the lesson and has no progress in it. */
export function lessonFromSession(state: RootState, session: LessonSession | undefined): Lesson | undefined {
  const lesson = session && getLessonFromId(state, session._lessonId, session._id);
  if (!lesson || !isCurrentUserPresenterOnSession(session, state.userProfile._id)) return lesson;
  return attach(lesson, undefined, undefined);
}

export const filterAvailableLessons = memoize(
  (lessons: Lessons, actives: Actives | undefined, integrationType?: IntegrationType): Lessons =>
    lessons.filter((lesson) => isLessonVisible(lesson, actives, integrationType)),
);

export const filterAvailableLessonsForLives = memoize(
  (lessons: Lessons, actives: Actives | undefined, integrationType?: IntegrationType): Lessons =>
    lessons.filter((lesson) => isAvailableForLive(lesson, actives, integrationType)),
);

type Progress = {
  readonly chapters: ById<readonly Chapter[]>;
  readonly lessonsActive: Actives;
  readonly liveLessonsActive: Actives;
  readonly integrationType?: IntegrationType;
};

/** It walks the progress records, which are far fewer than the lessons. */
export function filterAndProcessLessons({ lessons, ...progress }: Progress & { readonly lessons: Lessons }): Lessons {
  const listed = [...lessons];
  const positions = getPositions(lessons);
  for (const lessonId of [...Object.keys(progress.lessonsActive), ...Object.keys(progress.liveLessonsActive)]) {
    const position = positions.get(lessonId) ?? -1;
    const lesson = lessons[position];
    if (lesson) listed[position] = toListed(lesson, progress);
  }
  return listed;
}

const getPositions = memoize((lessons: Lessons) => new Map(lessons.map(({ _id }, position) => [_id, position])));

function createLessonsSelector(getLessons: (state: RootState) => Lessons) {
  return createSelector(
    [getLessons, ...commonGetLessonsSelectors],
    (lessons, lessonsActive, liveLessonsActive, chapters, integrationType) =>
      filterAndProcessLessons({ lessons, lessonsActive, liveLessonsActive, chapters, integrationType }),
  );
}

/** Of two records of one lesson, that of the later slice stays. */
const mergeSlices = memoize((...slices: ById<Lesson>[]): Lessons => {
  const merged = new Map<Id, Lesson>();
  for (const slice of slices) for (const lesson of toListMemo(slice)) merged.set(lesson._id, lesson);
  return [...merged.values()];
});

const isAvailableForLive: typeof isLessonVisible = (...args) =>
  isLessonVisibleForLive(...args) && isLessonActivatedForLive(...args);

/** The entry of `getAllLessons`, found without building that list. */
function getListedLesson(state: RootState, lessonId: Id | undefined) {
  if (!lessonId) return undefined;
  const slices = [getPrivateLessons(state), getExternalLessons(state), getCatalogLessons(state)];
  // The id may come from a link, and "constructor" is a key of every object.
  const lesson = slices.find((slice) => Object.hasOwn(slice, lessonId))?.[lessonId];
  return (
    lesson &&
    toListed(lesson, {
      chapters: getChaptersByLesson(state),
      lessonsActive: activeLessonSelector(state),
      liveLessonsActive: liveActiveLessonSelector(state),
      integrationType: getLessonsIntegrationType(state),
    })
  );
}

function toListed(lesson: Lesson, { chapters, lessonsActive, liveLessonsActive, integrationType }: Progress): Lesson {
  const record = (isSessionLesson(lesson) ? liveLessonsActive : lessonsActive)[lesson._id];
  if (!record || !isLessonVisible(lesson, lessonsActive, integrationType)) return lesson;
  return attachWithOutcome(lesson, withAnswerLists(record), chapters[lesson._id]);
}

const toPlayable = (state: RootState, lesson: Lesson | undefined, actives: Actives) =>
  lesson && attach(lesson, actives[lesson._id], getChaptersByLesson(state)[lesson._id]);

const attach = memoize(
  (lesson: Lesson, lessonActive: LessonActive | undefined, chapters: readonly Chapter[] | undefined): Lesson => ({
    ...lesson,
    lessonActive,
    chapters: chapters ?? lesson.chapters,
  }),
);

const attachWithOutcome = memoize(
  (lesson: Lesson, lessonActive: LessonActive, chapters: readonly Chapter[] | undefined): Lesson =>
    asViewOf(lesson, {
      ...lesson,
      lessonActive,
      lessonAchieved: lessonActive.achieved === 100,
      chapters: chapters ?? lesson.chapters,
    }),
);
