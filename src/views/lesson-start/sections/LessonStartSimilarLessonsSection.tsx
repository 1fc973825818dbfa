import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import { getSimilarLessons } from '#/models/lessons/lists/learnerLessons';
import { useAppSelector } from '#/store/hooks';
import { LessonVerticalCardHorizontalList } from '#/views/catalogue/lessons/cards/LessonVerticalCardHorizontalList';
import { toEdges } from '#/views/components/lists/toEdges';
import { MOBILE_COLUMN_PADDING } from '../layoutConstants';
import type { BlockProps } from '../useLessonStartProps';
import { LessonStartContentSection } from './LessonStartContentSection';

type Props = BlockProps<'design'> & { style?: StyleProp<ViewStyle> };

export function LessonStartSimilarLessonsSection({ lesson, design, style }: Props) {
  const t = useTranslation();
  const lessons = useAppSelector((state) => getSimilarLessons(state, lesson, 6));
  const categories = useAppSelector(getCategoriesById);
  if (lessons.length === 0) return null;

  return (
    <LessonStartContentSection
      title={t('global-user:lessonStart.randomRecommandation.title')}
      description={t('global-user:lessonStart.randomRecommandation.description')}
      style={style}
    >
      <LessonVerticalCardHorizontalList {...{ lessons, design, categories }} {...toEdges(MOBILE_COLUMN_PADDING)} />
    </LessonStartContentSection>
  );
}
