import { PixelRatio, StyleSheet, View } from 'react-native';
import { getScreenWidth, isLowScreen } from '#/models/app-context/screenSelectors';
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
/** In a low window the picture stands beside the texts. */
const SIDE_PICTURE_WIDTH = 160;

export function useCardWidth() {
  const isLow = useAppSelector(isLowScreen);
  return Math.min(isLow ? 330 + SIDE_PICTURE_WIDTH : 330, 0.7 * useAppSelector(getScreenWidth));
}

export function ChapterCard({ design, idx, chapter, lesson, lessonActive, isLessonAchieved }: Props) {
  const dispatch = useAppDispatch();
  const width = useCardWidth();
  const isLow = useAppSelector(isLowScreen);
  const hasRoomForCount = PixelRatio.get() * useAppSelector(getScreenWidth) > 650;
  const result = getChapterResult(chapter, lessonActive);
  const picture = <ChapterImage chapter={chapter} design={design} style={styles.image} />;

  return (
    <View style={[styles.card, { width }, result || isLessonAchieved ? elevationStyles.lvl2 : elevationStyles.lvl5]}>
      <RippleTouchable
        useForeground
        background={alpha(design.mainColor, 0.15)}
        onPress={() => dispatch(goToChapter({ lesson, lessonActive, chapterIndex: idx }))}
        style={[styles.inner, isLow && styles.besidePicture]}
      >
        {isLow ? (
          <View style={styles.sidePicture}>{picture}</View>
        ) : (
          <AspectRatioView ratio={2} style={{ backgroundColor: design.mainColor }}>
            {picture}
          </AspectRatioView>
        )}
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
  besidePicture: { paddingLeft: SIDE_PICTURE_WIDTH },
  sidePicture: { position: 'absolute', top: 0, bottom: 0, left: 0, width: SIDE_PICTURE_WIDTH },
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
