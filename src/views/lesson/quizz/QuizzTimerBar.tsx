import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { isAppActive } from '#/models/app-context/selectors';
import { FAST_DELAY_MS, READ_DELAY_MS, SUPERFAST_DELAY_MS } from '#/models/progress/speedBonus';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { colors } from '#/views/components/theme/colors';
import { groove } from '#/views/components/theme/palette';

type Props = {
  /** Milliseconds, counted from when the bar is mounted. */
  maxDelay: number;
  /** Never called once the bar has gone. */
  onAnimationCompleted: () => void;
  maxWidth?: number;
};

export const TIME_COLOR_STOPS = {
  inputRange: [0, SUPERFAST_DELAY_MS, FAST_DELAY_MS, READ_DELAY_MS].map((delay) => delay / READ_DELAY_MS),
  outputRange: [colors.positive, colors.positive, colors.energized, colors.danger],
};

export const describeTimeLimit = (t: Translate, ms: number) =>
  `${t('global-user:accessibilityLabel.timeLimit')}: ${Math.round(ms / 1000)} ${t('global-user:secondShort')}`;

export function QuizzTimerBar({ maxDelay, onAnimationCompleted, maxWidth }: Props) {
  const t = useTranslation();
  const [{ duration, end }] = useState(() => ({ duration: maxDelay, end: Date.now() + maxDelay }));
  const isOver = useRef(false);
  const isInFront = useAppSelector(isAppActive);
  const progress = useAnimationValue(0);
  const { width, onLayout } = useLayout();
  const complete = useEffectEvent(onAnimationCompleted);

  // Timers stand still while a device sleeps, so each return to the front reads the clock again.
  useEffect(() => {
    if (isOver.current) return;
    const left = Math.min(Math.max(end - Date.now(), 0), duration);
    progress.setValue(left > 0 ? 1 - left / duration : 1);
    const fill = Animated.timing(progress, {
      toValue: 1,
      duration: left,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    fill.start();
    // A hidden page draws no frames, but its time runs out all the same.
    const timer = setTimeout(() => {
      isOver.current = true;
      complete();
    }, left);
    return () => {
      fill.stop();
      clearTimeout(timer);
    };
  }, [progress, duration, end, isInFront]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <View
      role="timer"
      aria-label={describeTimeLimit(t, duration)}
      onLayout={onLayout}
      style={[styles.strip, { maxWidth }]}
    >
      <Animated.View
        style={[
          styles.bar,
          { width, backgroundColor: progress.interpolate(TIME_COLOR_STOPS), transform: [{ translateX }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignSelf: 'center', width: '100%', height: 10, overflow: 'hidden', backgroundColor: groove },
  bar: { height: 10 },
});
