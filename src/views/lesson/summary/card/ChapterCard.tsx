import { PixelRatio, StyleSheet, View } from 'react-native';
import { getScreenWidth } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import { getChapterResult } from '#/models/chapters/chapterProgress';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { goToChapter } from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RippleTouchable } from '#/views/components/buttons/RippleTouchable';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, white } from '#/views/components/theme/palette';
import { ChapterDescriptionPreview } from './ChapterDescriptionPreview';
import { ChapterImage } from './ChapterImage';
import {
  ChapterDuration,
  ChapterQuestionCount,
  ChapterResultLabel,
  ChapterTitle,
  RESULT_COLORS,
} from './chapterLabels';

type Props = {
  design: Design;
  idx: number;
  chapter: Chapter;
  lesson: Lesson;
  lessonActive: LessonActive | undefined;
  isLessonAchieved?: boolean;
};

export const CARD_MARGIN = 8;

export function useCardWidth() {
  return Math.min(330, 0.7 * useAppSelector(getScreenWidth));
}

export function ChapterCard({ design, idx, chapter, lesson, lessonActive, isLessonAchieved }: Props) {
  const dispatch = useAppDispatch();
  const width = useCardWidth();
  const hasRoomForCount = PixelRatio.get() * useAppSelector(getScreenWidth) > 650;
  const result = getChapterResult(chapter, lessonActive);

  return (
    <View style={[styles.card, { width }, result || isLessonAchieved ? elevationStyles.lvl2 : elevationStyles.lvl5]}>
      <RippleTouchable
        useForeground
        background={alpha(design.mainColor, 0.15)}
        onPress={() => dispatch(goToChapter({ lesson, lessonActive, chapterIndex: idx }))}
        style={styles.inner}
      >
        <AspectRatioView ratio={2} style={{ backgroundColor: design.mainColor }}>
          <ChapterImage chapter={chapter} design={design} style={styles.image} />
        </AspectRatioView>
        <View style={styles.texts}>
          <ChapterTitle lesson={lesson} notionIndex={idx} notionColor={result ? RESULT_COLORS[result] : black} />
          <ChapterDescriptionPreview chapter={chapter} lineHeight={18} />
        </View>
        <View style={styles.facts}>
          <ChapterResultLabel isSuccess={result === 'passed'} isError={result === 'failed'} />
          <ChapterDuration chapter={chapter} />
          {hasRoomForCount && <ChapterQuestionCount chapter={chapter} lessonActive={lessonActive} />}
        </View>
      </RippleTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, marginHorizontal: CARD_MARGIN, borderRadius: 6, backgroundColor: white },
  inner: { flex: 1, overflow: 'hidden', borderRadius: 6 },
  image: { borderRadius: 0 },
  texts: { flex: 1, gap: 8, padding: 16, overflow: 'hidden' },
  facts: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 6,
    padding: 12,
    borderTopWidth: 1,
    borderColor: 'rgb(245,245,245)',
  },
});
