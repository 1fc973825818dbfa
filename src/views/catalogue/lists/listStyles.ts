/*
 * Holds the card look for list content in the desktop column, measured by the shared desktop
 * constants; the elevation is spread last, so it wins over an equal key above it.
 */
import { StyleSheet } from 'react-native';
import {
  DESKTOP_CONTAINER_ELEVATION,
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_CONTAINER_RADIUS,
} from '#/views/components/page/desktopConstants';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

export const listStyles = StyleSheet.create({
  /** For the content of a list that stands in the desktop's column. */
  desktopCard: {
    marginVertical: DESKTOP_CONTAINER_PADDING,
    marginHorizontal: DESKTOP_CONTAINER_ELEVATION,
    padding: DESKTOP_CONTAINER_PADDING,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
});
