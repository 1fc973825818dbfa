import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function GlobalStatsSmallWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Statistics" style={containerStyle} />;
}
