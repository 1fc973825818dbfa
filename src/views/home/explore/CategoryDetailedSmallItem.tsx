/*
 * Draws the narrow card of one category, with tabs as chips and a short preview of the active one.
 * The tab hook supplies the tabs and holds the choice, as it does for the wide card. Pressing the
 * card or its "show more" opens the category, while a chip changes the preview in place. The
 * previews have smaller limits here: four lessons, two tracks or four tips.
 */
import { StyleSheet, View } from 'react-native';
import { getCategoriesById } from '#/models/categories/selectors';
import { alpha } from '#/models/design/colors';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { useAppSelector } from '#/store/hooks';
import { LessonItemsBlock } from '#/views/catalogue/lessons/rows/LessonItemsBlock';
import { TrackHorizontalCardItem } from '#/views/catalogue/tracks/cards/TrackHorizontalCardItem';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { Touchable } from '#/views/components/buttons/Touchable';
import { RectangularChip } from '#/views/components/text/RectangularChip';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { TipsVerticalCardHorizontalList } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import type { CategoryCardProps } from './categoryContent';
import { useContentTabs } from './categoryContent';

/**
 * Makes the chips easier to hit without making them look taller: 26 of height with 8 above and
 * below gives a touch area 42 high.
 */
const CHIP_SLOP = { top: 8, bottom: 8 };

/**
 * Takes the same props as the wide card, so that the list can choose either one and render it in
 * the same way. As there, the rest of the props is the content.
 */
export function CategoryDetailedSmallItem({ category, design, onPress, ...content }: CategoryCardProps) {
  const { mainColor } = design;
  const categories = useAppSelector(getCategoriesById);
  // For the track cards, which are given the available lessons as a whole. The lessons tab shows
  // `content.lessons`, the filtered ones of this category, so the two must not be swapped.
  const lessonsAvailable = useAppSelector(getAllAvailableLessons);
  const { tabs, activeTab, choose } = useContentTabs(content);
  // Passes the category itself, not the press event, and serves both the card and the title's
  // button.
  const open = () => onPress(category);

  return (
    <PressableArea activeOpacity={0.9} onPress={open} style={styles.card}>
      <TitleWithShowMore
        title={category.name}
        barColor={mainColor}
        showMoreBtnTextColor={mainColor}
        onShowMorePress={open}
      />
      <View role="tablist" aria-label={category.name} style={styles.tabs}>
        {tabs.map(({ value, label }) => {
          // One comparison drives the look and `aria-selected`, so what is seen and what a screen
          // reader says cannot differ.
          const isActive = value === activeTab;
          return (
            <Touchable
              key={value}
              accessibilityRole="tab"
              aria-selected={isActive}
              hitSlop={CHIP_SLOP}
              onPress={() => choose(value)}
            >
              <RectangularChip
                text={label}
                style={[styles.chip, { backgroundColor: isActive ? alpha(mainColor, 0.06) : 'transparent' }]}
                textStyle={[styles.chipText, { color: isActive ? mainColor : darkGrey500 }]}
              />
            </Touchable>
          );
        })}
      </View>
      {activeTab === 'lessons' && (
        <LessonItemsBlock lessons={content.lessons} maxNbrOfItems={4} mainColor={mainColor} />
      )}
      {activeTab === 'tracks' && (
        <View style={styles.tracks}>
          {content.tracks.slice(0, 2).map((track) => (
            <TrackHorizontalCardItem
              key={track._id}
              showLessonImages
              {...{ track, categories, design }}
              lessons={lessonsAvailable}
            />
          ))}
        </View>
      )}
      {activeTab === 'tips' && <TipsVerticalCardHorizontalList tips={content.tips} maxNbrOfItems={4} design={design} />}
    </PressableArea>
  );
}

/**
 * The chips may wrap on a narrow screen; the gap of 4 then holds between their rows as well.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl3 },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 8, marginBottom: 12 },
  chip: { height: 26, paddingHorizontal: 8 },
  chipText: { fontSize: 12, lineHeight: 15 },
  tracks: { gap: 10 },
});
