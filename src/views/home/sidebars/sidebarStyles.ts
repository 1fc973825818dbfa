/*
 * Gives the sidebar's blocks one shared card look; the bottom margin spaces them, so parents need
 * no gap of their own.
 */
import { StyleSheet } from 'react-native';
import { DESKTOP_CONTAINER_RADIUS } from '#/views/components/page/desktopConstants';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

export const sidebarStyles = StyleSheet.create({
  card: {
    width: '100%',
    marginBottom: 16,
    padding: 16,
    borderRadius: DESKTOP_CONTAINER_RADIUS,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
});
