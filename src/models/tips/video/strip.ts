import { memo } from '#/models/helpers/memo';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '../editing/tipsEditorConstants';
import type { TipOverlay } from './tipVideo';

// Every view of a timeline is drawn at one scale.

const { ONE_SECOND_WIDTH, TIME_PER_TICK } = TRIMMER;

export const toPoints = (ms: number) => (ms / 1000) * ONE_SECOND_WIDTH;

/** The time under the marker of a strip that is scrolled this far. */
export const toScrubbedTime = (offset: number) => roundInteger((1000 * offset) / ONE_SECOND_WIDTH, TIME_PER_TICK);

/** Deals the texts into rows in which none overlaps another. */
export const getOverlayRows = memo((overlays: readonly TipOverlay[]) => {
  const rows: TipOverlay[][] = [];
  for (const overlay of overlays) {
    const row = rows.find((placed) => !placed.some((other) => overlap(overlay, other)));
    if (row) row.push(overlay);
    else rows.push([overlay]);
  }
  return rows;
});

const overlap = (a: TipOverlay, b: TipOverlay) => a.startPos < b.endPos && a.endPos > b.startPos;

type View = { readonly width: number; readonly offset: number };

/** How far to scroll so that a marker that has moved stays in view, or nothing when it does. */
export function followMarker({ width, offset }: View, from: number, to: number) {
  const margin = 0.22 * width;
  if (to === 0) return 0;
  if (to > from && to > offset + width - margin) return offset + 2 * margin;
  if (to < from && to < offset + margin) return Math.max(offset - 2 * margin, 0);
  return undefined;
}
