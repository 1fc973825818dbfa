/*
 * Offers the categories as a searchable list in which one can be chosen, or the current choice
 * cleared. `ChooserFrame` does the searching and closing, and `CategoryChooserItem` draws the
 * rows. A press runs through the frame's `close`, so `onChoose` gets the category or null once the
 * card has gone.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { useDesign } from '../theme/useDesign';
import { CategoryChooserItem } from './CategoryChooserItem';
import { ChooserFrame } from './ChooserFrame';

/** `categories` come in the order of the tree: each parent before its children. */
export function CategoryChooserModal({
  categories,
  activeCategoryId,
  onChoose,
  onClose,
}: PortalProps['category-modal']) {
  const t = useTranslation();
  const design = useDesign();
  return (
    <ChooserFrame
      label={t('global-user:catalog.filterModal.categories.title')}
      entries={categories}
      keyOf={(category) => category._id}
      nameOf={(category) => category.name}
      maxWidth={420}
      contentStyle={styles.content}
      onClose={onClose}
      renderRow={(category, index, close) => {
        // With 'a' as the active id, the row 'a' is selected and active, and a row with 'a' among
        // its `_parentIds` is active only. `index` counts the rows that the search has left.
        const isSelected = category._id === activeCategoryId;
        return (
          <CategoryChooserItem
            category={category}
            design={design}
            isFirst={index === 0}
            isSelected={isSelected}
            isActive={isSelected || category._parentIds?.some((id) => id === activeCategoryId)}
            onPress={(choice) => close(() => onChoose(choice))}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
