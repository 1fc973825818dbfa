/*
 * Shows the top of a ranking as a feed card, with one AutoRankingItem for each row.
 */
import { View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getRankingFromActions } from '#/models/feed/actionContent';
import { WidgetsWrapper } from '../frame/WidgetsWrapper';
import type { WidgetProps } from '../widgetProps';
import { AutoRankingItem } from './AutoRankingItem';

/** The first three, in the server's order. */
export function AutoRankingTimelineWidget(props: WidgetProps) {
  const t = useTranslation();
  // Fewer than three rows are shown as they are. A missing ranking or score map gives undefined,
  // which the next line treats like an empty list.
  const podium = getRankingFromActions(props.action)?.scoreMap?.slice(0, 3);
  if (!podium?.length) return null;

  // The rank is the position in the list, index + 1, so equal scores still get different ranks.
  return (
    <WidgetsWrapper {...props} title={t('global-user:timelineWidgets.auto-ranking.title')}>
      <View>
        {podium.map((row, index) => (
          <AutoRankingItem key={row._userId} scoreboard={row} rank={index + 1} isLarge={props.isLarge} />
        ))}
      </View>
    </WidgetsWrapper>
  );
}
