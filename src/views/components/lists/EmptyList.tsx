import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { LoadingStatus } from '#/models/types';
import { LoadFailure } from '../messages/LoadFailure';
import { useDesign } from '../theme/useDesign';

type Props = {
  /** Of the request that fills the list. */
  status: LoadingStatus;
  onRetry: () => void;
  /** What the list says when it truly has nothing. */
  children?: ReactNode;
};

/** Stands in a list without items, so that neither waiting nor a failure reads as "nothing here". */
export function EmptyList({ status, onRetry, children }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  if (status === 'loading-error') return <LoadFailure onRetry={onRetry} />;
  if (status !== 'loading') return children;
  return <ActivityIndicator aria-label={t('global-user:loading')} color={mainColor} style={styles.loader} />;
}

const styles = StyleSheet.create({ loader: { padding: 24 } });
