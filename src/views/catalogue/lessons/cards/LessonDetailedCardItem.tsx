/*
 * Draws the larger lesson card, with the picture beside a column of title, social facts, summary
 * and full progress bar. The row and the title open the lesson through one handler from
 * useOpenLesson, while the progress bar receives the caller's onPress as it is. The action button
 * stands outside the pressable row and is laid out by its own container style.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { Text } from '#/views/components/text/Text';
import { LessonActionBtn } from '../actions/LessonActionBtn';
import { LessonSocialInfoBar } from '../info/LessonSocialInfoBar';
import { LessonProgressInfoBar } from '../progress/LessonProgressInfoBar';
import { useOpenLesson } from '../useOpenLesson';
import { CardTitle, cardStyles, type LessonCardProps } from './cardParts';
import { LessonImage } from './LessonImage';

/**
 * Also the base of the row height in LessonDetailedCardList, which adds 20 to it. The picture is
 * this less twice the row's padding of 10, so 160.
 */
export const LESSON_ITEM_HEIGHT = 180;

/**
 * memo is outermost, so it compares the props that a list passes, not the isHover that the wrapper
 * adds.
 */
export const LessonDetailedCardItem = memo(withHoverEvent(DetailedCard));

function DetailedCard(props: LessonCardProps) {
  const { lesson, design } = props;
  const open = useOpenLesson(lesson, props.onPress);
  return (
    <View style={[cardStyles.surface, props.style]}>
      <PressableArea onPress={open} style={cardStyles.row}>
        <LessonImage
          lesson={lesson}
          size={LESSON_ITEM_HEIGHT - 20}
          categories={props.categories}
          showCategories
          scaleAnimTriggered={props.isHover}
        />
        <View style={[cardStyles.column, styles.column]}>
          <CardTitle title={lesson.title} numberOfLines={2} onPress={open} style={styles.title} />
          <LessonSocialInfoBar
            lesson={lesson}
            lessonActivity={props.lessonActivity}
            design={design}
            showLessonType={props.showLessonType}
            disableShowAuthors={props.disableShowAuthors}
          />
          <Text numberOfLines={2} style={[cardStyles.summary, styles.summary]}>
            {lesson.summary}
          </Text>
          <LessonProgressInfoBar lesson={lesson} type="full" onPress={props.onPress} style={cardStyles.footer} />
        </View>
      </PressableArea>
      <LessonActionBtn lesson={lesson} design={design} small containerStyle={styles.actions} />
    </View>
  );
}

/**
 * The title comes first in the column, so it carries the right margin of 30 that leaves room for
 * the action button; the lines below it have no such margin.
 */
const styles = StyleSheet.create({
  column: { gap: 6 },
  title: { marginTop: 2, marginRight: 30, fontSize: 16, lineHeight: 20 },
  summary: { fontSize: 13, lineHeight: 17 },
  actions: { padding: 10 },
});
