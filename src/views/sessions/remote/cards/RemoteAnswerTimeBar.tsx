import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LIVE_COUNTDOWN_MS } from '#/models/sessions/live/liveSequence';
import { keyframes, useRun } from '#/views/components/animation/useRun';
import { groove } from '#/views/components/theme/palette';
import { describeTimeLimit, TIME_COLOR_STOPS } from '#/views/lesson/quizz/QuizzTimerBar';

const WIDTH = 220;

/** The participants' time, as near as the presenter can know it. Hidden, it goes on running. */
export function RemoteAnswerTimeBar({ duration, isHidden }: { duration: number; isHidden: boolean }) {
  const t = useTranslation();
  const [hasRunOut, setHasRunOut] = useState(false);
  const progress = useRun(duration, () => setHasRunOut(true), LIVE_COUNTDOWN_MS);
  if (hasRunOut || isHidden) return null;

  const backgroundColor = progress.interpolate(TIME_COLOR_STOPS);
  const translateX = keyframes(progress, [0, 1], [-WIDTH, 0]);
  return (
    <View role="timer" aria-label={describeTimeLimit(t, duration)} style={styles.track}>
      <Animated.View style={[styles.bar, { backgroundColor, transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: WIDTH, height: 10, overflow: 'hidden', marginBottom: 4, borderRadius: 5, backgroundColor: groove },
  bar: { width: WIDTH, height: 10 },
});
