import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function TrackLargeListSmall({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Tracks" style={containerStyle} />;
}
