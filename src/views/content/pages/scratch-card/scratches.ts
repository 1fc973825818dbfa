/** Points are shares of the card's side, so that scratches outlast a change of its size. */
export type Point = { readonly x: number; readonly y: number };

export type Scratches = {
  /** For SVG, in a box of 1 by 1. */
  readonly path: string;
  readonly last?: Point;
  /** The cells of a grid over the card that the brush has passed. */
  readonly cleared: ReadonlySet<number>;
};

const GRID = 20;

export const UNSCRATCHED: Scratches = { path: '', cleared: new Set() };

/** Draws on from the last point, or begins a stroke. */
export function scratch(before: Scratches, to: Point, brush: number, isNewStroke: boolean): Scratches {
  const from = (!isNewStroke && before.last) || to;
  const cleared = new Set(before.cleared);
  for (let cell = 0; cell < GRID * GRID; cell++) {
    const middle = { x: ((cell % GRID) + 0.5) / GRID, y: (Math.floor(cell / GRID) + 0.5) / GRID };
    if (distanceToLine(middle, from, to) <= brush / 2) cleared.add(cell);
  }
  const place = `${to.x.toFixed(3)} ${to.y.toFixed(3)}`;
  return { path: before.path + (from === to ? `M${place}h0.001` : `L${place}`), last: to, cleared };
}

export const getClearedPercent = ({ cleared }: Scratches) => (100 * cleared.size) / (GRID * GRID);

function distanceToLine(point: Point, from: Point, to: Point) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((point.x - from.x) * dx + (point.y - from.y) * dy) / (dx * dx + dy * dy) || 0;
  const share = Math.min(Math.max(along, 0), 1);
  return Math.hypot(point.x - from.x - share * dx, point.y - from.y - share * dy);
}
