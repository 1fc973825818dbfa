/*
 * Renders a ranking as a list of rows, giving each row the shared design, size and press handler
 * and marking the one whose user id equals that of `actualUser`.
 */
import type { ComponentProps } from 'react';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Rankings, ScoreboardRow } from '#/models/ranking/score';
import type { Id, Maybe } from '#/models/types';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { RankingItem, type RankingItemProps } from './RankingItem';

export type RankingListProps = {
  rankings: Maybe<Rankings>;
  design: RankingItemProps['design'];
  /** Whose row stands out. */
  actualUser?: { readonly _id?: Maybe<Id> };
  disableItems?: boolean;
};

/**
 * Callers may pass the list's other props, but not the data or the row renderer, which are set
 * here.
 */
type Props = RankingListProps &
  Omit<ComponentProps<typeof UniversalFlatlist<ScoreboardRow>>, 'data' | 'renderItem'> & {
    itemSize?: RankingItemProps['size'];
    onItemPress?: RankingItemProps['onPress'];
  };

/**
 * The order of props matters: the caller's `list` can override the hidden scroll indicator, but
 * not what follows it. A row without a user id is keyed by its index.
 */
export function RankingItemList({ rankings, design, actualUser, disableItems, itemSize, onItemPress, ...list }: Props) {
  return (
    <UniversalFlatlist
      showsVerticalScrollIndicator={false}
      {...list}
      data={rankings ?? EMPTY_LIST}
      keyExtractor={(row, index) => row._userId ?? String(index)}
      renderItem={({ item }) => (
        <RankingItem
          user={item}
          design={design}
          size={itemSize}
          disabled={disableItems}
          onPress={onItemPress}
          isCurrentUser={item._userId === actualUser?._id}
        />
      )}
    />
  );
}
