/*
 * Resolves the route of the pause editor into a tip, an overlay and a marker, and renders nothing
 * while the store has no such tip.
 */
import type { RouteProp } from '@react-navigation/native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getTipVideoOverlay } from '#/models/tips/video/overlays';
import type { TipsEditionStackParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { readMarker } from '../readMarker';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import { InsertEditInner } from './InsertEditInner';

type Props = { route: RouteProp<TipsEditionStackParams, 'EditVideoInsert'> };

export function TipsVideoEditInsertRoot({ route }: Props) {
  const design = useDesign();
  // The id also serves as the key of the inner component. Another insert therefore remounts it,
  // which its draft state needs in order to start from the new overlay.
  const { insertId = '' } = route.params ?? {};
  const { tipsCid } = useTipsEditionScreenProps();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  if (!tip) return null;
  return (
    <InsertEditInner
      key={insertId}
      currentTip={tip}
      design={design}
      overlay={getTipVideoOverlay(insertId, tip)}
      markerPosition={readMarker(route.params)}
    />
  );
}
