/*
 * Draws a thin strip with a bar that grows as time runs out and a line of text over it.
 * `useCountdown` turns the countdown's fields into the seconds left and the progress; the caller
 * supplies the bar's colour and the words.
 */
import { StyleSheet, View } from 'react-native';
import { getScreenWidth } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { ProgressBar } from '#/views/components/progress/ProgressBar';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';
import { type Countdown, useCountdown } from './useCountdown';

/**
 * `describe` gets the seconds left and returns the whole text, units included.
 */
type Props = Countdown & { fill: string; describe: (secondsLeft: number) => string };

/** A bar that fills as the time passes. */
export function CountdownStrip({ fill, describe, ...countdown }: Props) {
  // The bar lies out of the flow, so it is given its width outright.
  const width = useAppSelector(getScreenWidth);
  const { secondsLeft, progress } = useCountdown(countdown);

  const backgroundColor = useLegibleGround(colors.positive);
  return (
    <View role="timer" style={[styles.strip, { backgroundColor }]}>
      <ProgressBar progress={progress} fill={fill} style={[styles.bar, { width }]} />
      <Text style={styles.text}>{describe(secondsLeft)}</Text>
    </View>
  );
}

/**
 * The bar's own background is transparent, which lets the strip's colour show where the bar has
 * not yet filled.
 */
const styles = StyleSheet.create({
  strip: { height: 15, justifyContent: 'center', overflow: 'hidden' },
  bar: { position: 'absolute', height: 15, backgroundColor: 'transparent' },
  text: { fontSize: 12, textAlign: 'center', color: white },
});
