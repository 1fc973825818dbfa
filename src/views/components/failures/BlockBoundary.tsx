/*
 * Swaps failing children for a short error row with a retry button. A retry raises `attempt`,
 * which is the key of the boundary, so React drops the failed boundary and mounts a new one around
 * the same children.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '../buttons/RoundedButton';
import { ErrorBoundary } from '../ErrorBoundary';
import { Text } from '../text/Text';
import { darkGrey500 } from '../theme/palette';

/** Around a widget, a card or a comment: when it throws, it alone gives way to the error text, and is reported. */
export function BlockBoundary({ children }: { children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  // Going from key 0 to key 1 also drops what state the children held. If they throw again, the
  // row comes back, and the next retry makes the key 2.
  return (
    <ErrorBoundary key={attempt} fallback={<FailedBlock onRetry={() => setAttempt(attempt + 1)} />}>
      {children}
    </ErrorBoundary>
  );
}

function FailedBlock({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation();
  return (
    <View style={styles.block}>
      <Text style={styles.text}>{t('global-user:toast.error')}</Text>
      <RoundedButton look="secondary" text={t('global-user:retry')} onPress={onRetry} btnStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { flexShrink: 1, fontSize: 14, color: darkGrey500 },
  button: { paddingHorizontal: 20 },
});
