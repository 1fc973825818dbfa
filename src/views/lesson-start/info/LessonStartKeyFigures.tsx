import { StyleSheet } from 'react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { darkBlue100, darkBlue400, white } from '#/views/components/theme/palette';
import { IconTextItemsRow } from './IconTextItemsRow';
import { useLessonFacts } from './lessonFacts';

export function LessonStartKeyFigures({ lesson, containerWidth }: { lesson: Lesson; containerWidth: number }) {
  const facts = useLessonFacts(lesson);
  const box = {
    iconColor: darkBlue400,
    style: [styles.box, { maxWidth: containerWidth / 3.5 }],
    textStyle: styles.text,
  };
  return <IconTextItemsRow items={Object.values(facts).map(({ Icon, figure }) => ({ ...box, Icon, text: figure }))} />;
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: 55,
    flexDirection: 'column',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: darkBlue100,
    borderRadius: 5,
    backgroundColor: white,
  },
  text: { fontSize: 12, fontWeight: 'bold' },
});
