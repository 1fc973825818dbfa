import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import { pushStartLessonPage } from '#/navigation/actions/pages';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LessonVerticalCardHorizontalList } from '#/views/catalogue/lessons/cards/LessonVerticalCardHorizontalList';
import { toEdges } from '#/views/components/lists/toEdges';
import type { LessonStartProps } from '../useLessonStartProps';
import { LessonStartContentSection } from './LessonStartContentSection';

type Props = Pick<LessonStartProps, 'recommandedLessons' | 'design'> & {
  style?: StyleProp<ViewStyle>;
  /** What the page keeps free, and the cards run through. */
  side?: number;
};

export function LessonStartRecommandationContent({ recommandedLessons, design, style, side }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(getCategoriesById);
  return (
    <LessonStartContentSection
      title={t('global-user:recommendation.title')}
      description={t('global-user:recommendation.description')}
      style={style}
    >
      <LessonVerticalCardHorizontalList
        lessons={recommandedLessons}
        design={design}
        categories={categories}
        {...(side && toEdges(side))}
        onItemPress={(lesson) => dispatch(pushStartLessonPage(lesson._id))}
      />
    </LessonStartContentSection>
  );
}
