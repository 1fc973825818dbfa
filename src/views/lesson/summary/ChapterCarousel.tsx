import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Chapter } from '#/models/chapters/chapter';
import { alpha } from '#/models/design/colors';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { getFirstUncompleteChapterIndex } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import { CARD_MARGIN, ChapterCard, useCardWidth } from './card/ChapterCard';
import { SummaryToolbar } from './SummaryToolbar';

type Props = { lesson: Lesson; lessonActive: LessonActive | undefined; challenge?: IChallenge };

const SIDE_SPACE = 32;
const SCROLL_DELAY_MS = 125;

export function ChapterCarousel({ lesson, lessonActive, challenge }: Props) {
  const design = useDesign();
  const isLow = useAppSelector(isLowScreen);
  const list = useRef<FlatList<Chapter>>(null);
  const pitch = useCardWidth() + 2 * CARD_MARGIN;
  const chapters = getChapters(lesson);
  const firstIncomplete = getFirstUncompleteChapterIndex(lesson, lessonActive);

  useEffect(() => {
    if (firstIncomplete <= 0) return;
    return runAfterInteractionsWithDelay(
      () => list.current?.scrollToIndex({ index: firstIncomplete }),
      SCROLL_DELAY_MS,
    );
  }, [firstIncomplete]);

  return (
    <View style={[styles.page, isLow && styles.low, { backgroundColor: alpha(design.mainColor, 0.06) }]}>
      <Text role="heading" style={[styles.title, { color: design.mainColor }]}>
        {lesson.title}
      </Text>
      <FlatList
        ref={list}
        horizontal
        data={chapters}
        keyExtractor={({ _id }, index) => _id ?? String(index)}
        renderItem={({ item, index }) => (
          <ChapterCard
            design={design}
            idx={index}
            chapter={item}
            lesson={lesson}
            lessonActive={lessonActive}
            isLessonAchieved={lesson.lessonAchieved}
          />
        )}
        getItemLayout={(_, index) => ({ index, length: pitch, offset: pitch * index })}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.cards, isLow && styles.low]}
      />
      <SummaryToolbar
        lesson={lesson}
        lessonActive={lessonActive}
        design={design}
        challenge={challenge}
        firstIncompleteChapter={chapters[firstIncomplete]}
        firstIncompleteChapterIndex={firstIncomplete}
        style={styles.toolbar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingVertical: 24 },
  title: { marginHorizontal: SIDE_SPACE, fontSize: 18, fontWeight: 'bold', textAlign: 'center', letterSpacing: -0.25 },
  cards: { paddingHorizontal: SIDE_SPACE - CARD_MARGIN, paddingVertical: 24 },
  low: { paddingVertical: 12 },
  toolbar: { marginHorizontal: SIDE_SPACE },
});
