import { useTranslation } from '#/i18n/useTranslation';
import type { JoinedCategoryProgression } from '#/models/profile/profilePage';
import { type ListTitle, TitledList } from '#/views/components/lists/TitledList';
import { CardGrid, type GridLook } from '../CardGrid';
import { BadgeCategoryProgressionHorizontalItem } from './BadgeCategoryProgressionHorizontalItem';

type Props = GridLook & { categoryProgressions: readonly JoinedCategoryProgression[]; maxNbrOfItems?: number };

export const BadgeCategoryProgressionVerticalList = (props: Props) => <Cards {...props} columns={1} />;
export const BadgeCategoryProgressionVerticalRowList = (props: Props) => <Cards {...props} columns={2} />;

export const BadgeCategoryProgressionVerticalListWithTitle = (props: Props & ListTitle) => (
  <TitledCards {...props} columns={1} />
);
export const BadgeCategoryProgressionVerticalRowListWithTitle = (props: Props & ListTitle) => (
  <TitledCards {...props} columns={2} />
);

function Cards({ categoryProgressions, maxNbrOfItems, ...grid }: Props & { columns: number }) {
  return (
    <CardGrid
      {...grid}
      items={categoryProgressions.slice(0, maxNbrOfItems)}
      keyOf={({ _categoryId }) => _categoryId}
      renderCard={(entry) => <BadgeCategoryProgressionHorizontalItem categoryProgression={entry} />}
    />
  );
}

function TitledCards(props: Props & ListTitle & { columns: number }) {
  const t = useTranslation();
  return (
    <TitledList
      {...props}
      title={props.title ?? t('global-user:categoryProgression.title')}
      count={props.categoryProgressions.length}
    >
      <Cards {...props} />
    </TitledList>
  );
}
