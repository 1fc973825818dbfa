import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import type { WidgetProps } from '../widgetProps';

export function CatalogCategoriesWidget({ containerStyle }: WidgetProps) {
  return <InlinePlaceholder feature="Categories" style={containerStyle} />;
}
