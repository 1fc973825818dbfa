/*
 * Lists lessons as rows in a virtualized list, with an optional header, title and message for the
 * empty case. The props are split in steps: the title's go to `SectionTitle`, the row's to the row
 * component, and the remainder to `UniversalFlatlist`. That remainder is spread last, so a
 * caller's list prop replaces the default set here. `scrollAnimation` is fed through `scrollFeed`,
 * which lets the caller move other views along with the list.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { useAppSelector } from '#/store/hooks';
import { scrollFeed } from '#/views/components/lists/scrollFeed';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { NoLessons } from '../lessons/cards/LessonDetailedCardList';
import type { LessonListProps, ListTitleProps } from '../lessons/cards/listProps';
import { lessonKey } from '../lessons/cards/listProps';
import { ITEM_HEIGHT, LessonItem } from '../lessons/rows/LessonItem';
import type { LessonPressHandler } from '../lessons/useOpenLesson';

/**
 * The omitted props return below in this list's own form: `mainColor` instead of `design`,
 * `onPressItem` instead of `onItemPress`, and a header that is a node.
 */
type Props = Omit<LessonListProps, 'design' | 'onItemPress' | 'ListHeaderComponent'> &
  Omit<ListTitleProps, 'titleContainerStyle'> & {
    mainColor: string;
    showLessonType?: boolean;
    onPressItem?: LessonPressHandler;
    LessonItemComponent?: ComponentType<ComponentProps<typeof LessonItem>>;
    ListHeaderComponent?: ReactNode;
    customNoItemRenderer?: () => ReactNode;
    /** Follows the list's vertical offset. */
    scrollAnimation?: Animated.Value;
  };

/**
 * The 6 is the row's vertical margin of 3, above and below. Change it together with `styles.row`,
 * or the positions that `getItemLayout` gives drift further from the real rows with every index.
 */
const ROW_STEP = ITEM_HEIGHT + 6;

/** Any number of lessons, as rows of one height. */
export function LessonItemList(props: Props) {
  const { title, titleStyle, subtitle, subtitleColor, TitleComponent, ListHeaderComponent, ...rest } = props;
  const { lessons = EMPTY_LIST, mainColor, showLessonType, onPressItem, ...others } = rest;
  // These three are taken out so that the spread of `list` doesn't pass them to the list
  // component.
  const { LessonItemComponent, customNoItemRenderer, scrollAnimation, ...list } = others;
  // The activities are selected once here, and each row is given its own by lesson id. A
  // replacement for `LessonItem` has to take the same props.
  const activities = useAppSelector(getLessonsActivities);
  const Row = LessonItemComponent ?? LessonItem;

  return (
    <UniversalFlatlist
      {...scrollFeed(scrollAnimation)}
      data={lessons}
      keyExtractor={lessonKey}
      getItemLayout={getItemLayout}
      initialNumToRender={10}
      maxToRenderPerBatch={5}
      windowSize={5}
      bounces={false}
      overScrollMode="never"
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {(!!title || TitleComponent) && (
            <SectionTitle
              {...{ title, titleStyle, subtitle, subtitleColor, TitleComponent }}
              barColor={mainColor}
              containerStyle={styles.title}
            />
          )}
        </>
      }
      ListEmptyComponent={<View>{customNoItemRenderer ? customNoItemRenderer() : <NoLessons />}</View>}
      renderItem={({ item, index }) => (
        <Row
          lesson={item}
          lessonActivity={getLessonActivity(activities, item._id)}
          mainColor={mainColor}
          showLessonType={showLessonType}
          bottomBorder={index < lessons.length - 1}
          onPress={onPressItem}
          style={styles.row}
        />
      )}
      {...list}
    />
  );
}

const getItemLayout = (_: unknown, index: number) => ({ length: ROW_STEP, offset: ROW_STEP * index, index });

const styles = StyleSheet.create({ title: { marginBottom: 10 }, row: { marginVertical: 3 } });
