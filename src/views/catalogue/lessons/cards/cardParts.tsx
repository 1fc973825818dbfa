/*
 * Holds what the lesson cards share: the props they accept, the title and the common styles. The
 * cards put their own sizes after these styles in a style array, where the later entry wins.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import type { ById } from '#/models/types';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';
import type { LessonPressHandler } from '../useOpenLesson';

/**
 * isHover comes with HoverProps and is meant to be filled in by withHoverEvent, not by the lists.
 */
export type LessonCardProps = HoverProps & {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  design: Design;
  categories?: ById<Category>;
  showLessonType?: boolean;
  disableShowAuthors?: boolean;
  onPress?: LessonPressHandler;
  style?: StyleProp<ViewStyle>;
};

/**
 * onPress takes no arguments: the cards pass the handler they got from useOpenLesson, not their
 * own onPress prop.
 */
type TitleProps = { title?: string; numberOfLines: number; onPress: () => void; style: StyleProp<TextStyle> };

/** The title is the card's button for the keyboard and for screen readers. */
export function CardTitle({ title, onPress, style, numberOfLines }: TitleProps) {
  return (
    <Touchable onPress={onPress}>
      <Text numberOfLines={numberOfLines} style={[cardStyles.title, style]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * The footer's automatic top margin takes up the free height of its container, which keeps the
 * progress bar at the bottom even under a short text. The row's padding of 10 is counted in the
 * picture sizes of the wide cards, so change them together.
 */
export const cardStyles = StyleSheet.create({
  surface: { borderRadius: 8, backgroundColor: white, ...elevationStyles.lvl3 },
  row: { flexDirection: 'row', gap: 12, padding: 10 },
  column: { flex: 1 },
  title: { fontWeight: 'bold', color: darkGrey500 },
  summary: { color: darkGrey300 },
  footer: { marginTop: 'auto' },
});
