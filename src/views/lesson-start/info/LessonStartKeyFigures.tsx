import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonPoints, getvalidationThresholdPercent } from '#/models/lessons/lessonFields';
import { DurationIcon, PointsIcon } from '#/views/catalogue/lessons/lessonIcons';
import { useReadableDuration } from '#/views/catalogue/lessons/useReadableDuration';
import { darkBlue100, darkBlue400, white } from '#/views/components/theme/palette';
import { IconTextItemsRow } from './IconTextItemsRow';
import { ThresholdIcon } from './startInfoLines';

export function LessonStartKeyFigures({ lesson, containerWidth }: { lesson: Lesson; containerWidth: number }) {
  const t = useTranslation();
  const points = getLessonPoints(lesson);
  const duration = useReadableDuration(lesson) ?? '';
  const box = {
    iconColor: darkBlue400,
    style: [styles.box, { maxWidth: containerWidth / 3.5 }],
    textStyle: styles.text,
  };
  const threshold = `${getvalidationThresholdPercent(lesson)}%`;
  const unit = t('global-user:pointShort', { count: points });

  return (
    <IconTextItemsRow
      items={[
        { ...box, Icon: PointsIcon, text: `${formatNumberWithUnits({ num: points })} ${unit}` },
        {
          ...box,
          Icon: ThresholdIcon,
          text: threshold,
          accessibilityLabel: `${threshold} ${t('global-user:lesson.startPage.validationPercent')}`,
        },
        { ...box, Icon: DurationIcon, text: duration },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: 55,
    flexDirection: 'column',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: darkBlue100,
    borderRadius: 5,
    backgroundColor: white,
  },
  text: { fontSize: 12, fontWeight: 'bold' },
});
