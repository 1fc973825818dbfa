import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';

type Props = {
  categories: readonly Category[];
  /** None for "All". */
  categorySelected: Category | undefined;
  onCategoryChoosed: (category: Category | undefined) => void;
};

export function TipsSubCategoryChips({ categories, categorySelected, onCategoryChoosed }: Props) {
  const t = useTranslation();
  if (categories.length === 0) return null;

  const chip = (category?: Category) => {
    const isOn = category?._id === categorySelected?._id;
    return (
      <RoundedButton
        look={isOn ? 'primary' : 'inverse'}
        isOn={isOn}
        text={`#${category ? category.name : t('global-user:all')}`}
        onPress={() => onCategoryChoosed(category)}
        textStyle={styles.label}
        btnStyle={styles.chip}
      />
    );
  };
  return (
    <View style={styles.row}>
      <UniversalFlatlist
        horizontal
        data={categories}
        extraData={categorySelected}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => chip(item)}
        ListHeaderComponent={chip()}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={8}
        maxToRenderPerBatch={8}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, marginTop: 6, justifyContent: 'center' },
  content: { height: 50, alignItems: 'center', paddingHorizontal: 12 },
  chip: { marginHorizontal: 4, paddingHorizontal: 14, borderRadius: 60 },
  label: { fontSize: 14, fontWeight: 'bold' },
});
