import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getTipsListByCategories, type TipsOfCategory } from '#/models/tips/lists/listSelectors';
import { goToViewTipsCategory } from '#/navigation/actions/pages';
import { refreshTips } from '#/services/tips/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { toEdges } from '#/views/components/lists/toEdges';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsVerticalCardHorizontalListWithTitle } from '../cards/TipsVerticalCardHorizontalList';
import { TipsVerticalCardItemShowMore } from '../cards/TipsVerticalCardItem';
import { NoTips, TipsListFrame, tipsListContentStyle } from './TipsListFrame';

const SIDE = 16;

export function TipsByCategoryTab() {
  const groups = useAppSelector(getTipsListByCategories);
  useRefreshOnMount(refreshTips);
  return (
    <TipsListFrame>
      <UniversalFlatlist
        data={groups}
        keyExtractor={({ categoryId }) => categoryId}
        renderItem={({ item }) => <TipsCategoryHorizontalList data={item} maxTips={8} />}
        ListEmptyComponent={<NoTips />}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tipsListContentStyle}
      />
    </TipsListFrame>
  );
}

function TipsCategoryHorizontalList({ data, maxTips }: { data: TipsOfCategory; maxTips: number }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const title = data.categoryName || t('global-user:other');
  const remaining = data.list.length - maxTips;
  const openCategory = () => dispatch(goToViewTipsCategory(data.categoryId));
  return (
    <TipsVerticalCardHorizontalListWithTitle
      tips={data.list}
      design={design}
      title={title}
      maxNbrOfItems={maxTips}
      onShowMorePress={openCategory}
      ListFooterComponent={
        remaining > 0 ? (
          <TipsVerticalCardItemShowMore
            design={design}
            categoryName={title}
            nbrOfRemainingItems={remaining}
            onPress={openCategory}
            style={styles.more}
          />
        ) : null
      }
      {...toEdges(SIDE)}
      containerStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: SIDE, paddingVertical: 10 }, more: { marginLeft: 10 } });
