import { getSafeNumber, isFiniteNumber } from '#/models/helpers/numbers';
import type { LessonActive, ScormScore } from '#/models/progress/lessonActive';
import type { Maybe } from '#/models/types';
import { type Chapter, CONTENT_PAGE_TYPES } from './chapter';
import { getChapterNotions } from './chapterPages';

/** The chapter or one of its pages is a SCORM package. */
export const isScorm = (chapter: Maybe<Chapter>) => findScormPage(chapter) !== undefined;

export const getScormMaxPoints = (chapter: Maybe<Chapter>) => chapter?.scormContent?.scormMaxScore ?? 0;

/** What the chapter's first package has reported. */
export function getScormTrackingForChapter(lessonActive: Maybe<LessonActive>, chapter: Maybe<Chapter>) {
  const page = findScormPage(chapter);
  return page && lessonActive?.scormTrackings?.find(({ _chapterId }) => _chapterId === page._id);
}

/** From 0 to 100, whatever the package has reported. */
export function getScaledScoreInPercent(lessonActive: Maybe<LessonActive>, chapter: Maybe<Chapter>): number {
  const score = getScormTrackingForChapter(lessonActive, chapter)?.score;
  return score ? toPercent(Math.min(1, Math.max(0, getFraction(score)))) : 0;
}

export function isScormCompleted(chapter: Maybe<Chapter>, lessonActive: Maybe<LessonActive>): boolean {
  const tracking = getScormTrackingForChapter(lessonActive, chapter);
  return ENDED_STATUSES.has(tracking?.completion) || tracking?.progression === 1;
}

export function isScormSuccess(chapter: Maybe<Chapter>, lessonActive: Maybe<LessonActive>): boolean {
  const tracking = getScormTrackingForChapter(lessonActive, chapter);
  if (!tracking) return false;
  if (tracking.success === 'passed') return true;

  // A score below zero is one, too.
  const percent = toPercent(getFraction(tracking.score ?? {}));
  const stated = chapter?.scormContent?.validationThreshold;
  const threshold = isFiniteNumber(stated) ? stated : 0.5;
  const givesNoScore =
    percent === 0 &&
    tracking.success !== 'failed' &&
    (tracking.success === 'unknown' || (tracking.completion && tracking.completion !== 'failed'));
  return givesNoScore || threshold === 0 ? isScormCompleted(chapter, lessonActive) : percent >= toPercent(threshold);
}

export const isScormSuccessUnknown = (chapter: Maybe<Chapter>, lessonActive: Maybe<LessonActive>) =>
  getScormTrackingForChapter(lessonActive, chapter)?.success === 'unknown' && !isScormSuccess(chapter, lessonActive);

const ENDED_STATUSES: ReadonlySet<string | undefined> = new Set(['completed', 'passed', 'failed', 'success']);

const findScormPage = (chapter: Maybe<Chapter>) =>
  getChapterNotions(chapter).find(({ type }) => type === CONTENT_PAGE_TYPES.SCORM_OFFLINE);

/** `scaled` holds the fraction of a SCORM 2004 package, but also the raw score of a SCORM 1.2 one. */
function getFraction({ raw, scaled, min, max }: ScormScore): number {
  const fraction = getSafeNumber(scaled, Number.NaN);
  // Without a maximum, a raw score of SCORM 2004 may be out of anything: its fraction says more.
  const isRawUnbounded = !getSafeNumber(max) && Math.abs(fraction) <= 1 && fraction !== getSafeNumber(raw);
  const hasRaw = raw != null && raw !== '' && !isRawUnbounded;
  const value = getSafeNumber(hasRaw ? raw : scaled, Number.NaN);
  if (Number.isNaN(value)) return 0;
  if (!hasRaw && Math.abs(value) <= 1) return value;

  const lowest = getSafeNumber(min);
  const range = (getSafeNumber(max) || 100) - lowest;
  return range > 0 ? (value - lowest) / range : 0;
}

/** Rounded far below anything that is shown: 0.07 × 100 is not quite 7. */
const toPercent = (fraction: number) => Math.round(fraction * 1e8) / 1e6;
