/*
 * Draws four rings sized from the window's width: users against their maximum, lessons started,
 * lessons completed and the success rate. The exported component works out one size, thickness and
 * colour for all of them and a percentage for each; the ring component then fits the figure and
 * its legend into the hole. Nothing is kept in state: the figures come from props, the colour from
 * the design and the width from the store.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { ManagedGroupStats } from '#/models/manager/managedUser';
import { useAppSelector } from '#/store/hooks';
import { SweepingRing } from '#/views/components/progress/SweepingRing';
import { Text } from '#/views/components/text/Text';
import { barTrack, darkGrey300, darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { formatRate } from '../formatRate';

type Props = { globalStats: NonNullable<ManagedGroupStats['groupStats']>; nbOfUsers: number; maxNbOfUsers: number };

export function TeamSummaryStats({ globalStats, nbOfUsers, maxNbOfUsers }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const windowWidth = useAppSelector((state) => getWindowDimensions(state).width);
  const { started, completed, validatedRate } = globalStats;
  const [gap, width] = windowWidth >= 350 ? [8, 7] : [4, 5];
  // A quarter of the width less 16, minus the gap, and 95 at most. At 360 it is floor(344 / 4 - 8)
  // = 78; at 320, with the smaller gap, 304 / 4 - 4 = 72; from 428 on it stays at 95.
  const ring = { tintColor: mainColor, width, size: Math.min(95, Math.floor((windowWidth - 16) / 4 - gap)) };

  // A maximum of 0 gives a full ring and no started lessons an empty one, so neither share divides
  // by zero. With 5 users of 20, the first ring stands at 25.
  return (
    <View style={styles.rings}>
      <CircularStat
        {...ring}
        legend={t('global-user:team.summary.users')}
        data={nbOfUsers}
        progress={maxNbOfUsers ? (100 * nbOfUsers) / maxNbOfUsers : 100}
      />
      <CircularStat {...ring} legend={t('global-user:team.summary.lessons')} data={started} progress={100} />
      <CircularStat
        {...ring}
        legend={t('global-user:team.summary.done')}
        data={completed}
        progress={started && completed ? (100 * completed) / started : 0}
      />
      <CircularStat
        {...ring}
        legend={t('global-user:team.summary.success')}
        data={validatedRate}
        progress={validatedRate}
        isPercentage
      />
    </View>
  );
}

type StatProps = {
  /** At 0, the ring holds neither the number nor the legend. */
  data?: number;
  legend: string;
  /** In percent. */
  progress?: number;
  isPercentage?: boolean;
  tintColor: string;
  backgroundColor?: string;
  size?: number;
  width?: number;
};

function CircularStat({ data, legend, progress = 0, isPercentage, size = 96, width = 8, ...colors }: StatProps) {
  // What is left across the hole, for example 72 - 2 * 5 - 4 = 58. There a number of four
  // characters could be 24 high and is held to 18, while six characters bring it down to 16.
  const room = size - 2 * width - 4;
  const number = isPercentage ? formatRate(data) : String(data);
  // A digit is some 0.6 of the font's size wide.
  const fontSize = Math.min(18, Math.floor(room / number.length / 0.6));
  return (
    <SweepingRing
      size={size}
      thickness={width}
      fill={progress}
      color={colors.tintColor}
      trackColor={colors.backgroundColor ?? barTrack}
    >
      {data ? (
        <View accessible style={{ maxWidth: room }}>
          <Text numberOfLines={1} style={[styles.number, { fontSize }]}>
            {number}
          </Text>
          <Text numberOfLines={1} style={styles.legend}>
            {legend}
          </Text>
        </View>
      ) : null}
    </SweepingRing>
  );
}

const styles = StyleSheet.create({
  rings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: 8,
    width: '100%',
    maxWidth: 500,
  },
  number: { fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  legend: { fontSize: 11, textAlign: 'center', color: darkGrey300 },
});
