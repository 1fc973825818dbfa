/*
 * Finds the tip being edited and the timeline part named by the route, and gives them with the
 * part's asset to the editing form. They are looked up again when the tip in the store changes, so
 * the form works on the current one.
 */
import type { RouteProp } from '@react-navigation/native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getTipsTimelinePart } from '#/models/tips/video/timelineParts';
import { getTipsAsset } from '#/models/tips/video/videoData';
import type { TipsEditionStackParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import { TimelinePartEditInner } from './TimelinePartEditInner';

type Props = { route: RouteProp<TipsEditionStackParams, 'EditVideoTimeline'> };

export function TipsVideoEditTimelineRoot({ route }: Props) {
  const design = useDesign();
  const { tipsCid } = useTipsEditionScreenProps();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  const part = getTipsTimelinePart(tip, route.params?.timelinePartId);
  // This is also the case after a deletion, once the part is gone from the tip.
  if (!tip || !part) return null;
  // The key gives another part a fresh form, and so a range read from that part.
  return (
    <TimelinePartEditInner
      key={part.cid}
      currentTip={tip}
      design={design}
      timelinePart={part}
      asset={getTipsAsset(tip, part.assetId)}
    />
  );
}
