import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { PulseSpinner } from '#/views/components/loaders/spinners';

export function LessonStartLoader({ design }: { design: Design }) {
  return (
    <View style={styles.root}>
      <PulseSpinner size={50} color={design.mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
