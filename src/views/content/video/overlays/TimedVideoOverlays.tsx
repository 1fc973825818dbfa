import { memo } from 'react';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { useDesign } from '#/views/components/theme/useDesign';
import { VideoOverlayByLayoutModel } from './VideoOverlayByLayoutModel';

/** The texts over a video, each within its time. A later one lies above an earlier one. */
export function TimedVideoOverlays({ overlays, time = 0 }: { overlays?: readonly TipOverlay[]; time?: number }) {
  const design = useDesign();
  return overlays?.map((overlay) => (
    <Overlay key={overlay.cid} overlay={overlay} design={design} isVisible={holds(overlay, time)} />
  ));
}

/** Time passes far more often than a text comes or goes. */
const Overlay = memo(VideoOverlayByLayoutModel);

/** A position that has been through seconds and back is not quite what it was. */
const ROUNDING = 0.01;

const holds = ({ startPos, endPos }: TipOverlay, time: number) =>
  time + ROUNDING >= startPos - ROUNDING && time < endPos - ROUNDING;
