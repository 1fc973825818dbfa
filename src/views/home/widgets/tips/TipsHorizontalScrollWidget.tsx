import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getTipsListSortByDateAndCompleted } from '#/models/tips/lists/listSelectors';
import { goToViewTipsPage } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { toEdges } from '#/views/components/lists/toEdges';
import { TipsVerticalCardHorizontalListWithTitle } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import { WIDGET_SIDE_PADDING, type WidgetProps } from '../widgetProps';

export function TipsHorizontalScrollWidget({ design, containerStyle }: WidgetProps) {
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const tips = useAppSelector(getTipsListSortByDateAndCompleted);
  if (tips.length === 0) return null;
  return (
    <TipsVerticalCardHorizontalListWithTitle
      {...{ tips, design, containerStyle }}
      {...toEdges(WIDGET_SIDE_PADDING[isLarge ? 'large' : 'small'])}
      maxNbrOfItems={isLarge ? 9 : 6}
      onShowMorePress={() => dispatch(goToViewTipsPage())}
    />
  );
}
