import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { BackButton } from '#/views/components/page/header/BackButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { RoundedSearchInput } from '#/views/components/search/RoundedSearchInput';
import { SearchField } from '#/views/components/search/SearchField';
import { elevationStyles } from '#/views/components/theme/elevation';
import { FilterButton } from '../filters/FilterButton';
import { FilterModal } from '../filters/FilterModal';

type Props = {
  /** On a desktop, where the filters stand in the sidebar. */
  isLarge: boolean;
  design: Design;
  nbFilters: number;
  nbLessons: number;
  hideTypeFilter?: boolean;
  searchValue: string;
  seachPlaceholder?: string;
  onSearchChange: (text: string) => void;
  onSearchReset: () => void;
  onSearchSubmit?: () => void;
  onSearchFocus?: () => void;
  onBackPress?: () => void;
};

export function LessonSearchHeader(props: Props) {
  const { isLarge, design, nbFilters, nbLessons, hideTypeFilter } = props;
  const [showsFilters, setShowsFilters] = useState(false);
  const field = {
    value: props.searchValue,
    placeholder: props.seachPlaceholder,
    onChange: props.onSearchChange,
    onReset: props.onSearchReset,
    onSubmit: props.onSearchSubmit,
    onFocus: props.onSearchFocus,
  };

  return (
    <HeaderContainer>
      <BackButton color={design.mainColor} onPress={props.onBackPress} style={styles.side} />
      <View accessibilityRole="search" style={styles.middle}>
        {isLarge ? (
          <RoundedSearchInput {...field} design={design} style={styles.largeField} />
        ) : (
          <SearchField {...field} style={styles.field} />
        )}
      </View>
      {isLarge ? (
        <View style={styles.side} />
      ) : (
        <FilterButton
          design={design}
          count={nbFilters}
          onPress={() => setShowsFilters(true)}
          style={styles.side}
          iconStyle={styles.icon}
          badgeStyle={styles.badge}
        />
      )}
      {showsFilters && (
        <FilterModal
          filterKey={FILTER_KEYS.SEARCH}
          {...{ design, nbLessons, hideTypeFilter }}
          onClose={() => setShowsFilters(false)}
        />
      )}
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({
  side: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  middle: { flex: 1, alignItems: 'center' },
  field: { maxWidth: 400 },
  largeField: { width: 480 },
  icon: { width: 18, height: 18 },
  badge: { position: 'absolute', top: 5, right: 5, width: 16, height: 16, ...elevationStyles.lvl2 },
});
