import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import type { Design } from '#/models/design/design';
import { getBlockFilter, getBlockLessons } from '#/models/home/lessonBlocks';
import type { Lessons } from '#/models/lessons/lesson';
import { getOrderedLessonCarouselTabs } from '#/models/lessons/lists/carousels';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { goToLessonList } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LessonCompactCardItem } from '#/views/catalogue/lessons/cards/LessonCompactCardItem';
import { LessonDetailedCardItem } from '#/views/catalogue/lessons/cards/LessonDetailedCardItem';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { ITEM_HEIGHT, LessonTabButton } from './LessonTabButton';

export type LessonTabsProps = {
  title?: string;
  design: Design;
  lessons: Lessons;
  availablesCarouselItems: readonly string[] | undefined;
  containerStyle?: StyleProp<ViewStyle>;
};

type Props = LessonTabsProps & { nbrOfLessonsToShow: number; showExtendedItems?: boolean };

/** Shows the first tab, whichever that is, until the learner has chosen one. */
export function LessonTabsContent(props: Props) {
  const { design, lessons } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [chosenTab, setChosenTab] = useState<string>();
  const tabs = getOrderedLessonCarouselTabs(lessons, props.availablesCarouselItems);
  const block = chosenTab ?? tabs?.[0];
  const blockLessons = useAppSelector((state) => getBlockLessons(state, lessons, block));
  if (!tabs?.length) return null;

  const shown = blockLessons.slice(0, props.nbrOfLessonsToShow);
  return (
    <View style={props.containerStyle}>
      <TitleWithShowMore
        title={props.title ?? t('global-user:widgets.lesson.title')}
        barColor={design.mainColor}
        showMoreBtnTextColor={design.mainColor}
        hideShowMore={shown.length === 0}
        nbrOfRemainingItems={blockLessons.length - shown.length}
        onShowMorePress={() => dispatch(goToLessonList({ social: getBlockFilter(block) }))}
      />
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => (
          <LessonTabButton
            key={tab}
            value={tab}
            label={t(`global-user:widgets.lessonTabsViewer.tabs.${tab}`, { defaultValue: tab })}
            isActive={tab === block}
            mainColor={design.mainColor}
            onPress={setChosenTab}
          />
        ))}
      </View>
      <Grid lessons={shown} design={design} isOneColumn={shown.length <= 1 || props.showExtendedItems} />
    </View>
  );
}

function Grid({ lessons, design, isOneColumn }: { lessons: Lessons; design: Design; isOneColumn?: boolean }) {
  const categories = useAppSelector(getCategoriesById);
  const activities = useAppSelector(getLessonsActivities);
  const Card = isOneColumn ? LessonDetailedCardItem : LessonCompactCardItem;
  return (
    <View style={styles.grid}>
      {lessons.map((lesson, index) => (
        <View key={lesson._id} style={[styles.cell, !isOneColumn && (index % 2 ? styles.right : styles.left)]}>
          <Card
            lesson={lesson}
            lessonActivity={getLessonActivity(activities, lesson._id)}
            design={design}
            categories={categories}
            disableShowAuthors
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { minHeight: ITEM_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', gap: 15, marginVertical: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '100%', paddingHorizontal: 2, paddingVertical: 5 },
  left: { width: '50%', paddingRight: 5 },
  right: { width: '50%', paddingLeft: 5 },
});
