import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '../Placeholder';
import { white } from '../theme/palette';
import { DesktopLayout } from './DesktopLayout';
import { HeaderBar } from './header/HeaderBar';
import { useShowMenuButton } from './useShowMenuButton';

/** Stands where a page of the main stack will, with a way to the menu or back. */
export function PlaceholderPage({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.page}>
      <HeaderBar title={title} showMenuButton={useShowMenuButton()} />
      <DesktopLayout>
        <Placeholder feature={title} />
        {children}
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
