/*
 * Lists lessons vertically as detailed cards, with an optional title above them. It joins each
 * lesson with its activity and the categories from the store, so callers need to pass only the
 * lessons and the design. Rows have a fixed pitch, which lets the list compute positions without
 * measuring. The titled form builds a header and hands the remaining props to the plain form.
 */
import { createElement, isValidElement } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { useAppSelector } from '#/store/hooks';
import { scrollFeed } from '#/views/components/lists/scrollFeed';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { UnlessMissing } from '../../lists/UnlessMissing';
import { LESSON_ITEM_HEIGHT, LessonDetailedCardItem } from './LessonDetailedCardItem';
import { type LessonListProps, type ListTitleProps, lessonKey } from './listProps';

type Props = LessonListProps & {
  /** Follows the list's vertical offset. */
  scrollAnimation?: Animated.Value;
};

/**
 * 180 for the card plus a gap of 20, so 200. getItemLayout and styles.row must both use it, or the
 * computed offsets drift away from the drawn rows.
 */
const ROW_HEIGHT = LESSON_ITEM_HEIGHT + 20;

/**
 * The caller's remaining props are spread last and so override the defaults here, such as
 * initialNumToRender or ListEmptyComponent. Undefined lessons become the shared empty list, which
 * keeps lessons.length valid. Every row but the last gets the fixed height, so no gap trails the
 * list.
 */
export function LessonDetailedCardList({ lessons = EMPTY_LIST, design, onItemPress, scrollAnimation, ...list }: Props) {
  const activities = useAppSelector(getLessonsActivities);
  const categories = useAppSelector(getCategoriesById);

  return (
    <UniversalFlatlist
      data={lessons}
      keyExtractor={lessonKey}
      getItemLayout={getItemLayout}
      initialNumToRender={8}
      maxToRenderPerBatch={6}
      bounces={false}
      windowSize={5}
      {...scrollFeed(scrollAnimation)}
      ListEmptyComponent={NoLessons}
      renderItem={({ item, index }) => (
        <View style={index < lessons.length - 1 && styles.row}>
          <LessonDetailedCardItem
            lesson={item}
            lessonActivity={getLessonActivity(activities, item._id)}
            design={design}
            categories={categories}
            onPress={onItemPress}
          />
        </View>
      )}
      {...list}
    />
  );
}

/**
 * An empty title falls back to the translated default, just as a missing one does.
 */
export function LessonDetailedCardListWithTitle(props: Props & ListTitleProps) {
  const { title, titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor, ...list } = props;
  const t = useTranslation();
  // A list header may be an element or a component. An element, or nothing, is rendered as it
  // stands, while a component is turned into an element first. This keeps the caller's header
  // above the title instead of losing it when ListHeaderComponent is set below.
  const ownHeader = list.ListHeaderComponent;
  const header = (
    <>
      {!ownHeader || isValidElement(ownHeader) ? ownHeader : createElement(ownHeader)}
      <TitleWithShowMore
        {...{ titleStyle, titleContainerStyle, TitleComponent, subtitle, subtitleColor }}
        title={title || t('global-user:allLessons')}
        barColor={list.design.mainColor}
        containerStyle={styles.title}
      />
    </>
  );
  return <LessonDetailedCardList {...list} ListHeaderComponent={header} />;
}

export function NoLessons() {
  const t = useTranslation();
  return (
    <UnlessMissing needs={['lessons']}>
      <Text style={styles.empty}>{t('global-user:lesson.noLessons')}</Text>
    </UnlessMissing>
  );
}

/**
 * Row 3 starts at 3 * 200 = 600.
 */
const getItemLayout = (_: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT },
  title: { marginBottom: 20 },
  empty: { padding: 24, fontSize: 15, textAlign: 'center', color: darkGrey300 },
});
