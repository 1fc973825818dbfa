/*
 * Lists the groups in a bottom sheet and narrows them by name when there are many. Its only state
 * is the search text. A pressed row goes straight to `onGroupChange`, which does not close the
 * sheet by itself: the button that owns the sheet does so in its `choose`. A swipe or a press on
 * the overlay closes it and leaves the choice as it was.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { filterGroupsByNameSearch } from '#/models/user/communities';
import type { UserGroup } from '#/models/user/userGroup';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { SearchInput } from '#/views/components/search/SearchInput';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { useDesign } from '#/views/components/theme/useDesign';
import { GroupChooserItem } from './GroupChooserItem';

type Props = {
  groups: readonly UserGroup[];
  selectedGroup?: UserGroup;
  disableGroupRemoval?: boolean;
  /**
   * Gets undefined when the selected row is pressed again.
   */
  onGroupChange: (group: UserGroup | undefined) => void;
  onClose: () => void;
};

/**
 * With 11 groups there is still no search field; the twelfth brings it.
 */
const MAX_GROUPS_WITHOUT_SEARCH = 11;

export function GroupChooserModal({ groups, selectedGroup, disableGroupRemoval, onGroupChange, onClose }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const [search, setSearch] = useState('');
  const title = t('global-user:groups.filter');

  // With `handled`, a tap on a row chooses it even while the keyboard is open, instead of only
  // closing the keyboard. Without a selected group, no row's id matches and none is highlighted.
  return (
    <BottomSheet
      label={title}
      height={450}
      dragFromTopOnly
      keyboardAvoidingViewEnabled
      onSwipeClose={onClose}
      onOverlayPress={onClose}
    >
      <SectionTitle title={title} barColor={mainColor} containerStyle={styles.title} />
      {groups.length > MAX_GROUPS_WITHOUT_SEARCH && (
        <SearchInput value={search} onChange={setSearch} onReset={() => setSearch('')} style={styles.search} />
      )}
      <UniversalFlatlist
        data={filterGroupsByNameSearch(groups, search)}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <GroupChooserItem
            group={item}
            isSelected={item._id === selectedGroup?._id}
            disableGroupRemoval={disableGroupRemoval}
            onPress={onGroupChange}
          />
        )}
        initialNumToRender={10}
        maxToRenderPerBatch={5}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 8 },
  search: { width: 'auto', marginHorizontal: 20, marginVertical: 6 },
  rows: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 12 },
});
