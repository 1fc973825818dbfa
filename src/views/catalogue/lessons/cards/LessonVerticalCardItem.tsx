/*
 * Draws a lesson as a narrow upright card: picture, byline, title and progress bar, one below the
 * other. The whole card is pressable and shares its handler with the title. Unlike the wide cards
 * it has no summary and no action button.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { LessonByline } from '../info/LessonByline';
import { LessonProgressInfoBar } from '../progress/LessonProgressInfoBar';
import { useOpenLesson } from '../useOpenLesson';
import { CardTitle, cardStyles, type LessonCardProps } from './cardParts';
import { LessonImage } from './LessonImage';

export const LessonVerticalCardItem = memo(withHoverEvent(VerticalCard));

/**
 * disableShowAuthors is left out of the props because this card always passes it to the byline as
 * true. The author is asked for only when there is an alias, so the byline doesn't draw a
 * separator with nobody after it.
 */
function VerticalCard(props: Omit<LessonCardProps, 'disableShowAuthors'>) {
  const { lesson, design } = props;
  const open = useOpenLesson(lesson, props.onPress);
  return (
    <PressableArea onPress={open} style={[cardStyles.surface, styles.card, props.style]}>
      <LessonImage
        lesson={lesson}
        lessonActivity={props.lessonActivity}
        size={168}
        categories={props.categories}
        showCategories
        showSocialInfos
        scaleAnimTriggered={props.isHover}
      />
      <LessonByline
        lesson={lesson}
        mainColor={design.mainColor}
        showType={props.showLessonType}
        showAuthor={Boolean(design.displayLessonAuthor && lesson.author?.alias)}
        disableShowAuthors
      />
      <View style={styles.titleBox}>
        <CardTitle title={lesson.title} numberOfLines={3} onPress={open} style={styles.title} />
      </View>
      <LessonProgressInfoBar lesson={lesson} type="shrinked" style={cardStyles.footer} />
    </PressableArea>
  );
}

/**
 * The picture's 168 is the width of 180 less 6 of padding on each side. The title box holds three
 * lines of 16, so 48, and titles of one or three lines take the same height.
 */
const styles = StyleSheet.create({
  card: { width: 180, flexGrow: 1, gap: 6, padding: 6 },
  titleBox: { height: 48 },
  title: { fontSize: 13, lineHeight: 16 },
});
