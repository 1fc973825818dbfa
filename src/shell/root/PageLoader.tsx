import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';

export function PageLoader({ color, size = 65 }: { color: string | undefined; size?: number }) {
  return (
    <View style={styles.page}>
      <GridSpinner size={size} color={color || '#33e7f9'} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
