import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function AuthorSmallWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Contributors" style={containerStyle} />;
}
