import chroma, { type Color } from 'chroma-js';
import { memo } from '#/models/helpers/memo';

/** The colour as `rgba(…)`. No opacity, or 0, is taken as 0.1. */
export const alpha = memo((color: string, opacity?: number) =>
  chroma.valid(color) ? `rgba(${chroma(color).rgb().join(',')},${opacity || 0.1})` : color,
);

export const brighten = memo((color: string, amount?: number) => change(color, (parsed) => parsed.brighten(amount)));
export const darken = memo((color: string, amount?: number) => change(color, (parsed) => parsed.darken(amount)));

export const brightenFac = (amount: number) => memo((color: string) => brighten(color, amount));
export const lightbrighten = brightenFac(0.5);
export const brightenStrong = brightenFac(2);

/** The colour moved to a relative luminance, from 0 (black) to 1 (white). */
export const highContrastColorCalc = memo((color: string, target: number) =>
  change(color, (parsed) => parsed.luminance(target)),
);
export const halfLuminance = (color: string) => highContrastColorCalc(color, 0.5);
export const luminance = (color: string) => highContrastColorCalc(color, 0.8);

/**
 * The colour, darkened where it is too pale for a text on white or on a pale grey or tint. A white text can be read on
 * it then, too.
 */
export const toReadable = memo((color: string) =>
  getContrastRatio(color, '#ffffff') < 5.9 ? highContrastColorCalc(color, 0.128) : color,
);

export const toOpaque = memo((color: string) => change(color, (parsed) => parsed));

/** `count` colours, evenly spread on a curve from the first of `colors` to the last. */
export const getSetOfColor = memo((colors: readonly string[], count: number): readonly string[] => {
  const stops = colors.filter((color) => chroma.valid(color));
  if (stops.length === 0) return [];
  const colorAt = chroma.bezier(stops.length > 1 ? stops : [...stops, ...stops]);
  return Array.from({ length: count }, (_, index) => colorAt(index / Math.max(count - 1, 1)).hex('rgb'));
});

/** From 1 to 21, as WCAG defines it; 0 when a colour is missing. */
export const getContrastRatio = memo((first?: string, second?: string) =>
  first && second && chroma.valid(first) && chroma.valid(second) ? chroma.contrast(first, second) : 0,
);

export function isContrastRatioAcceptable(first: string | undefined, second: string | undefined, minimum: number) {
  const ratio = getContrastRatio(first, second);
  return ratio > 0 && ratio >= minimum;
}

/** Colours are typed in by an organisation: one that can't be read is handed back rather than ending the screen. */
const change = (color: string, operation: (parsed: Color) => Color) =>
  chroma.valid(color) ? operation(chroma(color)).hex('rgb') : color;
