import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { darkGrey100, darkGrey500 } from '#/views/components/theme/palette';

const ChevronIcon = lineIcon(ChevronRight, { strokeWidth: 2.5 });

/** One setting, above its rule. A control `beside` the title moves under it where there is no room. */
export function SettingsBlock({
  title,
  beside,
  children,
}: {
  title?: string;
  beside?: ReactNode;
  children?: ReactNode;
}) {
  return (
    <View style={styles.block}>
      {title ? (
        <View style={styles.titleRow}>
          <Text role="heading" {...{ 'aria-level': 2 }} style={[styles.text, styles.bold]}>
            {title}
          </Text>
          {beside}
        </View>
      ) : null}
      {children}
    </View>
  );
}

export function SettingsText({ isBold, children }: { isBold?: boolean; children: ReactNode }) {
  return <Text style={[styles.text, isBold && styles.bold]}>{children}</Text>;
}

export function SettingsLinkRow({
  text,
  mainColor,
  onPress,
}: {
  text: string;
  mainColor: string;
  onPress: () => void;
}) {
  return (
    <SettingsBlock>
      <Touchable onPress={onPress} style={styles.link}>
        <SettingsText>{text}</SettingsText>
        <ChevronIcon fill={mainColor} />
      </Touchable>
    </SettingsBlock>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 20, paddingVertical: 12, borderBottomWidth: 1, borderColor: darkGrey100 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: darkGrey500 },
  bold: { fontWeight: 'bold' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ACCESSIBILITY_VALID_HEIGHT,
  },
});
