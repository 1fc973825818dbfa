/*
 * Spinner in the design's main colour, in the middle of the space that the parent has left;
 * `flexGrow` claims that space.
 */
import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { useDesign } from '#/views/components/theme/useDesign';

export function TeamLoader() {
  const { mainColor } = useDesign();
  return (
    <View style={styles.centre}>
      <GridSpinner size={45} color={mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
