import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LessonStartContentSection } from '#/views/lesson-start/sections/LessonStartContentSection';
import { RankingItemList, type RankingListProps } from '../RankingItemList';

type Props = RankingListProps & {
  /** All of them by default. */
  numberOfRankings?: number;
  /** The whole ranking is open, so the link leads back. */
  seeMoreRankings?: boolean;
  showRankingLink?: boolean;
  onLinkPress?: () => void;
  revertLinkIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** The ranking on a large start page. A few rows stand within the page; the whole ranking scrolls by itself. */
export function LessonStartRankingContent(props: Props) {
  const { rankings, numberOfRankings, seeMoreRankings, showRankingLink, onLinkPress, revertLinkIcon, ...list } = props;
  const t = useTranslation();
  return (
    <RankingItemList
      {...list}
      rankings={rankings?.slice(0, numberOfRankings)}
      itemSize="big"
      useBasicView={numberOfRankings !== undefined}
      ListHeaderComponent={
        <LessonStartContentSection
          title={t('global-user:ranking.title')}
          description={t('global-user:ranking.lesson.description')}
          showLink={showRankingLink}
          linkLabel={t(seeMoreRankings ? 'global-user:ranking.seeLess' : 'global-user:ranking.seeMore')}
          onLinkPress={onLinkPress}
          revertLinkIcon={revertLinkIcon}
        />
      }
    />
  );
}
