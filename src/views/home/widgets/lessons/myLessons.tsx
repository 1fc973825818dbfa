import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from '#/i18n/useTranslation';
import { getMyLessonsAvailableTabs } from '#/models/home/lessonBlocks';
import { LESSON_CAROUSEL_BLOCLIST as BLOCKS } from '#/models/lessons/lessonEnums';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { useAppSelector } from '#/store/hooks';
import type { WidgetProps } from '../widgetProps';
import { LessonCarousel } from './LessonCarousel';
import { LessonTabsWidget } from './LessonTabsWidget';

const OWN_BLOCKS = [BLOCKS.INCOMING_SESSIONS, BLOCKS.FAVORITE, BLOCKS.ONGOING];

export function MyLessonsSmall({ design, containerStyle, containerWidth }: WidgetProps) {
  const lessons = useAppSelector(getAllAvailableLessons);
  return (
    <LessonCarousel
      // Each visit starts at the first slide.
      key={String(useIsFocused())}
      allowedItems={OWN_BLOCKS}
      lessons={lessons}
      design={design}
      width={containerWidth}
      style={containerStyle}
    />
  );
}

export function MyLessonsLarge({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const lessons = useAppSelector(getAllAvailableLessons);
  const tabs = useAppSelector(getMyLessonsAvailableTabs);
  return (
    <LessonTabsWidget
      title={t('global-user:widgets.myLessons.title')}
      availablesCarouselItems={tabs}
      lessons={lessons}
      maxNbrOfItems={2}
      design={design}
      containerStyle={containerStyle}
    />
  );
}
