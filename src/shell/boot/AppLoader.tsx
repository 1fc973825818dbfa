/*
 * Fills the space it is given with a centred spinner; without props it shows the info colour on
 * white.
 */
import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { infoColor, white } from '#/views/components/theme/palette';

type Props = { loaderColor?: string; bgColor?: string };

export function AppLoader({ loaderColor = infoColor, bgColor = white }: Props) {
  return (
    <View style={[styles.root, { backgroundColor: bgColor }]}>
      <GridSpinner size={60} color={loaderColor} />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
