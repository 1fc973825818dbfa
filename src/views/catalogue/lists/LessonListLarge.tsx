/*
 * Lays out the lesson list for a large screen, with the filters in a sidebar and the lessons as
 * cards beside it. The lessons come in ready to show: `filterKey` goes to the sidebar alone, and
 * nothing is filtered here. `headerTitle` names both the page's header and the list, with no
 * fallback when it is absent.
 */
import { StyleSheet, View } from 'react-native';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { CloseHeader } from '#/views/components/page/header/CloseHeader';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { FiltersSidebar } from '../filters/FiltersSidebar';
import { LessonDetailedCardListWithTitle } from '../lessons/cards/LessonDetailedCardList';
import type { LessonListPageProps } from './lessonListProps';
import { listStyles } from './listStyles';

export function LessonListLarge({ headerTitle, lessons, filterKey, hideCategory }: LessonListPageProps) {
  const design = useDesign();
  // Without this option the sidebar is told to hide its filter by lesson type.
  const hasLessonTypes = useAppSelector(hasLxpOption);
  return (
    <View style={styles.page}>
      <CloseHeader design={design} title={headerTitle} />
      <DesktopLayout
        renderSidebar={<FiltersSidebar {...{ filterKey, design, hideCategory }} hideTypeFilter={!hasLessonTypes} />}
      >
        <LessonDetailedCardListWithTitle
          lessons={lessons}
          title={headerTitle}
          design={design}
          contentContainerStyle={listStyles.desktopCard}
        />
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
