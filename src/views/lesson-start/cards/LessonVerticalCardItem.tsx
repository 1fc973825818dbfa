import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardTitle, cardStyles, type LessonCardProps } from '#/views/catalogue/lessons/cards/cardParts';
import { LessonImage } from '#/views/catalogue/lessons/cards/LessonImage';
import { LessonByline } from '#/views/catalogue/lessons/info/LessonByline';
import { LessonProgressInfoBar } from '#/views/catalogue/lessons/progress/LessonProgressInfoBar';
import { useOpenLesson } from '#/views/catalogue/lessons/useOpenLesson';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';

export const LessonVerticalCardItem = memo(withHoverEvent(VerticalCard));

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

const styles = StyleSheet.create({
  card: { width: 180, flexGrow: 1, gap: 6, padding: 6 },
  titleBox: { height: 48 },
  title: { fontSize: 13, lineHeight: 16 },
});
