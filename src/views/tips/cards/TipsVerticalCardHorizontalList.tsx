import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { type ListTitle, TitledList } from '#/views/components/lists/TitledList';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { TipsVerticalCardItem } from './TipsVerticalCardItem';
import type { TipPressHandler } from './useOpenTip';

type Props = Omit<ComponentProps<typeof UniversalFlatlist<Tip>>, 'data' | 'renderItem'> & {
  tips: readonly Tip[];
  design: Design;
  onItemPress?: TipPressHandler;
  maxNbrOfItems?: number;
};

export function TipsVerticalCardHorizontalList({ tips, design, onItemPress, maxNbrOfItems, ...list }: Props) {
  return (
    <UniversalFlatlist
      horizontal
      data={tips.slice(0, maxNbrOfItems)}
      keyExtractor={({ _id }, index) => _id || String(index)}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={3}
      renderItem={({ item, index }) => (
        <TipsVerticalCardItem tip={item} design={design} onPress={onItemPress} style={index > 0 && styles.following} />
      )}
      {...list}
      contentContainerStyle={[styles.roomForShadows, list.contentContainerStyle]}
    />
  );
}

type TitledProps = Props & ListTitle & { containerStyle?: StyleProp<ViewStyle> };

export function TipsVerticalCardHorizontalListWithTitle(props: TitledProps) {
  const { title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, ...rest } = props;
  const { containerStyle, onShowMorePress, hideShowMore, ...list } = rest;
  const t = useTranslation();
  return (
    <TitledList
      {...{ titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor }}
      onShowMorePress={onShowMorePress}
      hideShowMore={hideShowMore}
      title={title || t('global-user:tipsWord')}
      count={list.tips.length}
      maxNbrOfItems={list.maxNbrOfItems}
      style={containerStyle}
    >
      <TipsVerticalCardHorizontalList {...list} />
    </TitledList>
  );
}

const styles = StyleSheet.create({
  roomForShadows: { padding: 2, paddingBottom: 4 },
  following: { marginLeft: 10 },
});
