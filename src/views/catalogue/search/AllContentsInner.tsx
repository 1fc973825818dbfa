/*
 * Puts the content it is given on one scrolling page. The rows of tracks and tips form the header
 * of the lesson list, so they scroll away with it, and a row without items is left out. The three
 * titles come from the same helper, which works in the category when there is one. On a large
 * screen the lessons are detailed cards, otherwise plain items; both lists take the same set of
 * props.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Animated, StyleSheet } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import { getCategoriesById } from '#/models/categories/selectors';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { Tip } from '#/models/tips/tip';
import type { Tracks } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import type { ListHandle } from '#/views/components/lists/ScrollNavigationButtons';
import { toEdges } from '#/views/components/lists/toEdges';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { TipsVerticalCardHorizontalListWithTitle } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import { LessonDetailedCardListWithTitle } from '../lessons/cards/LessonDetailedCardList';
import { LessonItemList } from '../lists/LessonItemList';
import { TrackVerticalCardHorizontalListWithTitle } from '../tracks/cards/TrackVerticalCardHorizontalList';
import { NoResults } from './NoResults';

type Props = {
  lessons: Lessons;
  tracks: Tracks;
  tips: readonly Tip[];
  design: Design;
  /** Named in the titles. */
  category?: Category;
  isLarge: boolean;
  scrollAnimation?: Animated.Value;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle | null>;
};

/** Tracks and tips in a row each, over the list of lessons. */
export function AllContentsInner({ tracks, tips, design, category, isLarge, ...props }: Props) {
  const t = useTranslation();
  // The track cards get this list from the store and not props.lessons, so a search that narrows
  // the lessons does not narrow what the tracks are shown with.
  const lessonsAvailable = useAppSelector(getAllAvailableLessons);
  const categories = useAppSelector(getCategoriesById);
  // The list and the count in its subtitle both use this array, so they agree.
  const lessons = filterLessonsOnlyAvailableInTracks(props.lessons);
  const sizes = isLarge ? largeSizes : smallSizes;

  // With a category named "Safety" the title is the text of kind followed by "Safety" in the main
  // colour; without one it is the text of all. The subtitle arrives already translated, because
  // each kind has its own key for the count.
  const titled = (all: TextKey, kind: TextKey, subtitle: string) => ({
    title: category ? (
      <>
        {t(kind)} <Text style={{ color: design.mainColor }}>{category.name}</Text>
      </>
    ) : (
      t(all)
    ),
    titleStyle: sizes.title,
    subtitle,
    subtitleColor: darkGrey300,
  });

  const row = toEdges(isLarge ? DESKTOP_CONTAINER_PADDING : 16);
  // An element, not a component: a function defined here would be a new type at each render, and
  // the rows would be mounted afresh and lose their scroll position.
  const header = (
    <>
      {tracks.length > 0 && (
        <TrackVerticalCardHorizontalListWithTitle
          {...titled(
            'global-user:allTracks',
            'global-user:tracks_plural',
            t('global-user:trackNbr', { count: tracks.length }),
          )}
          {...{ tracks, categories, design }}
          lessons={lessonsAvailable}
          small={!isLarge}
          {...row}
          keyboardShouldPersistTaps="handled"
          containerStyle={sizes.section}
        />
      )}
      {tips.length > 0 && (
        <TipsVerticalCardHorizontalListWithTitle
          {...titled('global-user:allTips', 'global-user:tipsWord', t('global-user:tipNbr', { count: tips.length }))}
          {...{ tips, design }}
          {...row}
          keyboardShouldPersistTaps="handled"
          containerStyle={sizes.section}
        />
      )}
    </>
  );

  // The order matters: props still carries the lessons as they came in, and the filtered ones must
  // be spread over them. NoResults goes by the lessons alone, whatever the header holds. Taps are
  // 'handled' so that a card answers the first tap while the keyboard is up; as const keeps that
  // word a literal type.
  const list = {
    ...props,
    ...titled(
      'global-user:allLessons',
      'global-user:lessons_plural',
      t('global-user:lessonNbr', { count: lessons.length }),
    ),
    lessons,
    ListHeaderComponent: header,
    ListEmptyComponent: NoResults,
    keyboardShouldPersistTaps: 'handled',
  } as const;
  return isLarge ? (
    <LessonDetailedCardListWithTitle {...list} design={design} />
  ) : (
    <LessonItemList {...list} mainColor={design.mainColor} />
  );
}

/**
 * The two size sheets share their keys, so the component can pick one by isLarge and use it
 * without further checks.
 */
const smallSizes = StyleSheet.create({ title: { fontSize: 18, lineHeight: 20 }, section: { marginBottom: 24 } });

const largeSizes = StyleSheet.create({ title: { fontSize: 20, lineHeight: 22 }, section: { marginBottom: 30 } });
