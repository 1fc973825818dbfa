import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWidgetDateFromActions } from '#/models/feed/actionContent';
import type { TimelineAction } from '#/models/feed/timelineAction';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { useMinute } from '#/views/components/hooks/useMinute';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, kelvoraBlue500, labelText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

export type WidgetCardProps = {
  /** Dates the card. */
  action: TimelineAction;
  title: string;
  subtitle?: string;
  statusLabel?: string;
  isLarge: boolean;
  style?: StyleProp<ViewStyle>;
  /** A press on the body, which must hold a button that does the same for the keyboard. */
  onPress?: () => void;
  children?: ReactNode;
};

/** What every card of the feed looks like, whatever its footer. */
export function WidgetCard({ footer, ...props }: WidgetCardProps & { footer: ReactNode }) {
  const { action, title, subtitle, statusLabel, isLarge, onPress, children } = props;
  const t = useTranslation();
  const now = useMinute();
  const { mainColor } = useDesign();

  return (
    <View role="article" aria-label={title} style={[styles.card, isLarge && styles.large, props.style]}>
      {!!statusLabel && <WidgetStatusChip label={statusLabel} />}
      <SectionTitle
        title={title}
        subtitle={subtitle}
        additionalText={getWidgetDateFromActions(action, now, t)}
        additionalTextColor={darkGrey300}
        titleColor={darkGrey500}
        barColor={mainColor || kelvoraBlue500}
        titleStyle={styles.title}
        subtitleStyle={styles.subtitle}
        barStyle={styles.bar}
      />
      {children && (onPress ? <PressableArea onPress={onPress}>{children}</PressableArea> : children)}
      {footer}
    </View>
  );
}

export function WidgetStatusChip({ label, color = '#f0c816' }: { label: string; color?: string }) {
  return (
    <View style={[styles.chip, { backgroundColor: color }]}>
      <Text style={styles.chipLabel}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: white, ...elevationStyles.lvl2 },
  large: { padding: 22 },
  title: { fontSize: 17, lineHeight: 21 },
  subtitle: { fontSize: 14, lineHeight: 18 },
  bar: { height: 'auto', alignSelf: 'stretch' },
  chip: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  chipLabel: { fontSize: 13, fontWeight: 'bold', textAlign: 'center', color: labelText },
});
