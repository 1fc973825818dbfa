/*
 * A dialog in which categories are ticked on and off in an alphabetical list. The choice is a
 * local draft, taken from the props when the dialog mounts, and it reaches the parent only through
 * `onValidate`. Closing the modal hands over the draft, whether by the button's animation or
 * otherwise, so there is no way to cancel. The parent has to unmount the dialog in that callback.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import { sortCategoryAlphabeticaly } from '#/models/categories/categoryLists';
import { getCategoriesById } from '#/models/categories/selectors';
import type { Design } from '#/models/design/design';
import { toList } from '#/models/helpers/collections';
import type { ById, Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { RippleTouchable } from '#/views/components/buttons/RippleTouchable';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { toggleState } from '#/views/components/buttons/toggleState';
import { CategoryTagIcon } from '#/views/components/icons/CategoryTagIcon';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300 } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  /** The organisation's, unless others are given. */
  categories?: ById<Category>;
  /**
   * Ids that match no listed category are kept: they have no row to press, so they come back in
   * `onValidate` untouched.
   */
  selectedCategories?: readonly Id[];
  /** The only way out of the dialog. The ids come in the order in which they were chosen. */
  onValidate: (categoryIds: readonly Id[]) => void;
};

export function CategoryMultiChooserModal({ design, categories, selectedCategories = [], onValidate }: Props) {
  const t = useTranslation();
  // Read even when `categories` is given, since a hook may not be called under a condition.
  const ownCategories = useAppSelector(getCategoriesById);
  // Only the first value counts. A change of `selectedCategories` while the dialog is open does
  // not alter the draft.
  const [selected, setSelected] = useState(selectedCategories);
  const title = t('global-user:category.chooseMultiple');
  // Adds an id at the end or takes it out, always as a new array. From ['a', 'b'], pressing 'a'
  // gives ['b'], and pressing it again gives ['b', 'a']: the order is that of the last choice, not
  // that of the list.
  const toggle = (id: Id) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);

  // If the portal fails, the ids given at first are handed back, so the parent closes the dialog
  // with the selection unchanged. The button only starts the closing animation and leaves it to
  // `onClose` to pass the draft on; calling `onValidate` there as well would report it twice. The
  // list needs `extraData`, because its rows depend on the draft, which is not part of `data`, and
  // they would otherwise not be drawn again after a press.
  return (
    <LoggedPortal name="category-multi-chooser" onFailure={() => onValidate(selectedCategories)}>
      <SimpleModal disableOverlay label={title} onClose={() => onValidate(selected)} containerStyle={styles.card}>
        {({ closeWithAnimation }) => (
          <>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <View style={styles.list}>
              <FlatList
                data={sortCategoryAlphabeticaly(toList(categories ?? ownCategories))}
                extraData={selected}
                keyExtractor={(category) => category._id}
                renderItem={({ item }) => (
                  <CategoryRow
                    category={item}
                    design={design}
                    isSelected={selected.includes(item._id)}
                    onPress={() => toggle(item._id)}
                  />
                )}
                initialNumToRender={12}
                contentContainerStyle={styles.rows}
              />
              <WhiteFade height={24} />
            </View>
            <RoundedButton
              look="primary"
              size="medium"
              text={t('global-user:validate')}
              onPress={closeWithAnimation}
              btnStyle={styles.validate}
            />
          </>
        )}
      </SimpleModal>
    </LoggedPortal>
  );
}

type RowProps = { category: Category; design: Design; isSelected: boolean; onPress: () => void };

/**
 * Tells its state by colour and through the props of `toggleState`. A category without an SVG of
 * its own gets the general tag icon, in the same fill.
 */
function CategoryRow({ category, design, isSelected, onPress }: RowProps) {
  const fill = isSelected ? design.mainColor : UNSELECTED;
  return (
    <RippleTouchable useForeground {...toggleState(isSelected)} onPress={onPress} style={styles.row}>
      {category.svgIcon ? (
        <SvgFromXml xml={category.svgIcon} fill={fill} style={styles.icon} />
      ) : (
        <CategoryTagIcon fill={fill} style={styles.icon} />
      )}
      <Text numberOfLines={1} style={[styles.name, isSelected && { color: design.mainColor }]}>
        {category.name}
      </Text>
    </RippleTouchable>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only when a row is
 * rendered, after the module has been evaluated.
 */
const UNSELECTED = '#C8C8C8';

/**
 * The card has a height of its own, so that the list with its `flex: 1` can fill what the title
 * and the button leave, and scroll there. The rows' bottom padding lets the last one be scrolled
 * nearly clear of the fade, which is 24 high. The negative outline offset draws a row's outline
 * inside its edges, where the list does not clip it.
 */
const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 420,
    height: '80%',
    maxHeight: 400,
    justifyContent: 'flex-start',
    paddingHorizontal: 0,
    paddingVertical: 16,
  },
  title: { paddingHorizontal: 20, paddingBottom: 12, fontSize: 17, fontWeight: 'bold', color: bodyText },
  list: { flex: 1 },
  rows: { paddingBottom: 20 },
  row: { flexDirection: 'row', height: 44, alignItems: 'center', gap: 12, paddingHorizontal: 20, outlineOffset: -2 },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, fontSize: 16, color: darkGrey300 },
  validate: { alignSelf: 'center', minWidth: 160, marginTop: 12 },
});
