import { StyleSheet, View } from 'react-native';
import { PulseSpinner } from '#/views/components/loaders/spinners';
import { useDesign } from '#/views/components/theme/useDesign';

export function LessonStartLoader() {
  return (
    <View style={styles.root}>
      <PulseSpinner size={50} color={useDesign().mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
