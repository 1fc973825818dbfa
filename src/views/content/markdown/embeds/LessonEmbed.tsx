import { StyleSheet } from 'react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { LessonItem } from '#/views/catalogue/lessons/rows/LessonItem';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { BlockEmbedWrapper } from './BlockEmbedWrapper';

type Props = { lessonId: Id; isEmbed?: boolean; onPress?: (lesson: Lesson) => void };

/** Nothing, for a lesson that the learner doesn't have. */
export function LessonEmbed({ lessonId, isEmbed, onPress }: Props) {
  const { mainColor } = useDesign();
  const lesson = useAppSelector((state) => getLessonFromId(state, lessonId));
  const activity = useAppSelector((state) => getLessonActivity(getLessonsActivities(state), lessonId));
  if (!lesson) return null;

  const card = (
    <LessonItem lesson={lesson} lessonActivity={activity} mainColor={mainColor} onPress={onPress} style={styles.card} />
  );
  return isEmbed ? <BlockEmbedWrapper>{card}</BlockEmbedWrapper> : card;
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    marginVertical: 5,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 5,
    backgroundColor: white,
    ...createElevationStyle(2),
  },
});
