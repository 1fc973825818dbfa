import { Platform, StyleSheet, View } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { getQuickSearchResults } from '#/models/lessons/lists/quickSearch';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { toEdges } from '#/views/components/lists/toEdges';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { white } from '#/views/components/theme/palette';
import { TipsVerticalCardHorizontalListWithTitle } from '#/views/tips/cards/TipsVerticalCardHorizontalList';
import { ITEM_HEIGHT, LessonItem } from '../lessons/rows/LessonItem';
import type { LessonPressHandler } from '../lessons/useOpenLesson';
import { NoResults } from './NoResults';
import { useSpokenCount } from './useSpokenCount';

type Props = {
  searchText: string;
  category: Category | undefined;
  design: Design;
  onLessonPress: LessonPressHandler;
  onTipPress: (tip: Tip) => void;
};

const SIDE = 16;

/** A lesson, or the title of those that follow. */
type Row = Lesson | TextKey;

/** Tips, new lessons and completed ones, in one list: a single letter can match thousands. */
export function LessonSearchResults({ searchText, category, design, onLessonPress, onTipPress }: Props) {
  const t = useTranslation();
  const activities = useAppSelector(getLessonsActivities);
  const { tips, newLessons, completedLessons } = useAppSelector((state) =>
    getQuickSearchResults(state, searchText, category),
  );
  useSpokenCount(searchText, newLessons.length + completedLessons.length);
  const rows = [
    ...section('global-user:lesson.newLesson', newLessons),
    ...section('global-user:lesson.lessonCompleted', completedLessons),
  ];

  return (
    <UniversalFlatlist
      data={rows}
      keyExtractor={(row) => (typeof row === 'string' ? row : row._id)}
      initialNumToRender={10}
      maxToRenderPerBatch={5}
      windowSize={3}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        tips.length > 0 ? (
          <TipsVerticalCardHorizontalListWithTitle
            tips={tips}
            design={design}
            onItemPress={onTipPress}
            {...toEdges(SIDE)}
            containerStyle={styles.tips}
          />
        ) : null
      }
      ListEmptyComponent={
        <View>
          <NoResults />
        </View>
      }
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <SectionTitle title={t(item)} barColor={design.mainColor} containerStyle={styles.title} />
        ) : (
          <LessonItem
            bottomBorder
            lesson={item}
            lessonActivity={getLessonActivity(activities, item._id)}
            mainColor={design.mainColor}
            onPress={onLessonPress}
          />
        )
      }
    />
  );
}

const section = (title: TextKey, lessons: Lessons): readonly Row[] => (lessons.length > 0 ? [title, ...lessons] : []);

const styles = StyleSheet.create({
  list: { backgroundColor: white },
  content: { paddingHorizontal: SIDE, paddingBottom: 20 },
  tips: { marginTop: 16 },
  title: { height: ITEM_HEIGHT },
});
