import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { white } from '#/views/components/theme/palette';

/** A header over a column, which on a desktop stays narrow enough to be read. */
export function DiscussionPage({ header, children }: { header: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.page}>
      {header}
      <DesktopLayout contentContainerStyle={styles.column}>{children}</DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  column: { maxWidth: 760, backgroundColor: white },
});
