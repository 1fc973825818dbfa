/*
 * Shows a given set of lessons without filters, choosing its form by screen size. The options in
 * `list` are common to both forms, so the title, the padding and the empty state stay the same
 * whichever is shown. `scrollAnimation` goes straight to the card list, while for rows it is wired
 * to the scroll event here. An empty list shows `NothingYet`, which tells loading from having no
 * lessons.
 */
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Lessons } from '#/models/lessons/lesson';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER } from '#/views/components/animation/animationValues';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonDetailedCardList, NoLessons } from '../lessons/cards/LessonDetailedCardList';
import { lessonKey } from '../lessons/cards/listProps';
import { ITEM_HEIGHT, LessonItem } from '../lessons/rows/LessonItem';

type Props = { lessons: Lessons; title?: string; paddingTop: number; scrollAnimation?: Animated.Value };

/**
 * Serves both `getItemLayout` and the wrapper around each row. The wrapper forces this height, so
 * the computed positions hold whatever the row draws: row 3 begins three heights after row 0.
 */
const ROW_HEIGHT = ITEM_HEIGHT + 6;

/** Any number of lessons: cards on a large screen, rows on a small one. */
export function PlainLessonList({ lessons, title, paddingTop, scrollAnimation }: Props) {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const activities = useAppSelector(getLessonsActivities);
  const list = {
    windowSize: 5,
    ListEmptyComponent: NothingYet,
    contentContainerStyle: [styles.content, { paddingTop }],
    ListHeaderComponent: title ? (
      <SectionTitle title={title} barColor={design.mainColor} containerStyle={styles.title} />
    ) : null,
  };

  // All hooks have to stay above this return, since the screen's size can change between two
  // renders.
  if (isLarge) return <LessonDetailedCardList {...list} {...{ lessons, design, scrollAnimation }} />;

  // Writes the vertical offset into the caller's value without a handler in between. Without
  // `scrollAnimation` this is undefined and the list reports no scrolling.
  const onScroll =
    scrollAnimation &&
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollAnimation } } }], { useNativeDriver: NATIVE_DRIVER });
  return (
    <UniversalFlatlist
      {...list}
      data={lessons}
      keyExtractor={lessonKey}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialNumToRender={14}
      bounces={false}
      useAnimations
      onScroll={onScroll}
      scrollEventThrottle={16}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <LessonItem
            lesson={item}
            lessonActivity={getLessonActivity(activities, item._id)}
            mainColor={design.mainColor}
            bottomBorder
          />
        </View>
      )}
    />
  );
}

/**
 * Stands at module level because the list takes it as a component type. Defined inside
 * `PlainLessonList` it would be a new type on every render, and would be mounted afresh each time.
 */
function NothingYet() {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // Selected here and not in the list, so that a change of status doesn't by itself render the
  // rows again.
  const isLoading = useAppSelector((state) => state.loadingStatus.lessons === 'loading');
  if (!isLoading) return <NoLessons />;
  return <ActivityIndicator aria-label={t('global-user:loading')} color={mainColor} style={styles.loader} />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 30 },
  title: { marginBottom: 16 },
  loader: { padding: 24 },
  row: { height: ROW_HEIGHT },
});
