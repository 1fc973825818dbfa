/*
 * Finds the edited tip in the store and hands it to the timeline screen with the design and the
 * marker from the route. The key is made from the tip's cuts, so when they change React mounts a
 * new screen, whose state is set from the marker again.
 */
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { describeCuts, getTipsTimeline } from '#/models/tips/video/timelineParts';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { readMarker } from '../readMarker';
import type { StepScreenProps } from '../steps/steps';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import { VideoTimelineHome } from './VideoTimelineHome';

/** After each edit of the timeline it starts again, at the marker that the editor came back with. */
export function VideoTimelineHomeRoot({ route }: StepScreenProps) {
  const design = useDesign();
  const { tipsCid } = useTipsEditionScreenProps();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  // Without an edited tip in the store there is nothing to draw.
  if (!tip) return null;
  return (
    <VideoTimelineHome
      key={describeCuts(getTipsTimeline(tip))}
      currentTip={tip}
      design={design}
      markerPosition={readMarker(route.params)}
    />
  );
}
