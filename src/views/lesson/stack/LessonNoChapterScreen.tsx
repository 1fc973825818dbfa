import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { closeLesson } from '#/navigation/actions/lesson';
import { useAppDispatch } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveLoader } from '#/views/sessions/live/LiveLoader';
import { useSearch } from '#/views/sessions/useSearch';
import { LessonPlayerHeader } from '../header/LessonPlayerHeader';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { useMissingLesson } from './useMissingLesson';

/** Stands in for the lesson's screens until its chapters have reached the store. */
export function LessonNoChapterScreen({ lesson }: { lesson: Lesson | undefined }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const { liveSessionId } = useLessonScreenProps();
  const seekAnew = useMissingLesson();
  const search = useSearch(!liveSessionId, seekAnew);
  if (liveSessionId) return <LiveLoader search={search} />;

  return (
    <View style={styles.screen}>
      {/* Without chapters there is no summary to go back to. */}
      <LessonPlayerHeader lesson={lesson} design={design} onPress={() => dispatch(closeLesson())} />
      <View style={styles.centre}>
        <GridSpinner size={50} color={design.mainColor} />
        <Text style={styles.text}>{t('global-user:loading')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 16, color: bodyText },
});
