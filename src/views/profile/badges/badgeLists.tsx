import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import { isBadgeActive } from '#/models/profile/badges';
import { type ListTitle, TitledList } from '#/views/components/lists/TitledList';
import { toEdges } from '#/views/components/lists/toEdges';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { CardGrid, type GridLook } from '../CardGrid';
import { BadgeItem } from './BadgeItem';

type Props = GridLook & {
  /** What is listed. `badges` only says which of them have been won. */
  badgeRules: readonly BadgeRule[];
  badges: readonly WonBadge[];
  allBadgesAreActive?: boolean;
  maxNbrOfItems?: number;
  /** What the page keeps free at its sides: a row runs through it. */
  side?: number;
};

export function BadgeHorizontalList(props: Props) {
  const row = toEdges(props.side ?? 0);
  return (
    <UniversalFlatlist
      horizontal
      data={props.badgeRules.slice(0, props.maxNbrOfItems)}
      keyExtractor={({ _id }) => _id}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      style={row.style}
      contentContainerStyle={[styles.row, row.contentContainerStyle, props.contentContainerStyle]}
      renderItem={({ item }) => <BadgeItem badge={item} isActive={isWon(item, props)} style={styles.tile} />}
    />
  );
}

export function BadgeVerticalRowList(props: Props) {
  return (
    <CardGrid
      items={props.badgeRules.slice(0, props.maxNbrOfItems)}
      columns={2}
      keyOf={({ _id }) => _id}
      renderCard={(rule) => <BadgeItem badge={rule} isActive={isWon(rule, props)} />}
      useBasicView={props.useBasicView}
      contentContainerStyle={props.contentContainerStyle}
    />
  );
}

export const BadgeHorizontalListWithTitle = withTitle(BadgeHorizontalList);
export const BadgeVerticalRowListWithTitle = withTitle(BadgeVerticalRowList);

function withTitle(List: typeof BadgeHorizontalList) {
  return function TitledBadges(props: Props & ListTitle) {
    const t = useTranslation();
    return (
      <TitledList
        {...props}
        title={props.title ?? t('global-user:menu-bar.badge.title')}
        count={props.badgeRules.length}
      >
        <List {...props} />
      </TitledList>
    );
  };
}

const isWon = (rule: BadgeRule, { badges, allBadgesAreActive }: Props) =>
  allBadgesAreActive || isBadgeActive(badges, rule);

const styles = StyleSheet.create({ row: { gap: 10, padding: 3 }, tile: { width: 200 } });
