import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';

type Props = { loaderColor?: string; bgColor?: string };

export function AppLoader({ loaderColor = '#00b1d0', bgColor = '#ffffff' }: Props) {
  return (
    <View style={[styles.root, { backgroundColor: bgColor }]}>
      <GridSpinner size={60} color={loaderColor} />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
