/*
 * Lays out a full-page error: an icon, the general error text and a column for the buttons that
 * the caller passes as children.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '../text/Text';
import { darkGrey300, darkGrey500, white } from '../theme/palette';

/** Stands where a whole page could not be drawn. Its children are the ways on. */
export function FailurePage({ children }: { children: ReactNode }) {
  const t = useTranslation();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <CloudOff size={48} color={darkGrey300} aria-hidden />
      <Text role="alert" style={styles.text}>
        {t('global-user:toast.error')}
      </Text>
      <View style={styles.buttons}>{children}</View>
    </ScrollView>
  );
}

/**
 * `flexGrow` lets the content fill a tall page, where it is centred, and still grow beyond a small
 * one, where it scrolls. A plain `flex: 1` would hold it to the page's height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  text: { fontSize: 16, textAlign: 'center', color: darkGrey500 },
  buttons: { minWidth: 180, gap: 12 },
});
