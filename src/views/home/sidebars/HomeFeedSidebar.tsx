/*
 * Shows the community chooser above the profile card, or the profile card alone for a user without
 * feed communities.
 */
import type { Design } from '#/models/design/design';
import { getMainFeedEnabled } from '#/models/design/selectors';
import { hasFeedCommunities } from '#/models/user/communities';
import { useAppSelector } from '#/store/hooks';
import { SidebarProfileCard } from './SidebarProfileCard';
import { sidebarStyles } from './sidebarStyles';
import { TimelineGroupChooser } from './TimelineGroupChooser';

export function HomeFeedSidebar({ design }: { design: Design }) {
  const hasCommunities = useAppSelector(hasFeedCommunities);
  // Without a main feed the chooser hides its close icon, since there would be no general feed to
  // go back to.
  const hasMainFeed = useAppSelector(getMainFeedEnabled);
  return (
    <>
      {hasCommunities && (
        <TimelineGroupChooser design={design} hideCloseIcon={!hasMainFeed} style={sidebarStyles.card} />
      )}
      <SidebarProfileCard design={design} style={sidebarStyles.card} />
    </>
  );
}
