/*
 * Counts 3, 2, 1 on a white cover during a single run of LIVE_COUNTDOWN_MS, which is also handed
 * onEnd. All the digits are mounted and stacked from the start; each shows in its own third of the
 * run, because its opacity and scale are drawn from the one shared progress value.
 */
import { Animated, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { LIVE_COUNTDOWN_MS } from '#/models/sessions/live/liveSequence';
import { keyframes, useRun } from '#/views/components/animation/useRun';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

const DIGITS = [3, 2, 1];

/** Covers its parent for as long as it counts. */
export function LiveCountdownAnimation({ design, onEnd }: { design: Design; onEnd: () => void }) {
  const progress = useRun(LIVE_COUNTDOWN_MS, onEnd);

  return (
    <View role="timer" aria-label={DIGITS.join(', ')} style={[StyleSheet.absoluteFill, styles.cover]}>
      {DIGITS.map((digit, index) => {
        // Squeezes the four moments into the digit's third: the 2, at index 1, appears from 0.333
        // to 0.383, holds until 0.6 and is gone at 0.667, just as the 1 begins.
        const moments = [0, 0.15, 0.8, 1].map((moment) => (index + moment) / DIGITS.length);
        const opacity = keyframes(progress, moments, [0, 1, 1, 0]);
        const scale = keyframes(progress, moments, [1.4, 1, 0.92, 0.6]);
        return (
          <Animated.View
            key={digit}
            style={[styles.disc, { backgroundColor: design.mainColor, opacity, transform: [{ scale }] }]}
          >
            <Text style={[styles.digit, { color: design.mainColorText }]}>{digit}</Text>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { zIndex: 3, alignItems: 'center', justifyContent: 'center', backgroundColor: white },
  disc: {
    position: 'absolute',
    width: 170,
    height: 170,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 85,
  },
  digit: { fontSize: 96, fontWeight: 'bold' },
});
