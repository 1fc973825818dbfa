import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { isFiniteNumber } from '#/models/helpers/numbers';
import { getGlobalStatsSmallWidgetData, isGlobalStatsSmallWidgetLoading } from '#/models/home/widgetData';
import { refreshGlobalStatsSmallWidgetData } from '#/services/widgets/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import type { IconComponent } from '#/views/components/icons/icon';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import type { WidgetProps } from '../widgetProps';
import { Skeleton } from './Skeleton';
import { CapsuleIcon, PeopleIcon, TipsIcon } from './statisticsIcons';
import { statisticsStyles } from './statisticsStyles';

const TEXTS = 'global-user:widgets.globalStatsSmall';

const LINES = [
  { field: 'nbrOfConnectedUsers', label: 'connectedPeople', Icon: PeopleIcon, iconSize: 33 },
  { field: 'nbrOfTips', label: 'availableTips', Icon: TipsIcon, iconSize: 30 },
  { field: 'nbrOfLessons', label: 'availableCapsules', Icon: CapsuleIcon, iconSize: 25 },
] as const;

export function GlobalStatsSmallWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const stats = useAppSelector(getGlobalStatsSmallWidgetData);
  const isLoading = useAppSelector(isGlobalStatsSmallWidgetLoading);
  useRefreshOnMount(refreshGlobalStatsSmallWidgetData);
  if (!isLoading && isEmpty(stats)) return null;

  return (
    <View style={containerStyle}>
      <SectionTitle title={t(`${TEXTS}.title`)} barColor={design.mainColor} />
      <View style={[statisticsStyles.card, styles.card]}>
        {isLoading && (
          <Skeleton>
            {LINES.map(({ field }) => (
              <StatsLineItemLoader key={field} />
            ))}
          </Skeleton>
        )}
        {LINES.map(({ field, label, ...icon }) => {
          const count = stats[field];
          if (!isFiniteNumber(count) || count === 0) return null;
          return (
            <StatsLineItem
              key={field}
              {...icon}
              number={count}
              label={t(`${TEXTS}.labels.${label}`, { count })}
              color={design.mainColor}
            />
          );
        })}
      </View>
    </View>
  );
}

type LineProps = { number: number; label: string; color: string; Icon: IconComponent; iconSize: number };

function StatsLineItem({ number, label, color, Icon, iconSize }: LineProps) {
  return (
    <View style={styles.line}>
      <View style={styles.slot}>
        <Icon fill={color} style={{ width: iconSize, height: iconSize }} />
      </View>
      <Text style={[styles.number, { color }]}>{number}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

function StatsLineItemLoader() {
  return (
    <View style={styles.line}>
      <View style={[statisticsStyles.bone, styles.square]} />
      <View style={[statisticsStyles.bone, styles.bar]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 180 },
  line: { height: 60, flexDirection: 'row', alignItems: 'center' },
  slot: { width: 45, alignItems: 'center', paddingRight: 10 },
  number: { flex: 1, fontSize: 20, fontWeight: 'bold' },
  label: { marginLeft: 16, fontSize: 11, textAlign: 'right', color: darkGrey500 },
  square: { width: 30, height: 30, marginRight: 15 },
  bar: { flex: 1, height: 11 },
});
