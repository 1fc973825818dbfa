/*
 * Draws a card with two columns, the number of chapters succeeded and the points won, under their
 * labels. Success or failure of the lesson picks a single colour for the whole card. Both figures
 * are worked out from the lesson and its progress on each render, and the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNbChapterSucceeded } from '#/models/lessons/progression';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { pointsWon } from '#/models/progress/points';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { type BlockProps, FAILURE_COLOR } from './blockProps';

export function AcquiredNotionsAndPoints({ lesson, lessonActive }: BlockProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // The colour does two jobs, as label text on the white card and as the ground behind white
  // figures, so it has to contrast with white in both. That is why the theme or failure colour
  // goes through the hook before use.
  const color = useLegibleGround(isLessonSucceeded(lessonActive, lesson) ? mainColor : FAILURE_COLOR);
  // A result of 0 hides only the number; the line with the end-of-lesson points stays in place.
  const won = pointsWon(lesson, lessonActive);

  return (
    <View style={[styles.card, elevationStyles.lvl1]}>
      <View style={styles.labels}>
        <Text style={[styles.label, { color }]}>{t('global-user:lesson.finish.aquiredNotions')}</Text>
        <Text style={[styles.label, { color }]}>{t('global-user:lesson.finish.pointsWon')}</Text>
      </View>
      <View style={[styles.figures, { backgroundColor: color }]}>
        <View style={styles.half}>
          <Text style={[styles.figure, styles.notions]}>{getNbChapterSucceeded(lesson, lessonActive)}</Text>
        </View>
        <View style={styles.half}>
          {won !== 0 && <Text style={[styles.figure, styles.points]}>{won}</Text>}
          <Text style={styles.figure}>+ {t('global-user:lesson.finish.endLessonPoints')}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Labels and figures split the card's height 1 to 2, and equal flex values inside both rows keep
 * each label over its figure. The card does not clip its children, so the coloured part repeats
 * the radius of 10 at its bottom corners; otherwise its square corners would stick out.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 10, backgroundColor: white },
  labels: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: 16, textAlign: 'center' },
  figures: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  half: { flex: 1 },
  figure: { paddingHorizontal: 8, fontSize: 12, textAlign: 'center', color: white },
  notions: { fontSize: 20, fontWeight: 'bold' },
  points: { fontSize: 24 },
});
