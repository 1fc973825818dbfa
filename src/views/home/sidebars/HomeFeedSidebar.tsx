import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import { SidebarProfileCard } from './SidebarProfileCard';

export function HomeFeedSidebar() {
  return (
    <SidebarProfileCard>
      <InlinePlaceholder feature="Communities" />
    </SidebarProfileCard>
  );
}
