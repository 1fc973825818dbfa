import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';
import { SidebarProfileCard } from './SidebarProfileCard';

export function HomeContentSidebar() {
  return (
    <SidebarProfileCard>
      <InlinePlaceholder feature="Sprints and memorization" />
    </SidebarProfileCard>
  );
}
