import type { FilterKey } from '#/models/filters/filterKeys';
import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';

export function FiltersSidebar(_props: { filterKey: FilterKey; hideTypeFilter?: boolean }) {
  return <InlinePlaceholder feature="Filters" />;
}
