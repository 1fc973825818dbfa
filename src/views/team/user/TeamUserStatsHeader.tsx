/*
 * Switches a page header between a title with a back button and a search field. Whether the field
 * is open is local state, while the text belongs to the parent, which filters with it. The button
 * at the end is the same in both modes and changes its icon and label.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { NavSearchIcon } from '#/views/components/icons/NavSearchIcon';
import { BackButton } from '#/views/components/page/header/BackButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { HeaderTitle } from '#/views/components/page/header/headerParts';
import { SearchField } from '#/views/components/search/SearchField';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = { title: string; placeholder: string; search: string; onSearch: (text: string) => void };

/** A title, which gives way to a search field. Closing the field ends the search. */
export function TeamUserStatsHeader({ title, placeholder, search, onSearch }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // Apart from the text: the field can be open and still empty.
  const [isSearching, setIsSearching] = useState(false);

  // Runs on opening and on closing. Clearing the text matters on closing, since a filter left
  // behind would go on hiding tracks with no field to show why.
  const toggle = () => {
    setIsSearching(!isSearching);
    onSearch('');
  };

  // The back button is absent during a search, so the cross is the way out of it. The placeholder
  // doubles as the label of the search button.
  return (
    <HeaderContainer>
      {isSearching ? (
        <SearchField autoFocus placeholder={placeholder} value={search} onChange={onSearch} style={styles.field} />
      ) : (
        <>
          <BackButton color={mainColor} />
          <HeaderTitle title={title} />
        </>
      )}
      <IconButton
        Icon={isSearching ? CloseIcon : NavSearchIcon}
        accessibilityLabel={isSearching ? t('global-user:close') : placeholder}
        fill={mainColor}
        hitSlop={0}
        onPress={toggle}
        iconStyle={isSearching && styles.cross}
        style={styles.button}
      />
    </HeaderContainer>
  );
}

/**
 * The button is already 50 by 50, which is why its `hitSlop` is 0.
 */
const styles = StyleSheet.create({
  field: { flex: 1, width: 'auto', marginLeft: 16 },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 16, height: 16 },
});
