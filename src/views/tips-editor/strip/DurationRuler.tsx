/*
 * Draws a time ruler: a tick for each step of time, a taller one on whole seconds, and the time
 * written below those. Ticks are placed absolutely from their own time, while the labels simply
 * follow each other in a row, so the two line up through the label widths alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createNumberArray } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import { toPoints } from '#/models/tips/video/strip';
import { formatTime } from '#/models/video/formatTime';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

const { TIME_PER_TICK, ONE_SECOND_WIDTH, TICK_WIDTH, TICK_HEIGHT, BIG_TICK_HEIGHT } = TRIMMER;
/**
 * Has to come out whole, or the remainder test for tall ticks would miss seconds. At 200 ms per
 * tick it is 5.
 */
const TICKS_IN_SECOND = 1000 / TIME_PER_TICK;

type Props = {
  /** A multiple of the time between two ticks. */
  duration: number;
  style?: StyleProp<ViewStyle>;
};

export function DurationRuler({ duration, style }: Props) {
  // Index of the last tick, counted from 0, hence the + 1 below. At 200 ms per tick, 10,200 ms
  // gives 51, so 52 ticks and labels from 0 to 10 seconds.
  const last = duration / TIME_PER_TICK;
  return (
    <View style={[styles.ruler, { width: toPoints(duration) }, style]}>
      {createNumberArray(last + 1).map((tick) => (
        <View
          key={tick}
          style={[
            styles.tick,
            tick % TICKS_IN_SECOND === 0 && styles.bigTick,
            { left: Math.max(0, toPoints(tick * TIME_PER_TICK) - TICK_WIDTH / 2) },
          ]}
        />
      ))}
      <View style={styles.labels}>
        {createNumberArray(Math.floor(last / TICKS_IN_SECOND) + 1).map((second) => (
          <Text
            key={second}
            style={[styles.label, second * TICKS_IN_SECOND === last && styles.last, second === 0 && styles.first]}
          >
            {formatTime(1000 * second)}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The first label is half a second wide so that the next, a full second wide and centred, has its
 * middle on second 1.
 */
const styles = StyleSheet.create({
  ruler: { height: 33 },
  tick: { position: 'absolute', top: 0, width: TICK_WIDTH, height: TICK_HEIGHT, backgroundColor: white },
  bigTick: { height: BIG_TICK_HEIGHT },
  labels: { flexDirection: 'row', marginTop: 20 },
  label: { flexShrink: 0, width: ONE_SECOND_WIDTH, fontSize: 10, lineHeight: 13, textAlign: 'center', color: white },
  first: { width: ONE_SECOND_WIDTH / 2, textAlign: 'left' },
  last: { width: ONE_SECOND_WIDTH / 2, textAlign: 'right' },
});
