import { createContext, use } from 'react';
import { getContrastRatio, toOpaque, toReadable } from '#/models/design/colors';
import { white } from '../theme/palette';

/** Set for a learner who has asked for high contrast: the organisation's colour for texts on its main colour. */
export const HighContrastContext = createContext<string | undefined>(undefined);

/** What is paler than this stands on a dark ground. */
const PALEST_ON_WHITE = 1.4;

/** A text's colour without its transparency, and darkened if it can't be read well on a white page. */
export function toLegible(color: unknown, onMainColor: string) {
  if (typeof color !== 'string') return undefined;
  if (color === 'transparent') return color;
  const isOnDark = isNearWhite(color) || getContrastRatio(color, onMainColor) === 1;
  return isOnDark ? toOpaque(color) : toReadable(toOpaque(color));
}

/** The background of a text. In high contrast it is darkened where a white text could not be read on it. */
export function useLegibleGround(color: string, textColor: string = white) {
  const isHighContrast = use(HighContrastContext) !== undefined;
  return isHighContrast && isNearWhite(textColor) && !isNearWhite(color) ? toReadable(color) : color;
}

function isNearWhite(color: string | undefined) {
  const contrast = getContrastRatio(color, white);
  return contrast > 0 && contrast < PALEST_ON_WHITE;
}
