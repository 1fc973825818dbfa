import { StyleSheet, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { pageBackground } from '#/views/components/theme/palette';

export function TitleBand({ title, color }: { title?: string; color: string }) {
  if (!title) return null;
  return (
    <View style={styles.band}>
      <Text role="heading" style={[styles.title, { color }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', flexShrink: 0, paddingHorizontal: 15, paddingVertical: 20, backgroundColor: pageBackground },
  title: { fontSize: 18, fontWeight: 'bold', letterSpacing: -0.2, textTransform: 'uppercase' },
});
