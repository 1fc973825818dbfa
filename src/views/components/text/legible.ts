import { createContext } from 'react';
import { getContrastRatio, highContrastColorCalc } from '#/models/design/colors';
import { white } from '../theme/palette';

/** The learner has asked for high contrast. */
export const HighContrastContext = createContext(false);

const MIN_CONTRAST = 4.5;
/** What is paler than this stands on a dark ground. */
const PALEST_ON_WHITE = 1.4;
/** Just above the least contrast with white. */
const LUMINANCE = 0.18;

/** A text's colour, darkened if it is one for white pages that cannot be read well there. */
export function toLegible(color: unknown) {
  if (typeof color !== 'string') return undefined;
  const contrast = getContrastRatio(color, white);
  return contrast >= PALEST_ON_WHITE && contrast < MIN_CONTRAST ? highContrastColorCalc(color, LUMINANCE) : color;
}
