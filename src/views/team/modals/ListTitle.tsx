/*
 * Lays out a title with a closing cross at its right; the caller supplies both the text and what
 * the cross does.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { CloseCross } from './CloseCross';

/** The head of a modal that holds a list. */
export function ListTitle({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <CloseCross onPress={onClose} />
    </View>
  );
}

/**
 * The title takes the free width and is cut off before it reaches the cross. The negative margin
 * pulls the list up by 12, into the space that the cross's own padding leaves below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 4, paddingLeft: 20, marginBottom: -12 },
  title: { flex: 1, fontSize: 18, fontWeight: 'bold', color: darkGrey500 },
});
