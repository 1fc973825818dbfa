import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, white } from '#/views/components/theme/palette';
import { FocusArea } from '#/views/questions/frame/FocusArea';

type Props = { design: Design; lines: readonly string[]; action: string; onPress: () => void };

const EvaluationIcon = lineIcon(ClipboardCheck, { strokeWidth: 1.5 });

/** What stands before an evaluation, or in its place: a banner, a few lines, and one button. */
export function EvaluationPage({ design, lines, action, onPress }: Props) {
  const title = useTranslation()('global-user:lesson.chapter.evaluation.evaluation');
  const tint = { backgroundColor: alpha(design.mainColor, 0.08) };
  return (
    <FocusArea label={title} isInFront style={[styles.page, tint]}>
      <ScrollView bounces={false} style={styles.column} contentContainerStyle={styles.content}>
        <View style={[styles.banner, tint]}>
          <EvaluationIcon fill={darkBlue500} style={styles.icon} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
        {lines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
        <RoundedButton
          look="primary"
          size="large"
          text={action}
          showsPressFirst
          onPress={onPress}
          btnStyle={styles.button}
        />
      </ScrollView>
    </FocusArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  column: { width: '100%', maxWidth: 650, backgroundColor: white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    paddingHorizontal: 28,
    paddingVertical: 12,
    borderRadius: 12,
  },
  icon: { width: 48, height: 48 },
  title: { flexShrink: 1, fontSize: 24, fontWeight: 'bold', color: darkBlue500 },
  line: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: darkBlue500 },
  button: { width: '100%', maxWidth: 290, marginTop: 12 },
});
