/*
 * Lists the user's communities and stores the chosen one as the `groupId` of the feed filter, from
 * which the active row is read back. A longer list also gets a search field and a fade at its
 * lower edge. The search text is local state and narrows the rows shown, without touching the
 * stored choice. Each row is marked when its feed has an action the user has not seen.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFilters } from '#/models/app-context/filters';
import type { Design } from '#/models/design/design';
import { hasSawAction } from '#/models/feed/seen';
import { getActionsByFeed, getLastActionSeenByFeed } from '#/models/feed/selectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import type { Id } from '#/models/types';
import { filterGroupsByNameSearch, getFluxUserGroups } from '#/models/user/communities';
import { updateFilter } from '#/services/app-context/filters';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { FilterItemList } from '#/views/components/filters/FilterItemList';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { SearchInput } from '#/views/components/search/SearchInput';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { darkGrey300 } from '#/views/components/theme/palette';

type Props = { design: Design; hideCloseIcon?: boolean; style?: StyleProp<ViewStyle> };

/**
 * Eight groups show without a search field; the ninth brings it in.
 */
const MAX_GROUPS_WITHOUT_SEARCH = 8;
/**
 * Also the bottom padding of a long list, so that the last row can be scrolled clear of the fade.
 * The two must stay equal.
 */
const FADE_HEIGHT = 24;

/** Chooses the community whose feed is shown. */
export function TimelineGroupChooser({ design, hideCloseIcon, style }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState('');
  const groups = useAppSelector(getFluxUserGroups);
  const groupId = useAppSelector((state) => getFilters(state, FILTER_KEYS.FEED).groupId);
  const actionsByFeed = useAppSelector(getActionsByFeed);
  const lastSeenByFeed = useAppSelector(getLastActionSeenByFeed);
  // Counts all groups, not those that match. Otherwise typing a search that leaves three rows
  // would take away the field being typed in.
  const isLong = groups.length > MAX_GROUPS_WITHOUT_SEARCH;

  // The filter list works with value and label pairs, so the group's id becomes the value that is
  // later stored.
  const options = filterGroupsByNameSearch(groups, search).map(({ _id, title }) => ({ value: _id, label: title }));
  // Compares the last action seen in a feed with the first one in its list. The optional chaining
  // covers a feed that has not been loaded or has no actions, in which case undefined is compared.
  const hasNews = (id: Id) => !hasSawAction(lastSeenByFeed[id], actionsByFeed[id]?.[0]?._id);

  // The outer `ScrollView` does the scrolling, so it is turned off in the inner list;
  // `nestedScrollEnabled` lets it work inside a scrolling parent on Android.
  return (
    <View style={style}>
      <SectionTitle
        title={t('global-user:groups.filter')}
        additionalText={t('global-user:groups.nbrOfGroups', { count: groups.length })}
        additionalTextColor={darkGrey300}
        barColor={design.mainColor}
      />
      {isLong && (
        <SearchInput value={search} onChange={setSearch} onReset={() => setSearch('')} style={styles.search} />
      )}
      <View>
        <ScrollView nestedScrollEnabled style={styles.list}>
          <FilterItemList
            scrollEnabled={false}
            filters={options}
            activeValue={groupId}
            design={design}
            hideCloseIcon={hideCloseIcon}
            showItemPastille={({ value }) => hasNews(String(value))}
            onFilterChange={(value) =>
              dispatch(updateFilter({ filterKey: FILTER_KEYS.FEED, filter: 'groupId', value }))
            }
            contentContainerStyle={[styles.rows, isLong && styles.aboveFade]}
          />
        </ScrollView>
        {isLong && <WhiteFade height={FADE_HEIGHT} />}
      </View>
    </View>
  );
}

/**
 * Beyond a height of 270 the rows scroll; a shorter list takes just the room it needs.
 */
const styles = StyleSheet.create({
  search: { marginTop: 10 },
  list: { maxHeight: 270 },
  rows: { paddingTop: 10 },
  aboveFade: { paddingBottom: FADE_HEIGHT },
});
