import { useIsFocused } from '@react-navigation/native';
import { getWidgetCarouselBlocList } from '#/models/app-context/homeWidgets';
import { getLessonsAvailableTabs, getStandaloneLessons } from '#/models/home/lessonBlocks';
import { useAppSelector } from '#/store/hooks';
import type { WidgetProps } from '../widgetProps';
import { LessonCarousel } from './LessonCarousel';
import { LessonTabsWidget } from './LessonTabsWidget';

export function LessonTabsViewerSmall({ design, containerStyle, containerWidth }: WidgetProps) {
  const lessons = useAppSelector(getStandaloneLessons);
  const blocks = useAppSelector(getWidgetCarouselBlocList);
  return (
    <LessonCarousel
      // Each visit starts at the first slide.
      key={String(useIsFocused())}
      allowedItems={blocks}
      lessons={lessons}
      design={design}
      width={containerWidth}
      style={containerStyle}
    />
  );
}

export function LessonTabsViewerLarge({ design, containerStyle }: WidgetProps) {
  const lessons = useAppSelector(getStandaloneLessons);
  const tabs = useAppSelector(getLessonsAvailableTabs);
  return (
    <LessonTabsWidget
      availablesCarouselItems={tabs}
      lessons={lessons}
      maxNbrOfItems={4}
      design={design}
      containerStyle={containerStyle}
    />
  );
}
