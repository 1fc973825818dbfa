/*
 * Shows the ranking in a modal layer whose header switches between a title and a search field. The
 * typed text is local state and filters the rows on each render, so the rankings passed in are
 * left as they are. Pressing a row closes the modal and goes to that user's profile.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScoreboardRow } from '#/models/ranking/score';
import { filterRankingsBySearchValue } from '#/models/ranking/selectors';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { View as AnimatableView } from '#/views/components/animation/animatable';
import { IconButton } from '#/views/components/buttons/IconButton';
import { useTogglePress } from '#/views/components/buttons/useTogglePress';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { NavSearchIcon } from '#/views/components/icons/NavSearchIcon';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { SearchField } from '#/views/components/search/SearchField';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { RankingItemList, type RankingListProps } from '../RankingItemList';

type Props = RankingListProps & { onClose: () => void; onSearch?: (text: string) => void };

/** The whole ranking over the screen, with a search by name. */
export function RankingModal({ rankings, onClose, onSearch, ...list }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [searchText, setSearchText] = useState('');
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const title = t('global-user:ranking.title');

  // The text is emptied in both directions, so the field never opens with the words of an earlier
  // search.
  const toggleSearch = () => {
    setIsSearchOpen(!isSearchOpen);
    setSearchText('');
  };
  // For the button only; the back action calls `toggleSearch` directly.
  const pressToggle = useTogglePress(toggleSearch);
  // `onSearch` is an optional listener for typed text; the filtering here does not depend on it.
  const search = (text: string) => {
    setSearchText(text);
    onSearch?.(text);
  };
  // The modal is closed first, so that it does not stay over the profile page.
  const openProfile = ({ _userId }: ScoreboardRow) => {
    onClose();
    dispatch(pushUserProfilePage({ profileId: _userId }));
  };

  // Back leaves the search first and closes the modal only when no search is open. The close
  // button on the left exists only beside the title; during a search the right button turns into a
  // cross that ends the search, not the modal. Taps are persisted as "handled" so that a row
  // reacts to the first tap while the keyboard is up. The entrance animation is left out on the
  // web.
  return (
    <ModalLayer label={title} onBack={isSearchOpen ? toggleSearch : onClose} style={styles.modal}>
      <View style={[styles.header, elevationStyles.lvl3, isSearchOpen && styles.searching]}>
        {isSearchOpen ? (
          <SearchField
            autoFocus
            value={searchText}
            placeholder={t('global-user:ranking.searchUser')}
            onChange={search}
          />
        ) : (
          <>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <IconButton
              {...ICON}
              Icon={CloseIcon}
              accessibilityLabel={t('global-user:close')}
              onPress={onClose}
              style={styles.close}
            />
          </>
        )}
        <IconButton
          {...ICON}
          Icon={isSearchOpen ? CloseIcon : NavSearchIcon}
          accessibilityLabel={t(isSearchOpen ? 'global-user:cancel' : 'global-user:ranking.searchUser')}
          onPress={pressToggle}
          style={styles.toggle}
        />
      </View>
      <AnimatableView animation={Platform.OS === 'web' ? undefined : 'fadeInUp'} style={styles.list}>
        <RankingItemList
          {...list}
          rankings={filterRankingsBySearchValue(rankings, searchText)}
          onItemPress={openProfile}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
          ListEmptyComponent={<Text style={styles.nobody}>{t('global-user:ranking.noUserFound')}</Text>}
        />
      </AnimatableView>
    </ModalLayer>
  );
}

/**
 * Shared by both header buttons. It may stand below the component because it is read only when
 * that renders.
 */
const ICON = { fill: darkGrey500, hitSlop: 10, iconStyle: { width: 18, height: 18 } };

/**
 * An icon of 18 with paddings of 10 makes a button of 38, which a top of 6 centers in the header's
 * 50. With its right offset of 8 it takes up 46, so the padding of 50 during a search keeps the
 * field clear of it. The header's zIndex holds its shadow above the list, which is drawn later.
 */
const styles = StyleSheet.create({
  modal: { backgroundColor: white },
  header: { zIndex: 1, height: 50, justifyContent: 'center', padding: 10, backgroundColor: white },
  searching: { paddingRight: 50 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  close: { position: 'absolute', top: 6, left: 8, padding: 10 },
  toggle: { position: 'absolute', top: 6, right: 8, padding: 10 },
  list: { flex: 1 },
  rows: { paddingHorizontal: 12, paddingVertical: 16 },
  nobody: { fontSize: 16, textAlign: 'center', color: darkGrey500 },
});
