import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getTipsListSortByDateAndCompleted } from '#/models/tips/lists/listSelectors';
import { goToViewTipsPage } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { TitledList } from '#/views/components/lists/TitledList';
import { TipsVerticalCardHorizontalList } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import { ToEdges } from '../ToEdges';
import type { WidgetProps } from '../widgetProps';

export function TipsHorizontalScrollWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const tips = useAppSelector(getTipsListSortByDateAndCompleted);
  if (tips.length === 0) return null;

  const maxNbrOfItems = isLarge ? 9 : 6;
  return (
    <TitledList
      title={t('global-user:tipsWord')}
      count={tips.length}
      maxNbrOfItems={maxNbrOfItems}
      onShowMorePress={() => dispatch(goToViewTipsPage())}
      style={containerStyle}
    >
      <ToEdges>
        {(content) => (
          <TipsVerticalCardHorizontalList {...{ tips, design, maxNbrOfItems }} contentContainerStyle={content} />
        )}
      </ToEdges>
    </TitledList>
  );
}
