import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonPoints, getvalidationThresholdPercent } from '#/models/lessons/lessonFields';
import {
  LessonDurationLine,
  LessonRatingsLine,
  LessonScoreLine,
  LessonViewsLine,
} from '#/views/catalogue/lessons/info/infoLines';
import { DurationIcon, PointsIcon } from '#/views/catalogue/lessons/lessonIcons';
import { useReadableDuration } from '#/views/catalogue/lessons/useReadableDuration';
import { LessonSharesLine, LessonValidationLine, ThresholdIcon } from './startInfoLines';

/**
 * What the start page tells of the lesson itself, in both layouts: the large one as lines, the small one as boxes with
 * an icon and a figure.
 */
export function useLessonFacts(lesson: Lesson) {
  const t = useTranslation();
  const points = getLessonPoints(lesson);
  return {
    points: {
      Line: LessonScoreLine,
      Icon: PointsIcon,
      figure: `${formatNumberWithUnits({ num: points })} ${t('global-user:pointShort', { count: points })}`,
    },
    threshold: {
      Line: LessonValidationLine,
      Icon: ThresholdIcon,
      figure: `${getvalidationThresholdPercent(lesson)}%`,
    },
    duration: { Line: LessonDurationLine, Icon: DurationIcon, figure: useReadableDuration(lesson) ?? '' },
  };
}

/** What it tells of those who have seen the lesson, in both layouts. */
export const AUDIENCE_LINES = { ratings: LessonRatingsLine, shares: LessonSharesLine, views: LessonViewsLine };
