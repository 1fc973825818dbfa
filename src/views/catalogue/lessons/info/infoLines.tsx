import type { ComponentProps } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonPoints } from '#/models/lessons/lessonFields';
import { getLessonNbrOfRatings, getLessonRating, getLessonViews } from '#/models/lessons/lessonMetrics';
import { SessionIndicatorIcon } from '#/views/components/icons/SessionIndicatorIcon';
import { SystemEyeIcon } from '#/views/components/icons/SystemEyeIcon';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { kelvoraYellow500 } from '#/views/components/theme/palette';
import { DurationIcon, PointsIcon, RatingIcon } from '../lessonIcons';
import { useReadableDuration } from '../useReadableDuration';

export type LineProps = Omit<ComponentProps<typeof IconTextInfo>, 'text' | 'Icon'>;
type LessonLineProps = LineProps & { lesson: Lesson };
type CounterLineProps = LessonLineProps & {
  lessonActivity?: LessonActivity;
  /** False leaves out the word after the figure. */
  useIconLabel?: boolean;
};

export function LessonRatingsLine({ lesson, lessonActivity, useIconLabel: hasWord = true, ...line }: CounterLineProps) {
  const { score, ratings, inWords, spoken } = useRating(lesson, lessonActivity);
  const text = hasWord ? inWords : `${score} (${ratings})`;
  return (
    <IconTextInfo iconColor={kelvoraYellow500} accessibilityLabel={spoken} {...line} Icon={RatingIcon} text={text} />
  );
}

export function useRating(lesson: Lesson, lessonActivity?: LessonActivity) {
  const t = useTranslation();
  const score = Math.round(10 * getLessonRating(lesson, lessonActivity)) / 10;
  const count = getLessonNbrOfRatings(lesson, lessonActivity);
  const ratings = formatNumberWithUnits({ num: count });
  const describe = (of: number | string) =>
    t('global-user:lessonStart.lessonInfo.rating', { count, score: of, ratings });
  return { score, ratings, inWords: describe(score), spoken: describe(`${score}/5`) };
}

export function LessonViewsLine({ lesson, lessonActivity, useIconLabel: hasWord = true, ...line }: CounterLineProps) {
  const t = useTranslation();
  const count = getLessonViews(lesson, lessonActivity);
  const views = formatNumberWithUnits({ num: count });
  const inWords = t('global-user:lessonStart.lessonInfo.view', { count, views });
  return <IconTextInfo accessibilityLabel={inWords} {...line} Icon={SystemEyeIcon} text={hasWord ? inWords : views} />;
}

export function LessonDurationLine({ lesson, ...line }: LessonLineProps) {
  return <IconTextInfo {...line} Icon={DurationIcon} text={useReadableDuration(lesson)} />;
}

export function LessonScoreLine({ lesson, ...line }: LessonLineProps) {
  const t = useTranslation();
  const count = getLessonPoints(lesson);
  const text = `${formatNumberWithUnits({ num: count })} ${t('global-user:pointShort', { count })}`;
  return <IconTextInfo iconColor={kelvoraYellow500} {...line} Icon={PointsIcon} text={text} />;
}

export function LessonSessionLine(line: LineProps) {
  const t = useTranslation();
  return <IconTextInfo {...line} Icon={SessionIndicatorIcon} text={t('global-user:sessionWord').toUpperCase()} />;
}
