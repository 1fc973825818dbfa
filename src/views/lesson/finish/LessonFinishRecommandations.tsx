/*
 * Shows the lessons related to the one just finished, or a spinner while their recommendations
 * load. The lessons come in as a prop, whereas the loading state is read from the store by lesson
 * id. Title and list share one column width that depends on the screen class.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lessons } from '#/models/lessons/lesson';
import { areRecommandationsLoading } from '#/models/lessons/lists/recommandations';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { LessonItemsBlock } from '#/views/catalogue/lessons/rows/LessonItemsBlock';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { useScreenClass } from './useScreenClass';

export function LessonFinishRecommandations({ lessonId, relatedLessons }: { lessonId: Id; relatedLessons: Lessons }) {
  const t = useTranslation();
  const design = useDesign();
  const { isLarge } = useScreenClass();
  const isLoading = useAppSelector((state) => areRecommandationsLoading(state, lessonId));

  // Loading wins over the prop: lessons that were already passed in stay hidden behind the spinner
  // until the flag for this lesson clears.
  if (isLoading) {
    return (
      <View style={styles.page}>
        <GridSpinner size={60} color={design.mainColorText} />
      </View>
    );
  }
  // One object serves both title and list, so their edges line up at 500 or at the full width.
  // Without the const assertion '100%' would widen to string, which the style types do not accept
  // as a width.
  const column = { width: isLarge ? 500 : '100%' } as const;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={[styles.title, column, { color: design.mainColorText }]}>
        {t('global-user:lesson.finish.recommandationTitle')}
      </Text>
      <LessonItemsBlock
        lessons={relatedLessons}
        design={design}
        mainColor={design.mainColor}
        noBottomBorder
        hideExpandButton
        style={column}
        itemStyle={[styles.lesson, elevationStyles.lvl3]}
      />
    </ScrollView>
  );
}

/**
 * The page style serves the spinner view and the scroll content alike. flexGrow lets short content
 * fill the screen, so that centring has an effect, while a long list can still grow past it and
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
  title: { marginVertical: 20, paddingHorizontal: 20, fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  lesson: { marginBottom: 12, paddingHorizontal: 12, borderRadius: 12, backgroundColor: white },
});
