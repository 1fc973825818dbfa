import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function RecommendedTracksWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Recommended tracks" style={containerStyle} />;
}
