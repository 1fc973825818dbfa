/*
 * Connects the text editor to the route and the store: it finds the tip being edited, then the
 * text the route names, and passes both on with the marker.
 */
import type { RouteProp } from '@react-navigation/native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getTipVideoOverlay } from '#/models/tips/video/overlays';
import type { TipsEditionStackParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { readMarker } from '../readMarker';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import { OverlayEditInner } from './OverlayEditInner';

type Props = { route: RouteProp<TipsEditionStackParams, 'EditVideoOverlay'> };

export function TipsVideoEditOverlayRoot({ route }: Props) {
  const design = useDesign();
  const { overlayId = '' } = route.params ?? {};
  const { tipsCid } = useTipsEditionScreenProps();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  // Comes after the hooks, which must run on each render whether or not there is a tip.
  if (!tip) return null;
  // The editor copies the text into its state on mount, so the key makes it start afresh for
  // another text.
  return (
    <OverlayEditInner
      key={overlayId}
      currentTip={tip}
      design={design}
      overlay={getTipVideoOverlay(overlayId, tip)}
      markerPosition={readMarker(route.params)}
    />
  );
}
