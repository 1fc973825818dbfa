import { StyleSheet } from 'react-native';
import { darkGrey100 } from '#/views/components/theme/palette';

export const sessionStyles = StyleSheet.create({
  /** Of a button. */
  label: { fontSize: 14, fontWeight: 'bold' },
  largeLabel: { fontSize: 16, fontWeight: 'bold' },
  fullWidth: { width: '100%' },
  separator: { width: '100%', height: 1, backgroundColor: darkGrey100 },
});
