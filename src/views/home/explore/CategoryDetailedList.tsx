/*
 * Turns the categories into a virtualised list of cards, large or small by screen. The content is
 * first split by category and the categories left with nothing are dropped; each remaining entry
 * holds a category with its own content, which is spread into the card as props. The scroll value
 * is handed to the list so that the caller can follow it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type Animated, StyleSheet, View } from 'react-native';
import type { Categories, Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { scrollFeed } from '#/views/components/lists/scrollFeed';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { CategoryDetailedLargeItem } from './CategoryDetailedLargeItem';
import { CategoryDetailedSmallItem } from './CategoryDetailedSmallItem';
import { CategoryEmptyContent } from './CategoryEmptyContent';
import type { Content } from './categoryContent';
import { getCategoryContent, hasContent } from './categoryContent';

type Props = Content & {
  categories: Categories;
  design: Design;
  isLarge: boolean;
  onItemPress: (category: Category) => void;
  scrollAnimation?: Animated.Value;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A card for each category that has something under the filters. */
export function CategoryDetailedList({
  categories,
  design,
  isLarge,
  onItemPress,
  scrollAnimation,
  contentContainerStyle,
  ...content
}: Props) {
  // Two different components: a change of `isLarge` mounts the cards anew, and state held within
  // them starts afresh.
  const Card = isLarge ? CategoryDetailedLargeItem : CategoryDetailedSmallItem;
  // The split must come before the filter, since `hasContent` judges the part that belongs to the
  // category. If nothing is left, the list falls back to its empty component.
  const cards = categories
    .map((category) => ({ category, ...getCategoryContent(content, category) }))
    .filter(hasContent);
  return (
    <UniversalFlatlist
      {...scrollFeed(scrollAnimation)}
      data={cards}
      keyExtractor={({ category }) => category._id}
      initialNumToRender={isLarge ? 3 : 4}
      maxToRenderPerBatch={isLarge ? 5 : 4}
      windowSize={5}
      bounces={false}
      overScrollMode="never"
      contentContainerStyle={contentContainerStyle}
      // Tips alone must not pass for the whole catalogue.
      ListHeaderComponent={
        cards.length > 0 && content.lessons.length === 0 ? <UnlessMissing needs={['lessons']} /> : null
      }
      ListEmptyComponent={CategoryEmptyContent}
      renderItem={({ item, index }) => (
        <View style={[isLarge ? index > 0 && styles.following : styles.small]}>
          <Card {...item} design={design} onPress={onItemPress} />
        </View>
      )}
    />
  );
}

/**
 * Small cards have 6 above and below, thus 12 between two of them; large ones have 20 above each
 * but the first.
 */
const styles = StyleSheet.create({
  small: { paddingVertical: 6, paddingHorizontal: 2 },
  following: { paddingTop: 20 },
});
