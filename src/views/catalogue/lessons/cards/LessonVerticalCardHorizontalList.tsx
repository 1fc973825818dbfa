/*
 * Shows lessons as a sideways scrolling row of vertical cards, alone or under a title. Each card
 * gets its lesson's activity from the store, while the categories come from the caller. The titled
 * form splits its props: the texts, the show-more settings and the outer style go to TitledList,
 * the rest to the row inside it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { ById } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { type ListTitle, TitledList } from '#/views/components/lists/TitledList';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { LessonVerticalCardItem } from './LessonVerticalCardItem';
import { type LessonListProps, lessonKey } from './listProps';

type Props = LessonListProps & { categories?: ById<Category>; showLessonType?: boolean; maxNbrOfItems?: number };

/**
 * slice(0, undefined) keeps the whole list, so leaving out maxNbrOfItems means no limit; with 12
 * lessons and a limit of 5, five cards are drawn. The caller's props override the defaults, but
 * contentContainerStyle is set after the spread, to merge both styles and keep the room for
 * shadows.
 */
export function LessonVerticalCardHorizontalList(props: Props) {
  const { lessons, design, onItemPress, categories, showLessonType, maxNbrOfItems, ...list } = props;
  const activities = useAppSelector(getLessonsActivities);
  return (
    <UniversalFlatlist
      horizontal
      data={lessons?.slice(0, maxNbrOfItems)}
      keyExtractor={lessonKey}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      renderItem={({ item, index }) => (
        <LessonVerticalCardItem
          lesson={item}
          lessonActivity={getLessonActivity(activities, item._id)}
          design={design}
          categories={categories}
          showLessonType={showLessonType}
          onPress={onItemPress}
          style={index > 0 && styles.following}
        />
      )}
      {...list}
      contentContainerStyle={[styles.roomForShadows, list.contentContainerStyle]}
    />
  );
}

type TitledProps = Props & ListTitle & { containerStyle?: StyleProp<ViewStyle> };

export function LessonVerticalCardHorizontalListWithTitle(props: TitledProps) {
  const { title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, ...rest } = props;
  // maxNbrOfItems stays in list because the row needs it too. TitledList gets it beside the uncut
  // count, so 5 and 12 in the example above.
  const { containerStyle, onShowMorePress, hideShowMore, ...list } = rest;
  return (
    <TitledList
      {...{ title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor }}
      onShowMorePress={onShowMorePress}
      hideShowMore={hideShowMore}
      count={list.lessons?.length ?? 0}
      maxNbrOfItems={list.maxNbrOfItems}
      style={containerStyle}
    >
      <LessonVerticalCardHorizontalList {...list} />
    </TitledList>
  );
}

/**
 * A scrolling row clips at its edges, so the padding leaves space for the cards' shadows. The
 * margin applies from the second card on, which puts no gap before the first.
 */
const styles = StyleSheet.create({
  roomForShadows: { padding: 2, paddingBottom: 4 },
  following: { marginLeft: 12 },
});
