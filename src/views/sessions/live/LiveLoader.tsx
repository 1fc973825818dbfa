/*
 * Fills the page with a header and a spinner while the live player isn't ready; the header has no
 * title or date yet, takes the caller's search, and is told to skip the confirmation of a close.
 */
import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveSessionHeader } from '../LiveSessionHeader';
import type { Search } from '../useSearch';

export function LiveLoader({ search }: { search?: Search }) {
  const design = useDesign();
  return (
    <View style={styles.page}>
      <LiveSessionHeader design={design} search={search} disableCloseConfirm />
      <GridSpinner size={40} color={design.mainColor} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  spinner: { alignSelf: 'center', marginTop: 50 },
});
