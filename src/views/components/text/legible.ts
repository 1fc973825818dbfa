import { createContext } from 'react';
import { getChroma, getContrastRatio, highContrastColorCalc } from '#/models/design/colors';
import { white } from '../theme/palette';

/** The learner has asked for high contrast. */
export const HighContrastContext = createContext(false);

/** Enough for 4.5 on the pale grey pages too. */
const MIN_CONTRAST = 5.1;
/** What is paler than this stands on a dark ground. */
const PALEST_ON_WHITE = 1.4;
/** That of a text with the least contrast. */
const LUMINANCE = 0.155;
/** What has more colour is the organisation's, which has a pair of its own for high contrast, or stands on a picture. */
const MAX_CHROMA = 20;

/** A text's colour, darkened if it is a grey for white pages that cannot be read well there. */
export function toLegible(color: unknown) {
  if (typeof color !== 'string') return undefined;
  if (getChroma(color) > MAX_CHROMA) return color;
  const contrast = getContrastRatio(color, white);
  return contrast >= PALEST_ON_WHITE && contrast < MIN_CONTRAST ? highContrastColorCalc(color, LUMINANCE) : color;
}
