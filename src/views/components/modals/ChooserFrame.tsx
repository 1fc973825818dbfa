/*
 * Lays out a chooser's card and owns its search text and its closing, while the caller supplies
 * the entries and draws the rows. The text typed filters the entries by name, and the rows found
 * go to `renderRow` together with `close`. Rows and backdrop share that one `close`, so whichever
 * is pressed first decides which callback runs.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { searchEqual } from '#/models/helpers/search';
import { SearchInput } from '../search/SearchInput';
import { Text } from '../text/Text';
import { darkGrey300 } from '../theme/palette';
import { RisingCard } from './RisingCard';
import { type ModalTransition, RISING_CARD, useModalTransition } from './useModalTransition';

type Props<Entry> = {
  label: string;
  entries: readonly Entry[];
  /**
   * An entry without a key falls back to its place in the list.
   */
  keyOf: (entry: Entry) => string | undefined;
  nameOf: (entry: Entry) => string | undefined;
  /**
   * A row must pass its callback to `close` if it is to run after the closing animation.
   */
  renderRow: (entry: Entry, index: number, close: ModalTransition['close']) => ReactElement;
  /** Stands above the search box and the list. */
  renderHeader?: (dismiss: () => void) => ReactElement;
  maxWidth: number;
  contentStyle?: StyleProp<ViewStyle>;
  onClose: () => void;
};

/**
 * 15 entries show no search box; 16 do.
 */
const MOST_ENTRIES_WITHOUT_SEARCH = 15;

/** The card of a chooser: a list, and a search box if the list is long. */
export function ChooserFrame<Entry>({
  label,
  entries,
  keyOf,
  nameOf,
  renderRow,
  renderHeader,
  maxWidth,
  contentStyle,
  onClose,
}: Props<Entry>) {
  const t = useTranslation();
  const transition = useModalTransition(RISING_CARD);
  const { close, isClosed } = transition;
  const [searchText, setSearchText] = useState('');
  // Stands after the hooks, whose number must not change between renders. The card stays away even
  // if the parent is slow to unmount it.
  if (isClosed) return null;

  // Goes by all entries, not by those found, or the box would vanish as soon as a search left 15
  // or fewer.
  const isSearchable = entries.length > MOST_ENTRIES_WITHOUT_SEARCH;
  const found = searchText ? entries.filter((entry) => searchEqual(nameOf(entry), searchText)) : entries;
  // Does nothing once a row has been chosen, so `onClose` does not follow `onChoose`.
  const dismiss = () => close(onClose);

  return (
    <RisingCard label={label} transition={transition} onDismiss={dismiss} style={[styles.card, { maxWidth }]}>
      {renderHeader?.(dismiss)}
      {isSearchable && (
        <SearchInput
          value={searchText}
          onChange={setSearchText}
          onReset={() => setSearchText('')}
          style={styles.search}
        />
      )}
      <FlatList
        // Each search starts at the top.
        key={searchText}
        data={found}
        keyExtractor={(entry, index) => keyOf(entry) ?? String(index)}
        renderItem={({ item, index }) => renderRow(item, index, close)}
        ListEmptyComponent={searchText ? <Text style={styles.empty}>{t('global-user:search.noResults')}</Text> : null}
        initialNumToRender={15}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={[{ paddingTop: isSearchable ? 10 : 20, paddingBottom: 12 }, contentStyle]}
      />
    </RisingCard>
  );
}

/**
 * The fixed share of the height keeps the card from shrinking as a search finds less; `RisingCard`
 * still caps it at 500.
 */
const styles = StyleSheet.create({
  card: { height: '95%' },
  search: { width: 'auto', marginTop: 16, marginHorizontal: 16 },
  list: { width: '100%', height: 400 },
  empty: { padding: 30, fontSize: 15, lineHeight: 21, textAlign: 'center', color: darkGrey300 },
});
