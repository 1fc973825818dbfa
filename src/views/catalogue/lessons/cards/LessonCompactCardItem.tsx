/*
 * Draws a lesson as a wide card, with the picture beside a column of byline, title, summary and
 * progress. The pressable row and the title share one open handler, built from the lesson and the
 * caller's onPress. The action button is a sibling of that row, not a child, so it isn't nested in
 * the area that opens the lesson. Hover state comes in from the wrapper and drives only the zoom
 * of the picture.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { Text } from '#/views/components/text/Text';
import { LessonActionBtn } from '../actions/LessonActionBtn';
import { LessonByline } from '../info/LessonByline';
import { LessonProgressInfoBar } from '../progress/LessonProgressInfoBar';
import { useOpenLesson } from '../useOpenLesson';
import { CardTitle, cardStyles, type LessonCardProps } from './cardParts';
import { LessonImage } from './LessonImage';

/**
 * The picture takes this less the row's padding of 10 above and below, so 140; a small card has a
 * picture of 110 instead.
 */
export const LESSON_ITEM_HEIGHT = 160;

/**
 * CompactCard can be used above its declaration because function declarations are hoisted. memo
 * skips a render only while the props stay shallowly equal, so callers gain from passing stable
 * objects and handlers.
 */
export const LessonCompactCardItem = memo(withHoverEvent(CompactCard));

function CompactCard(props: LessonCardProps & { small?: boolean }) {
  const { lesson, design, showLessonType } = props;
  const open = useOpenLesson(lesson, props.onPress);
  // Mirrors the test by which LessonByline renders nothing. Whichever of byline and title comes
  // first needs the right margin that keeps it clear of the action button, so the two tests must
  // change together.
  const hasByline = showLessonType || design.displayLessonAuthor;
  return (
    <View style={[cardStyles.surface, props.style]}>
      <PressableArea onPress={open} style={cardStyles.row}>
        <LessonImage
          lesson={lesson}
          lessonActivity={props.lessonActivity}
          size={props.small ? 110 : LESSON_ITEM_HEIGHT - 20}
          categories={props.categories}
          showCategories
          showSocialInfos
          scaleAnimTriggered={props.isHover}
        />
        <View style={[cardStyles.column, styles.column]}>
          <LessonByline
            lesson={lesson}
            mainColor={design.mainColor}
            showType={showLessonType}
            showAuthor={design.displayLessonAuthor}
            disableShowAuthors={props.disableShowAuthors}
            style={styles.besideActions}
          />
          <CardTitle
            title={lesson.title}
            numberOfLines={3}
            onPress={open}
            style={[styles.title, !hasByline && styles.besideActions]}
          />
          <Text numberOfLines={2} style={[cardStyles.summary, styles.summary]}>
            {lesson.summary}
          </Text>
          <LessonProgressInfoBar lesson={lesson} type="normal" style={cardStyles.footer} />
        </View>
      </PressableArea>
      <LessonActionBtn lesson={lesson} design={design} small containerStyle={styles.actions} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  besideActions: { marginRight: 25 },
  title: { fontSize: 13, lineHeight: 16 },
  summary: { fontSize: 11, lineHeight: 14 },
  actions: { paddingTop: 8, paddingRight: 5 },
});
