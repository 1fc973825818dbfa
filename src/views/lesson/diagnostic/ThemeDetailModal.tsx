import { ScrollView, StyleSheet } from 'react-native';
import type { Design } from '#/models/design/design';
import type { DiagnosticTheme } from '#/models/quizz/quizz';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';

type Props = { theme: DiagnosticTheme; design: Design; onOverlayPress: () => void };

export function ThemeDetailModal({ theme, design: { mainColor }, onOverlayPress }: Props) {
  return (
    <SimpleModal
      label={theme.name}
      onClose={onOverlayPress}
      overlayStyle={styles.overlay}
      containerStyle={[styles.box, { borderColor: mainColor }]}
    >
      <ScrollView bounces={false} tabIndex={0} contentContainerStyle={styles.content}>
        <Text role="heading" style={[styles.name, { color: mainColor }]}>
          {theme.name}
        </Text>
        {!!theme.description && <Text style={styles.description}>{theme.description}</Text>}
      </ScrollView>
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: { width: 260, maxHeight: '80%', padding: 0, borderWidth: 1 },
  content: { gap: 8, padding: 16 },
  name: { fontSize: 14, fontWeight: 'bold' },
  description: { fontSize: 14, lineHeight: 20, color: black },
});
