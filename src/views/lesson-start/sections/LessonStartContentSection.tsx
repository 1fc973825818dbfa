import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartHyperLink } from './LessonStartHyperLink';

type Props = {
  title: string;
  description?: string;
  linkLabel?: string;
  showLink?: boolean;
  onLinkPress?: () => void;
  revertLinkIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function LessonStartContentSection(props: Props) {
  const { title, description, linkLabel, showLink, onLinkPress, revertLinkIcon, style, children } = props;
  return (
    <View style={[styles.section, style]}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        <Text style={styles.description}>{description}</Text>
        {showLink && <LessonStartHyperLink label={linkLabel} onPress={onLinkPress} revertIcon={revertLinkIcon} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  title: { fontSize: 16, fontWeight: 'bold', color: darkGrey500 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 15, marginTop: 4, marginBottom: 14 },
  description: { flexShrink: 1, fontSize: 12, color: darkGrey500 },
});
