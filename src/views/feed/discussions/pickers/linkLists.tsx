import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { CONTENT_TYPE, type ContentTab } from '#/models/discussions/text/linkedContent';
import type { Lesson } from '#/models/lessons/lesson';
import { filterLessonByCategoriesAndTextSearch } from '#/models/lessons/lists/textSearch';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getTipsListSortByDateAndCompleted } from '#/models/tips/lists/listSelectors';
import { filterTipsByTextSearch } from '#/models/tips/lists/tipsMatching';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { LessonItemList } from '#/views/catalogue/lists/LessonItemList';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipListItem } from '#/views/tips/TipListItem';

type Props<Content> = { searchText: string; onSelectContentItem: (content: Content) => void };

export function DiscussionLinkLessonList({ searchText, onSelectContentItem }: Props<Lesson>) {
  const { mainColor } = useDesign();
  const lessons = useAppSelector(getAllAvailableLessons);
  return (
    <LessonItemList
      lessons={filterLessonByCategoriesAndTextSearch(lessons, searchText)}
      mainColor={mainColor}
      onPressItem={onSelectContentItem}
      customNoItemRenderer={() => <NoMatch itemType={CONTENT_TYPE.LESSON} />}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.rows}
    />
  );
}

export function DiscussionLinkTipsList({ searchText, onSelectContentItem }: Props<Tip>) {
  const { mainColor } = useDesign();
  const tips = useAppSelector(getTipsListSortByDateAndCompleted);
  return (
    <UniversalFlatlist
      data={filterTipsByTextSearch(tips, searchText)}
      keyExtractor={({ cid }) => cid}
      renderItem={({ item }) => (
        <TipListItem tip={item} mainColor={mainColor} onPress={onSelectContentItem} style={styles.tip} />
      )}
      ListEmptyComponent={<NoMatch itemType={CONTENT_TYPE.TIPS} />}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.rows}
    />
  );
}

function NoMatch({ itemType }: { itemType: ContentTab }) {
  const t = useTranslation();
  return (
    <View style={styles.noMatch}>
      <Text style={styles.title}>{t(`global-user:${itemType}.noResultsTitle`)}</Text>
      <Text style={styles.title}>{t(`global-user:${itemType}.noResultsSubtitle`)}</Text>
      <Text style={styles.advice}>{t(`global-user:${itemType}.noResultsAdvice`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 12 },
  tip: { marginVertical: 3 },
  noMatch: { margin: 30, gap: 10 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: darkGrey300 },
  advice: { fontSize: 14, color: darkGrey300 },
});
