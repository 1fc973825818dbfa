import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonProgressBar } from '../header/lessonProgress';
import { LessonFinishButtons } from './LessonFinishButtons';

type Props = { lesson: Lesson; lessonActive: LessonActive | undefined; challenge: IChallenge };

/** The time of a challenge ran out in the middle of a lesson, which stays open, to be continued later. */
export function ChallengeOver({ lesson, lessonActive, challenge }: Props) {
  const t = useTranslation();
  const design = useDesign();
  return (
    <View style={[styles.screen, { backgroundColor: design.mainColor }]}>
      <View style={styles.area}>
        <View style={styles.block}>
          <Text role="heading" aria-level={1} style={[styles.title, { color: design.mainColor }]}>
            {t('global-user:challenge.title')}
          </Text>
          <Text style={styles.time}>{`0 ${t('global-user:secondShort')} ${t('global-user:memorize.remaining')}`}</Text>
          <Text style={styles.lesson}>{lesson.title}</Text>
          <View style={styles.progress}>
            <LessonProgressBar lesson={lesson} lessonActive={lessonActive} design={design} />
          </View>
        </View>
      </View>
      <LessonFinishButtons lesson={lesson} lessonActive={lessonActive} challenge={challenge} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
  block: { width: '100%', maxWidth: 600, gap: 12, padding: 24, borderRadius: 16, backgroundColor: white },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center' },
  time: { fontSize: 14, textAlign: 'center', color: darkGrey300 },
  lesson: { marginTop: 12, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  progress: { flexDirection: 'row' },
});
