import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { ById } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { LessonVerticalCardItem } from '#/views/lesson-start/cards/LessonVerticalCardItem';
import { type LessonListProps, type ListTitleProps, lessonKey } from './listProps';

type Props = LessonListProps & { categories?: ById<Category>; showLessonType?: boolean; maxNbrOfItems?: number };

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

type TitledProps = Props &
  ListTitleProps & { containerStyle?: StyleProp<ViewStyle>; onShowMorePress?: () => void; hideShowMore?: boolean };

export function LessonVerticalCardHorizontalListWithTitle(props: TitledProps) {
  const { title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, ...rest } = props;
  const { containerStyle, onShowMorePress, hideShowMore, ...list } = rest;
  const count = list.lessons?.length ?? 0;
  const remaining = Math.max(0, count - (list.maxNbrOfItems ?? count));
  return (
    <View style={containerStyle}>
      <TitleWithShowMore
        {...{ title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, onShowMorePress }}
        barColor={list.design.mainColor}
        showMoreBtnTextColor={list.design.mainColor}
        hideShowMore={hideShowMore || remaining === 0}
        nbrOfRemainingItems={remaining}
        containerStyle={styles.title}
      />
      <LessonVerticalCardHorizontalList {...list} />
    </View>
  );
}

const styles = StyleSheet.create({
  roomForShadows: { padding: 2, paddingBottom: 4 },
  following: { marginLeft: 12 },
  title: { marginBottom: 10 },
});
