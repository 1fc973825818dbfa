import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFilters } from '#/models/app-context/filters';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { getAllFilteredLessons } from '#/models/lessons/lists/screenFilters';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { white } from '#/views/components/theme/palette';
import { getLessonFilterLabel } from '../lessons/lessonLabels';
import { PlainLessonList } from './PlainLessonList';

/** The lessons under the filter that the screen was opened with. It can't be changed or searched here yet. */
export function LessonListScreen() {
  const t = useTranslation();
  const social = useAppSelector((state) => getFilters(state, FILTER_KEYS.LESSON_LIST).social);
  return (
    <View style={styles.page}>
      <HeaderBar title={getLessonFilterLabel(social, t)} showMenuButton={useShowMenuButton()} />
      <DesktopLayout>
        <PausedWhileCovered>
          <FilteredLessons />
        </PausedWhileCovered>
      </DesktopLayout>
    </View>
  );
}

function FilteredLessons() {
  const lessons = useAppSelector((state) => getAllFilteredLessons(state, FILTER_KEYS.LESSON_LIST));
  return <PlainLessonList lessons={lessons} paddingTop={20} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
