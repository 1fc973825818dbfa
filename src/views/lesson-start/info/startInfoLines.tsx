import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import Share2 from 'lucide-react-native/icons/share-2';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getvalidationThresholdPercent } from '#/models/lessons/lessonFields';
import { getLessonShare } from '#/models/lessons/lessonMetrics';
import type { LineProps } from '#/views/catalogue/lessons/info/infoLines';
import { lineIcon } from '#/views/components/icons/icon';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { validationGreen500 } from '#/views/components/theme/palette';

export const ThresholdIcon = lineIcon(CircleCheckBig);
const SharesIcon = lineIcon(Share2);

type SharesProps = LineProps & {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  /** False leaves out the word after the figure. */
  useIconLabel?: boolean;
};

export function LessonSharesLine({ lesson, lessonActivity, useIconLabel: hasWord = true, ...line }: SharesProps) {
  const t = useTranslation();
  const count = getLessonShare(lesson, lessonActivity);
  const shares = formatNumberWithUnits({ num: count });
  const inWords = t('global-user:lessonStart.lessonInfo.share', { count, shares });
  return <IconTextInfo accessibilityLabel={inWords} {...line} Icon={SharesIcon} text={hasWord ? inWords : shares} />;
}

export function LessonValidationLine({ lesson, ...line }: LineProps & { lesson: Lesson }) {
  const t = useTranslation();
  const text = `${getvalidationThresholdPercent(lesson)}% ${t('global-user:lesson.startPage.validationPercent')}`;
  return <IconTextInfo iconColor={validationGreen500} {...line} Icon={ThresholdIcon} text={text} />;
}
