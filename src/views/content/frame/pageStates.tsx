import { StyleSheet, View } from 'react-native';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

export function PageLoader({ size = 36 }: { size?: number }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.centred]}>
      <GridSpinner size={size} color={useDesign().mainColor} />
    </View>
  );
}

/** In the place of what a page could not load. */
export const PageFailure = ({ onRetry }: { onRetry?: () => void }) => (
  <LoadFailure onRetry={onRetry} style={[styles.centred, styles.failure]} />
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  failure: { flex: 1 },
});
