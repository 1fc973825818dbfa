/*
 * Draws the wide card of one category: its title, a tab for each kind of content, a "see more"
 * button and a preview of the active tab. The tab hook gets the card's content and returns the
 * tabs, the active one and the way to change it. Just the active preview is mounted, so the store
 * selectors of the lessons and tracks previews run while their tab is shown. The full content is
 * reached through `onPress`, with the category.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { Tracks } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { LessonDetailedCardItem } from '#/views/catalogue/lessons/cards/LessonDetailedCardItem';
import { TrackHorizontalCardItem } from '#/views/catalogue/tracks/cards/TrackHorizontalCardItem';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { elevationStyles } from '#/views/components/theme/elevation';
import { divider, white } from '#/views/components/theme/palette';
import { TipsVerticalCardItem } from '#/views/tips/cards/TipsVerticalCardItem';
import { LessonTabButton } from '../widgets/lessons/LessonTabButton';
import type { CategoryCardProps } from './categoryContent';
import { useContentTabs } from './categoryContent';
import { LessonSmallSquareList } from './LessonSmallSquareList';

/**
 * Lessons shown as detailed cards; those after them go to the list of small squares.
 */
const LESSON_CARDS = 2;
/**
 * The limit for tracks and for tips. Tracks are half as wide as the grid, so eight of them make
 * four rows.
 */
const OTHER_CARDS = 8;

const MoreIcon = lineIcon(ArrowRight, { strokeWidth: 3 });

/**
 * `content` is what remains of the props once the three named ones are taken out. It feeds both
 * the tabs and the previews, so a new prop that is not content must be named here too, or it ends
 * up in `useContentTabs`.
 */
export function CategoryDetailedLargeItem({ category, design, onPress, ...content }: CategoryCardProps) {
  const t = useTranslation();
  const { tabs, activeTab, choose } = useContentTabs(content);
  // Shared by the header button and the additional item of the lesson list, so both lead to the
  // same place.
  const open = () => onPress(category);

  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.heading}>
          <SectionTitle title={category.name} barColor={design.mainColor} />
          <View role="tablist" aria-label={category.name} style={styles.tabs}>
            {tabs.map((tab) => (
              <LessonTabButton
                key={tab.value}
                {...tab}
                isActive={tab.value === activeTab}
                mainColor={design.mainColor}
                onPress={choose}
              />
            ))}
          </View>
        </View>
        <RoundedButton
          look="primary"
          text={t('global-user:seeMore')}
          Icon={MoreIcon}
          iconPosition="right"
          onPress={open}
          iconStyle={styles.moreIcon}
          btnStyle={styles.more}
        />
      </View>
      {activeTab === 'lessons' && <LessonsPreview lessons={content.lessons} design={design} onSeeMorePress={open} />}
      {activeTab === 'tracks' && <TracksPreview tracks={content.tracks} design={design} />}
      {activeTab === 'tips' && (
        <View style={styles.grid}>
          {content.tips.slice(0, OTHER_CARDS).map((tip) => (
            <TipsVerticalCardItem key={tip.cid} tip={tip} design={design} style={styles.tip} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Splits the lessons in two without overlap: the first ones as detailed cards, the others below a
 * dividing line.
 */
function LessonsPreview({
  lessons,
  design,
  onSeeMorePress,
}: {
  lessons: Lessons;
  design: Design;
  onSeeMorePress: () => void;
}) {
  const t = useTranslation();
  const activities = useAppSelector(getLessonsActivities);
  const categories = useAppSelector(getCategoriesById);
  // Seven lessons give two cards and five others, and the title counts those five. With two
  // lessons or fewer this is empty and the lower part is left out, line and title included.
  const others = lessons.slice(LESSON_CARDS);
  return (
    <View style={styles.lessons}>
      {lessons.slice(0, LESSON_CARDS).map((lesson) => (
        <LessonDetailedCardItem
          key={lesson._id}
          {...{ lesson, design, categories }}
          lessonActivity={getLessonActivity(activities, lesson._id)}
        />
      ))}
      {others.length > 0 && (
        <LessonSmallSquareList
          lessons={others}
          title={t('global-user:lesson.additionalLessonsTitle', { count: others.length })}
          design={design}
          onAdditionalItemPress={onSeeMorePress}
          style={styles.others}
        />
      )}
    </View>
  );
}

/**
 * Gives each track card the available lessons from the store and not the card's own
 * `content.lessons`, which has been through the filters and the choice of category.
 */
function TracksPreview({ tracks, design }: { tracks: Tracks; design: Design }) {
  const categories = useAppSelector(getCategoriesById);
  const lessons = useAppSelector(getAllAvailableLessons);
  return (
    <View style={[styles.grid, styles.tracks]}>
      {tracks.slice(0, OTHER_CARDS).map((track) => (
        <View key={track._id} style={styles.track}>
          <TrackHorizontalCardItem {...{ track, lessons, categories, design }} />
        </View>
      ))}
    </View>
  );
}

/**
 * The grid's margin of -5 cancels the 5 of padding or margin around its items, so the outer items
 * line up with the title above while neighbours stay 10 apart.
 */
const styles = StyleSheet.create({
  card: { padding: 30, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl3 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 12 },
  heading: { flexShrink: 1, gap: 12 },
  tabs: { flexDirection: 'row', gap: 15 },
  more: { paddingHorizontal: 16 },
  moreIcon: { width: 13, height: 13 },
  lessons: { gap: 10, paddingTop: 5 },
  others: { marginTop: 2, paddingTop: 8, borderTopWidth: 1, borderColor: divider },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 },
  tracks: { rowGap: 10 },
  track: { width: '50%', paddingHorizontal: 5 },
  tip: { margin: 5 },
});
