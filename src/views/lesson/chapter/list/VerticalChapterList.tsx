import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Chapter } from '#/models/chapters/chapter';
import { alpha } from '#/models/design/colors';
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { getFirstUncompleteChapterIndex } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, hairline, pictureBackground, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ChapterListLessonImage } from './ChapterListLessonImage';
import { getRowHeight, VerticalChapterItem } from './VerticalChapterItem';

type Props = { lesson: Lesson; lessonActive: LessonActive | undefined; currentChapterIdx?: number; readOnly?: boolean };

const IMAGE_SIZE = 186;
const IMAGE_OVERLAP = 70;

export function VerticalChapterList(props: Props) {
  const { lesson, lessonActive } = props;
  const design = useDesign();
  const list = useRef<FlatList<Chapter>>(null);
  const chapters = getChapters(lesson);
  const firstIncomplete = getFirstUncompleteChapterIndex(lesson, lessonActive);

  useEffect(() => {
    if (firstIncomplete > 0) list.current?.scrollToIndex({ index: firstIncomplete });
  }, [firstIncomplete]);

  return (
    <View style={[styles.column, { backgroundColor: alpha(design.mainColor, 0.06) }]}>
      <View style={[styles.image, elevationStyles.lvl5]}>
        <ChapterListLessonImage lesson={lesson} design={design} />
      </View>
      <View style={[styles.card, elevationStyles.lvl2]}>
        <Text role="heading" numberOfLines={3} style={styles.title}>
          {lesson.title}
        </Text>
        <FlatList
          ref={list}
          data={chapters}
          keyExtractor={({ _id }, index) => _id ?? String(index)}
          renderItem={({ item, index }) => (
            <VerticalChapterItem {...props} design={design} chapter={item} idx={index} />
          )}
          getItemLayout={(_, index) => ({
            index,
            length: getRowHeight(chapters[index]),
            offset: sumBy(chapters.slice(0, index), getRowHeight),
          })}
          initialNumToRender={12}
          maxToRenderPerBatch={12}
          style={styles.rows}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, padding: 24 },
  image: {
    zIndex: 1,
    alignSelf: 'center',
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    marginBottom: -IMAGE_OVERLAP,
    borderRadius: 10,
    backgroundColor: pictureBackground,
  },
  card: { flexShrink: 1, paddingTop: IMAGE_OVERLAP, borderRadius: 10, backgroundColor: white },
  title: { flexShrink: 0, margin: 20, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  rows: { borderTopWidth: 1, borderColor: hairline, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
});
