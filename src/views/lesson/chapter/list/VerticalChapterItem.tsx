import { StyleSheet, View } from 'react-native';
import { wideScreen } from '#/models/app-context/screenClasses';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import { getChapterResult } from '#/models/chapters/chapterProgress';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { goToChapter } from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { barTrack, darkGrey300, hairline, white } from '#/views/components/theme/palette';
import { ChapterDuration, ChapterTitle, RESULT_COLORS } from '../../summary/card/chapterLabels';
import { ChapterResultPill } from './ChapterResultPill';

type Props = {
  idx: number;
  chapter: Chapter;
  lesson: Lesson;
  lessonActive: LessonActive | undefined;
  currentChapterIdx?: number;
  design: Design;
  readOnly?: boolean;
};

export const getRowHeight = (chapter: Chapter | undefined) => (chapter?.description ? 105 : 80);

export function VerticalChapterItem({
  idx,
  chapter,
  lesson,
  lessonActive,
  currentChapterIdx = 0,
  design,
  readOnly,
}: Props) {
  const dispatch = useAppDispatch();
  const isWide = useAppSelector((state) => wideScreen(getWindowDimensions(state)));
  const isCurrent = currentChapterIdx === idx;
  const result = getChapterResult(chapter, lessonActive);

  const resultColor = result && RESULT_COLORS[result];
  const accent = isCurrent ? design.mainColor : (resultColor ?? barTrack);
  // The accent's grey is too pale to be read as a text.
  const color = isCurrent ? design.mainColorText : (resultColor ?? darkGrey300);

  return (
    <Touchable
      disabled={readOnly}
      {...{ 'aria-current': isCurrent && 'step' }}
      onPress={() => dispatch(goToChapter({ lesson, lessonActive, chapterIndex: idx }))}
      style={[
        styles.row,
        { height: getRowHeight(chapter) },
        isCurrent && { backgroundColor: design.mainColor, borderColor: design.mainColor },
      ]}
    >
      <View style={[styles.accent, { backgroundColor: accent }]} />
      <View style={styles.texts}>
        <ChapterTitle lesson={lesson} notionIndex={idx} notionColor={color} />
        {!!chapter.description && (
          <Text numberOfLines={2} style={[styles.description, { color }]}>
            {chapter.description}
          </Text>
        )}
        <View style={styles.facts}>
          <ChapterDuration chapter={chapter} color={isCurrent ? color : undefined} />
          {isWide && <ChapterResultPill small isSuccess={result === 'passed'} isError={result === 'failed'} />}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: hairline, backgroundColor: white },
  accent: { width: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 14, overflow: 'hidden' },
  description: { flexShrink: 1, fontSize: 13, lineHeight: 16 },
  facts: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
