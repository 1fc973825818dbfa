import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { featuredLessons, sortedFeaturedLessons } from '#/models/lessons/lists/featuredLessons';
import { getAllAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { useAppSelector } from '#/store/hooks';
import { lessonKey } from '#/views/catalogue/lessons/cards/listProps';
import { toEdges } from '#/views/components/lists/toEdges';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { WIDGET_SIDE_PADDING, type WidgetProps } from '../widgetProps';
import { FeaturedLessonCard } from './FeaturedLessonCard';

export function LessonFeaturedWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const isLarge = useAppSelector(isLargeScreen);
  const lessons = useAppSelector((state) =>
    sortedFeaturedLessons(featuredLessons(getAllAvailableLessons(state), getAllAchievedLessons(state))),
  );
  if (lessons.length === 0) return null;

  const row = toEdges(WIDGET_SIDE_PADDING[isLarge ? 'large' : 'small']);
  return (
    <View style={[containerStyle, { gap: isLarge ? 16 : 12 }]}>
      <SectionTitle
        title={t('global-user:lessonFeatured.title')}
        barColor={design.mainColor}
        titleStyle={isLarge && styles.largeTitle}
      />
      <UniversalFlatlist
        horizontal
        data={lessons}
        keyExtractor={lessonKey}
        showsHorizontalScrollIndicator={false}
        snapToInterval={150}
        snapToAlignment="center"
        style={row.style}
        contentContainerStyle={[styles.cards, row.contentContainerStyle]}
        renderItem={({ item }) => <FeaturedLessonCard lesson={item} design={design} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  largeTitle: { fontSize: 22, lineHeight: 24 },
  cards: { gap: 10, paddingBottom: 4 },
});
