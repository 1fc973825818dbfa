import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import { getChildCategories } from '#/models/categories/categoryTree';
import { getCategoriesById, selectCategory } from '#/models/categories/selectors';
import { getTipsOfCategoryScreen } from '#/models/tips/lists/listSelectors';
import { filterTipsByCategory } from '#/models/tips/lists/tipFilters';
import type { Id } from '#/models/types';
import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { refreshTips } from '#/services/tips/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { BackHeader } from '#/views/components/page/header/BackHeader';
import { TipsGrid, TipsListFrame } from './browse/TipsListFrame';
import { TipsSubCategoryChips } from './browse/TipsSubCategoryChips';

export function ViewTipsCategory({ route }: MainScreenProps<'ViewTipsCategory'>) {
  const { categoryId } = route.params;
  useRefreshOnMount(refreshTips);
  return <TipsOfCategory key={categoryId} categoryId={categoryId} />;
}

function TipsOfCategory({ categoryId }: { categoryId: Id }) {
  const t = useTranslation();
  const category = useAppSelector((state) => selectCategory(state, categoryId));
  const subCategories = getChildCategories(useAppSelector(getCategoriesById), category);
  const tips = useAppSelector((state) => getTipsOfCategoryScreen(state, categoryId));
  const [selected, setSelected] = useState<Category>();
  return (
    <View style={styles.page}>
      <BackHeader title={category?.name ?? t('global-user:other')} />
      <TipsListFrame>
        <TipsSubCategoryChips categories={subCategories} categorySelected={selected} onCategoryChoosed={setSelected} />
        <TipsGrid tips={filterTipsByCategory(tips, selected)} />
      </TipsListFrame>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
