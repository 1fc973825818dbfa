/*
 * Shows a tip's categories as chips, with a button that opens a dialog to choose several at once.
 * It stores nothing itself: the chips come from the tip in the props, and the two ways to change
 * them report to the parent. A chip reports the one category to take off, while the dialog reports
 * the complete new list of ids. The new state is seen once the parent passes a changed tip.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import { getTipCategories } from '#/models/tips/lists/tipFilters';
import type { Tip } from '#/models/tips/tip';
import type { ById, Id } from '#/models/types';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { CategoryMultiChooserModal } from './CategoryMultiChooserModal';

type Props = {
  tip: Tip;
  design: Design;
  categories?: ById<Category>;
  /** Needs the category's id as its key. */
  renderChip: (category: Category, remove: () => void) => ReactElement;
  /**
   * Receives the whole selection, which replaces the former one, and not just the ids that were
   * added.
   */
  onChange: (categoryIds: readonly Id[]) => void;
  onRemove: (category: Category) => void;
};

/** A tip's categories, and the way to more of them. */
export function CategoriesField({ tip, design, categories, renderChip, onChange, onRemove }: Props) {
  const t = useTranslation();
  // The dialog is mounted only while this is true, so each opening starts again from the tip's
  // current ids.
  const [showCategoryModal, setShowCategoryModal] = useState(false);
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{t('global-user:tipsEdit.content.categories')}</Text>
      <View style={styles.chips}>
        {getTipCategories(categories, tip).map((category) => renderChip(category, () => onRemove(category)))}
      </View>
      <RoundedButton
        look="secondary"
        text={t('global-user:tipsEdit.content.addCategories')}
        onPress={() => setShowCategoryModal(true)}
        btnStyle={styles.add}
      />
      {showCategoryModal && (
        <CategoryMultiChooserModal
          design={design}
          categories={categories}
          selectedCategories={tip._categoryIds}
          onValidate={(categoryIds) => {
            // The dialog does not hide itself, so this has to be reset on validation. Without it
            // the dialog would stay mounted over the form.
            setShowCategoryModal(false);
            onChange(categoryIds);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 10 },
  label: { fontSize: 16, fontWeight: 'bold', color: bodyText },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  add: { alignSelf: 'flex-start', paddingHorizontal: 16 },
});
