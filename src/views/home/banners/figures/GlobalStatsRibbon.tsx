/*
 * Draws a row of three chips with the counts of connected users, tips and lessons. The figures
 * come from the store and are refreshed on mount; the table of chips ties each count to its label,
 * icon and colour, and the row component lays out the result.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { getGlobalStatsSmallWidgetData, isGlobalStatsSmallWidgetLoading } from '#/models/home/widgetData';
import { refreshGlobalStatsSmallWidgetData } from '#/services/widgets/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { kelvoraBlue500, kelvoraYellow500, validationGreen500, white } from '#/views/components/theme/palette';
import { IconTextItemsRow } from '#/views/lesson-start/info/IconTextItemsRow';
import { CapsuleIcon, PeopleIcon, TipsIcon } from '../../widgets/statistics/statisticsIcons';

/**
 * The order here is the order on screen. `as const` keeps the field names as literal types, so
 * that `stats[field]` can be checked against the widget's data.
 */
const CHIPS = [
  { field: 'nbrOfConnectedUsers', label: 'connectedPeopleWithCount', Icon: PeopleIcon, iconColor: validationGreen500 },
  { field: 'nbrOfTips', label: 'availableTipsWithCount', Icon: TipsIcon, iconColor: kelvoraBlue500 },
  { field: 'nbrOfLessons', label: 'availableCapsulesWithCount', Icon: CapsuleIcon, iconColor: kelvoraYellow500 },
] as const;

export function GlobalStatsRibbon() {
  const t = useTranslation();
  const stats = useAppSelector(getGlobalStatsSmallWidgetData);
  const isLoading = useAppSelector(isGlobalStatsSmallWidgetLoading);
  // Stands above the early return, both as a hook and because the first figures must be asked for
  // while there is still nothing to show.
  useRefreshOnMount(refreshGlobalStatsSmallWidgetData);
  // Empty figures hide the ribbon unless they are loading; during a load the chips stand with 0
  // for each missing count.
  if (!isLoading && isEmpty(stats)) return null;

  const items = CHIPS.map(({ field, label, ...icon }) => ({
    ...icon,
    text: t(`global-user:widgets.globalStatsSmall.labels.${label}`, { count: stats[field] ?? 0 }),
    style: styles.chip,
    iconStyle: styles.icon,
    textStyle: styles.text,
  }));
  return <IconTextItemsRow items={items} containerStyle={styles.row} itemContainerStyle={styles.cell} />;
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 9, paddingTop: 10, paddingHorizontal: 10 },
  cell: { maxWidth: 245 },
  chip: {
    width: '100%',
    height: 25,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 25,
    backgroundColor: white,
  },
  icon: { width: 12, height: 12 },
  text: { fontSize: 13, fontWeight: 'bold' },
});
