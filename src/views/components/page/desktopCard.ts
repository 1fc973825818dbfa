import { getElevationStyle } from '../theme/elevation';
import { white } from '../theme/palette';
import { DESKTOP_CONTAINER_ELEVATION, DESKTOP_CONTAINER_PADDING, DESKTOP_CONTAINER_RADIUS } from './desktopConstants';

/** What makes a page's content a raised card within `DesktopLayout`. */
export const desktopCardStyle = {
  marginVertical: DESKTOP_CONTAINER_PADDING,
  marginHorizontal: DESKTOP_CONTAINER_ELEVATION,
  borderRadius: DESKTOP_CONTAINER_RADIUS,
  backgroundColor: white,
  ...getElevationStyle(DESKTOP_CONTAINER_ELEVATION),
} as const;
