import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function TipsHorizontalScrollWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Tips" style={containerStyle} />;
}
