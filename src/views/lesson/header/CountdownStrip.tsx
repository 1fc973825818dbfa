import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getScreenWidth } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { ProgressBar } from '#/views/components/progress/ProgressBar';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';

type Props = {
  /** Both are milliseconds; `start` counts from the epoch. */
  start: number;
  duration: number;
  fill: string;
  describe: (secondsLeft: number) => string;
  /** Called once. */
  onTimeout: () => void;
};

/** A bar that fills as the time passes. It goes by the clock, so time in the background counts. */
export function CountdownStrip({ start, duration, fill, describe, onTimeout }: Props) {
  const width = useAppSelector(getScreenWidth);
  const [now, setNow] = useState(Date.now);
  const isDone = useRef(false);
  const secondsLeftAt = (time: number) => Math.round((duration - (time - start)) / 1000);

  const tick = useEffectEvent(() => {
    const time = Date.now();
    setNow(time);
    if (isDone.current || secondsLeftAt(time) >= 0) return;
    isDone.current = true;
    onTimeout();
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <View role="timer" style={styles.strip}>
      <ProgressBar progress={(now - start) / duration} fill={fill} style={[styles.bar, { width }]} />
      <Text style={styles.text}>{describe(Math.max(secondsLeftAt(now), 0))}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 15, justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.positive },
  bar: { position: 'absolute', height: 15, backgroundColor: 'transparent' },
  text: { fontSize: 12, textAlign: 'center', color: white },
});
