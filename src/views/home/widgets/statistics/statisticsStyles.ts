import { StyleSheet } from 'react-native';
import { elevationStyles } from '#/views/components/theme/elevation';
import { divider, white } from '#/views/components/theme/palette';

export const statisticsStyles = StyleSheet.create({
  card: { marginTop: 12, paddingHorizontal: 12, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl3 },
  /** A shape of a skeleton. */
  bone: { borderRadius: 5, backgroundColor: divider },
});
