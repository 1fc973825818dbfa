import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';

export function LessonStartDescriptionContent({ lesson, style }: { lesson: Lesson; style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.summary, style]}>{lesson.summary}</Text>;
}

const styles = StyleSheet.create({ summary: { width: '100%', fontSize: 16, lineHeight: 24, color: darkGrey500 } });
