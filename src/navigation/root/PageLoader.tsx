import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/i18n/useTranslation';
import { GridSpinner } from '#/views/components/loaders/spinners';

export function PageLoader({ color, size = 65 }: { color: string | undefined; size?: number }) {
  const t = useTranslation();
  return (
    <View role="progressbar" aria-label={t('global-user:loading')} style={styles.page}>
      <GridSpinner size={size} color={color || '#33e7f9'} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
