import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function LiveSessionsWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Live sessions" style={containerStyle} />;
}
