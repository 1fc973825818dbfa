import { getContrastRatio, getSetOfColor } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { white } from '#/views/components/theme/palette';

/** Angles are in degrees, counter-clockwise from the right: going down from one to the other is a clockwise turn. */
export const DIAG_GRAPH = { START_ANGLE: 450, END_ANGLE: 90, TOOLTIP_WIDTH: 95, TOOLTIP_HEIGHT: 34 } as const;

const { START_ANGLE, END_ANGLE, TOOLTIP_WIDTH, TOOLTIP_HEIGHT } = DIAG_GRAPH;

/** From the middle of the chart, to the right and down. */
export type Point = { readonly x: number; readonly y: number };

/** `x` and `y` are the label's middle. */
export type LabelPlace = Point & { readonly orientation: 'top' | 'right' | 'bottom' | 'left' };

export const POINTER_LENGTH = 4;
const LINE_LENGTH = 15;

export const calculateGraphHeightFromWidth = (width: number) => width + 10 - 2 * (TOOLTIP_WIDTH - TOOLTIP_HEIGHT);

/** What the labels leave to the chart. */
export const getGraphRadius = (width: number, height: number) =>
  Math.max(Math.min(width / 2 - TOOLTIP_WIDTH - 15, height / 2 - TOOLTIP_HEIGHT - 10), 0);

/** The themes run clockwise from the top. */
export function getPointOnAxis(index: number, count: number, distance: number): Point {
  const angle = ((START_ANGLE + (index / count) * (END_ANGLE - START_ANGLE)) * Math.PI) / 180;
  return { x: distance * Math.cos(angle), y: -distance * Math.sin(angle) };
}

/** Each label at the end of its axis. Where they are crowded, they step outwards to make room for each other. */
export function placeLabels(count: number, chartWidth: number, chartHeight: number): LabelPlace[] {
  const radius = getGraphRadius(chartWidth, chartHeight);
  const reach = radius + POINTER_LENGTH + TOOLTIP_HEIGHT / 2;
  const ends = Array.from({ length: count }, (_, index) => getPointOnAxis(index, count, radius));

  /** How far from the middle line a label must stand, to clear those on its side that are nearer to that line. */
  const clearance = (index: number): number => {
    const { x, y } = ends[index] ?? { x: 0, y: 0 };
    const inner = index + (x * y < 0 ? 1 : -1);
    const innerY = ends[inner]?.y ?? 0;
    if (Math.abs(y) < 1) return 0;
    const isAcross = innerY * y < 0 && Math.abs(innerY) >= 1;
    return Math.max(Math.abs(y), isAcross ? TOOLTIP_HEIGHT / 2 : clearance(inner) + TOOLTIP_HEIGHT);
  };

  return ends.map(({ x, y }, index) => {
    if (index === 0) return { x: 0, y: -reach, orientation: 'top' };
    if (index === count / 2) return { x: 0, y: reach, orientation: 'bottom' };
    const height = Math.min(clearance(index), (chartHeight - TOOLTIP_HEIGHT) / 2);
    const isBesideEndLabel = height > reach - TOOLTIP_HEIGHT && (y < 0 || count % 2 === 0);
    const gap = Math.max(Math.abs(x), isBesideEndLabel ? TOOLTIP_WIDTH / 2 : 0) + POINTER_LENGTH;
    return {
      x: Math.sign(x) * (gap + TOOLTIP_WIDTH / 2),
      y: Math.sign(y) * height,
      orientation: x > 0 ? 'right' : 'left',
    };
  });
}

/** At most two short lines for each name; what doesn't fit is left out. */
export function splitLabel(name: string | readonly string[] | undefined): string[] {
  if (typeof name !== 'string') return name?.flatMap((item) => splitLabel(item)) ?? [];
  const lines: string[] = [];
  for (const word of name.split(/[\s,]+/).filter(Boolean)) {
    const line = lines.at(-1);
    if (line !== undefined && line.length + word.length < LINE_LENGTH) lines[lines.length - 1] = `${line} ${word}`;
    else if (lines.length < 2) lines.push(word);
    else break;
  }
  return lines;
}

/** From the main colour towards its text colour, stopping short of one that can't be seen on the page. */
export function getSeriesColors({ mainColor, mainColorText }: Design, count: number) {
  const ends = [mainColor, mainColorText];
  if (count === 1) return getSetOfColor(ends, 3).slice(1, 2);
  const isEndVisible = getContrastRatio(mainColorText, white) >= 1.5;
  return getSetOfColor(ends, isEndVisible ? count : count + 1).slice(0, count);
}
