import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { LessonTabsContent, type LessonTabsProps } from './LessonTabsContent';

export function LessonTabsWidget({ maxNbrOfItems, ...props }: LessonTabsProps & { maxNbrOfItems: number }) {
  const isCramped = useAppSelector((state) => isTooNarrowForTwoCards(getWindowDimensions(state).width));
  return (
    <LessonTabsContent
      {...props}
      showExtendedItems={isCramped}
      nbrOfLessonsToShow={isCramped ? maxNbrOfItems / 2 : maxNbrOfItems}
    />
  );
}

/** The narrowest tablets, and the narrowest desktops, where the sidebar takes its share. */
const isTooNarrowForTwoCards = (width: number) => (width > 760 && width < 810) || (width > 1060 && width < 1240);
