import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { LessonThumbnail } from '#/views/catalogue/lessons/LessonThumbnail';
import type { LessonPressHandler } from '#/views/catalogue/lessons/useOpenLesson';
import { useOpenLesson } from '#/views/catalogue/lessons/useOpenLesson';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

const ITEM_WIDTH = 35;
const ITEM_HEIGHT = 35;
const GAP = 8;

type Props = {
  lessons: Lessons;
  title?: string;
  design: Design;
  onAdditionalItemPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** One row of small pictures. When they don't all fit, the last tile counts the others. */
export function LessonSmallSquareList({ lessons, title, design, onAdditionalItemPress, style }: Props) {
  const { width, onLayout } = useLayout();
  const slots = Math.floor((width + GAP) / (ITEM_WIDTH + GAP));
  const shown = lessons.length > slots ? lessons.slice(0, Math.max(0, slots - 1)) : lessons;
  const remaining = lessons.length - shown.length;
  return (
    <View onLayout={onLayout} style={style}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>
        {shown.map((lesson) => (
          <LessonSmallSquareItem key={lesson._id} lesson={lesson} />
        ))}
        {width > 0 && remaining > 0 && (
          <LessonSmallSquareAdditionalItems
            nbrOfAdditionalLessons={remaining}
            design={design}
            onPress={onAdditionalItemPress}
          />
        )}
      </View>
    </View>
  );
}

function LessonSmallSquareItem({ lesson, onPress }: { lesson: Lesson; onPress?: LessonPressHandler }) {
  const open = useOpenLesson(lesson, onPress);
  return (
    <Touchable aria-label={lesson.title} onPress={open}>
      <LessonThumbnail lesson={lesson} style={styles.tile} />
    </Touchable>
  );
}

type AdditionalProps = { nbrOfAdditionalLessons: number; design: Design; onPress?: () => void };

function LessonSmallSquareAdditionalItems({ nbrOfAdditionalLessons, design, onPress }: AdditionalProps) {
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      style={[styles.tile, styles.more, { backgroundColor: design.mainColor }]}
    >
      <Text style={[styles.count, { color: design.mainColorText }]}>{`+${nbrOfAdditionalLessons}`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { height: 18, marginBottom: GAP, fontSize: 15, lineHeight: 18, fontWeight: 'bold', color: bodyText },
  row: { minHeight: ITEM_HEIGHT, flexDirection: 'row', gap: GAP },
  tile: { width: ITEM_WIDTH, height: ITEM_HEIGHT, borderRadius: 5 },
  more: { alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 10, fontWeight: 'bold', letterSpacing: -0.3 },
});
