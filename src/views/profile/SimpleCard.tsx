import { StyleSheet, View, type ViewProps } from 'react-native';
import { lightGrey150, white } from '#/views/components/theme/palette';

export function SimpleCard({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, borderColor: lightGrey150, backgroundColor: white },
});
