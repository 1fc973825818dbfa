/*
 * Lays contributors out in a vertical list of one or more columns, with either the horizontal or
 * the vertical card in each cell. Remaining list props go to the underlying list after the
 * defaults, so a caller can override windowSize or keyExtractor, but the type keeps data and
 * renderItem out of reach.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { Author } from '#/models/authors/author';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { ContributorHorizontalCardItem, ContributorVerticalCardItem } from './contributorCards';

type Props = Omit<ComponentProps<typeof UniversalFlatlist<Author>>, 'data' | 'renderItem'> & {
  contributors?: readonly Author[];
  /**
   * A plain flag, not a hook, despite its prefix.
   */
  useHorizontalCard?: boolean;
  onItemPress?: (contributor: Author) => void;
  /**
   * Sizes the cell around the card, such as 25% for four columns, while itemStyle goes to the card
   * itself.
   */
  itemWrapperStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

export function ContributorsMultiCardsRowsVerticalList(props: Props) {
  const { contributors, useHorizontalCard: isHorizontal, onItemPress, itemWrapperStyle, itemStyle, ...list } = props;
  // Both cards take the same props, and a missing onItemPress leaves them to open the profile
  // themselves.
  const Card = isHorizontal ? ContributorHorizontalCardItem : ContributorVerticalCardItem;
  return (
    <UniversalFlatlist
      // A list cannot change its number of columns.
      key={list.numColumns}
      data={contributors}
      keyExtractor={({ _id }, index) => _id || String(index)}
      windowSize={5}
      renderItem={({ item }) => (
        <View style={itemWrapperStyle}>
          <Card contributor={item} onPress={onItemPress} style={itemStyle} />
        </View>
      )}
      {...list}
    />
  );
}
