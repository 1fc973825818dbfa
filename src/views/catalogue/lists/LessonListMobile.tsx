/*
 * Lays out the lesson list under a filter bar that slides away as the learner scrolls. One
 * animated value ties the two together: whichever list is shown writes its offset into it, and
 * `slide` turns that into the bar's movement. Tablet mode shows cards that carry the title;
 * otherwise there are plain rows, and the title stands in the header alone. The lessons arrive
 * already filtered, and their number is passed to the bar.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { goBack } from '#/navigation/navigationService';
import { useAppSelector } from '#/store/hooks';
import { useAnimationValue } from '#/views/components/animation/animationValues';
import { useScrollTranslateYAnimation } from '#/views/components/animation/scrollAnimations';
import { CloseHeader } from '#/views/components/page/header/CloseHeader';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { FILTER_BAR_HEIGHT, FilterChooserBarWithFilterKey } from '../filters/FilterChooserBarWithFilterKey';
import { useFilters } from '../filters/useFilters';
import { LessonDetailedCardListWithTitle } from '../lessons/cards/LessonDetailedCardList';
import { getLessonFilterLabel } from '../lessons/lessonLabels';
import { LessonItemList } from './LessonItemList';
import type { LessonListPageProps } from './lessonListProps';

/** For phones and tablets. Its cross clears the filters; the system's way back keeps them. */
export function LessonListMobile({ headerTitle, lessons, tabletteMode, filterKey, hideCategory }: LessonListPageProps) {
  const t = useTranslation();
  const design = useDesign();
  const hasLessonTypes = useAppSelector(hasLxpOption);
  // It has to be the key that the bar gets too, so that `reset` clears the filters shown there.
  const { filters, reset } = useFilters(filterKey);
  const scrollAnimation = useAnimationValue(0);
  // Over the first `FILTER_BAR_HEIGHT` of scrolling, the bar is moved up by that same height,
  // which takes it out of the body.
  const slide = useScrollTranslateYAnimation({
    animationValue: scrollAnimation,
    from: 0,
    to: FILTER_BAR_HEIGHT,
    translateValue: -FILTER_BAR_HEIGHT,
  });
  // Only a missing title falls back to the label of the order; an empty string is kept.
  const title = headerTitle ?? getLessonFilterLabel(filters.social, t);

  const close = () => {
    reset();
    goBack();
  };

  return (
    <View style={styles.page}>
      <CloseHeader design={design} title={title} onPress={close} />
      <View style={styles.body}>
        <FilterChooserBarWithFilterKey
          {...{ filterKey, design, hideCategory }}
          hideTypeFilter={!hasLessonTypes}
          nbLessons={lessons.length}
          style={[styles.bar, slide]}
        />
        {tabletteMode ? (
          <LessonDetailedCardListWithTitle
            {...{ lessons, title, design, scrollAnimation }}
            contentContainerStyle={styles.cards}
          />
        ) : (
          <LessonItemList
            {...{ lessons, scrollAnimation }}
            mainColor={design.mainColor}
            showLessonType={hasLessonTypes}
            contentContainerStyle={styles.rows}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The bar is positioned absolutely and takes no room, so both lists begin with a top padding of 66
 * to clear it. `overflow: 'hidden'` on the body cuts the bar off as it slides up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  body: { flex: 1, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, zIndex: 1, paddingTop: 16 },
  cards: { paddingTop: 66, paddingBottom: 20, paddingHorizontal: 30 },
  rows: { paddingTop: 66, paddingBottom: 16, paddingHorizontal: '4%' },
});
