import { StyleSheet } from 'react-native';
import {
  DESKTOP_CONTAINER_ELEVATION,
  DESKTOP_CONTAINER_PADDING,
  DESKTOP_CONTAINER_RADIUS,
} from '#/views/components/page/desktopConstants';
import { getElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

/** On a desktop, a scene's content stands on a card. */
export const sceneStyles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    backgroundColor: white,
    ...getElevationStyle(DESKTOP_CONTAINER_ELEVATION),
  },
  aroundCard: { paddingHorizontal: DESKTOP_CONTAINER_ELEVATION, paddingBottom: DESKTOP_CONTAINER_PADDING },
});
