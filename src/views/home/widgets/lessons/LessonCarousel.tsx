import { useLayoutEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getBlockFilter, getCarouselSlides } from '#/models/home/lessonBlocks';
import type { Lessons } from '#/models/lessons/lesson';
import { LESSON_CAROUSEL_BLOCLIST as BLOCKS, type CarouselBlockType } from '#/models/lessons/lessonEnums';
import { goToLessonList } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { getLessonFilterLabel } from '#/views/catalogue/lessons/lessonLabels';
import { LessonItemsBlock } from '#/views/catalogue/lessons/rows/LessonItemsBlock';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { Touchable } from '#/views/components/buttons/Touchable';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { WIDGET_SIDE_PADDING } from '../widgetProps';

type Props = {
  allowedItems: readonly string[];
  lessons: Lessons;
  /** That of the window. */
  width: number;
  design: Design;
  style?: StyleProp<ViewStyle>;
};

const GAP = WIDGET_SIDE_PADDING.small;

/** Blocks of lessons side by side. The next one peeps in, to show that there is more. */
export function LessonCarousel({ allowedItems, lessons, width, design, style }: Props) {
  const slides = useAppSelector((state) => getCarouselSlides(state, lessons, allowedItems));
  const row = useRef<ScrollView>(null);
  const firstType = slides[0]?.type;
  // A browser stays with the slide that it has snapped to, also when another one comes before it.
  useLayoutEffect(() => row.current?.scrollTo({ x: 0, animated: false }), [firstType]);
  if (slides.length === 0) return null;

  const slideWidth = slides.length === 1 ? width - GAP : 0.94 * width - 20;
  return (
    <View style={style}>
      <ScrollView
        ref={row}
        horizontal
        // A browser snaps by the first of these, a device by the second.
        pagingEnabled
        snapToInterval={slideWidth}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        style={styles.slider}
        contentContainerStyle={styles.slides}
      >
        {slides.map(({ type, items }) => (
          <View key={type} style={[styles.slide, { width: slideWidth }]}>
            <Slide type={type} items={items} mainColor={design.mainColor} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function Slide({ type, items, mainColor }: { type: CarouselBlockType; items: Lessons; mainColor: string }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const social = getBlockFilter(type);
  const title = type === BLOCKS.ONGOING ? t('global-user:ongoing.title') : getLessonFilterLabel(social, t);
  const showAll = () => dispatch(goToLessonList({ social }));

  return (
    <PressableArea onPress={showAll} style={styles.card}>
      <Touchable aria-label={title} onPress={showAll} style={styles.overTitle} />
      <LessonItemsBlock title={title} lessons={items} mainColor={mainColor} />
    </PressableArea>
  );
}

const styles = StyleSheet.create({
  slider: { marginHorizontal: -GAP, marginVertical: -8 },
  slides: { paddingRight: GAP, paddingVertical: 8 },
  slide: { flexGrow: 1, paddingLeft: GAP },
  card: {
    flexGrow: 1,
    padding: 14,
    paddingBottom: 8,
    borderRadius: 12,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  overTitle: { position: 'absolute', top: 0, left: 0, right: 0, height: 46, zIndex: 1, borderRadius: 12 },
});
