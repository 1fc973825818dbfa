import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isCertificationBadge } from '#/models/badges/badgeLooks';
import { getBadgeRulesFromId } from '#/models/badges/selectors';
import { getBadgeInActions } from '#/models/feed/actionContent';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkGrey400, darkGrey500 } from '#/views/components/theme/palette';
import { BadgeImage } from '#/views/profile/badges/BadgeImage';
import { WidgetsWrapper } from '../frame/WidgetsWrapper';
import type { WidgetProps } from '../widgetProps';
import { ConfettiLeftIcon, ConfettiRightIcon } from './confetti';

export function NewBadgeTimelineWidget({ action, isLarge, style }: WidgetProps) {
  const t = useTranslation();
  const badge = getBadgeInActions(action);
  const rule = useAppSelector((state) => getBadgeRulesFromId(state, badge?._badgeId));
  if (!badge) return null;

  const kind = isCertificationBadge(rule) ? 'certificate' : 'badge';
  return (
    <WidgetsWrapper
      {...{ action, isLarge, style }}
      title={t(`global-user:timelineWidgets.activity-new-badge.${kind}.title`)}
    >
      <View style={styles.row}>
        {isLarge && <ConfettiLeftIcon style={styles.confetti} />}
        <View style={styles.card}>
          <BadgeImage badge={rule} isActive size={128} />
          <Text style={styles.text}>
            {t('global-user:timelineWidgets.activity-new-badge.congrats')}
            {isLarge ? ' ' : '\n'}
            {t(`global-user:timelineWidgets.activity-new-badge.${kind}.description`)}
          </Text>
          <Text style={styles.name}>{badge.name}</Text>
        </View>
        {isLarge && <ConfettiRightIcon style={styles.confetti} />}
      </View>
    </WidgetsWrapper>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 20 },
  confetti: { width: 137, height: 171 },
  card: { flexShrink: 1, alignItems: 'center', gap: 6 },
  text: { fontSize: 15, textAlign: 'center', color: darkGrey400 },
  name: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
});
