import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function RankingSmallWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Ranking" style={containerStyle} />;
}
