/*
 * Puts a lesson's type and author on one line, each on request, with a thin separator when both
 * are shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { darkGrey100 } from '#/views/components/theme/palette';
import { LessonAuthorLine } from '../../authors/LessonAuthorLine';
import { LessonTypeLine } from './LessonTypeLine';

type Props = {
  lesson: Lesson;
  mainColor: string;
  showType?: boolean;
  showAuthor?: boolean;
  /**
   * Only passed on to the author line; showAuthor alone decides whether that line is there.
   */
  disableShowAuthors?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The row above the title of the smaller cards. The type gives up its label to leave room for the author. */
export function LessonByline({ lesson, mainColor, showType, showAuthor, disableShowAuthors, style }: Props) {
  // An empty row would still take up a gap in the card's column. LessonCompactCardItem repeats
  // this test to move its right margin to the title.
  if (!showType && !showAuthor) return null;
  return (
    <View style={[styles.row, style]}>
      {showType && (
        <LessonTypeLine lesson={lesson} showLabel={!showAuthor} iconColor={mainColor} textStyle={styles.text} />
      )}
      {showType && showAuthor && <InfoSeparator />}
      {showAuthor && (
        <LessonAuthorLine
          lesson={lesson}
          profileImageSize={16}
          disableShowAuthors={disableShowAuthors}
          textStyle={styles.text}
        />
      )}
    </View>
  );
}

/**
 * Needs its own height, since the row centres its items instead of stretching them and a width
 * alone would leave nothing to see.
 */
export function InfoSeparator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 10 },
  separator: { width: 1, height: 14, backgroundColor: darkGrey100 },
});
