import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { lineIcon } from '#/views/components/icons/icon';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';

export const ANIM_TYPES = { SUCCESS: 'success', FAIL: 'fail', NEUTRAL: 'neutral' } as const;

/** A neutral answer has no animation. */
export type Verdict = typeof ANIM_TYPES.SUCCESS | typeof ANIM_TYPES.FAIL;

export const RESULT_ANIMATION_MS = 1375;

const LOOKS = {
  success: { Icon: lineIcon(Check, { strokeWidth: 3 }), color: colors.positive },
  fail: { Icon: lineIcon(X, { strokeWidth: 3 }), color: colors.danger },
};

/** Without a graphics card, Chromium would darken the square around the disc twice. */
const OWN_LAYER = Platform.select<object>({ web: { willChange: 'opacity' } });

const SPARK_ANGLES = [0, 45, 90, 135, 180, 225, 270, 315];

type Props = {
  type: Verdict;
  design: Design;
  /** For a life that was just lost: the question then comes back, and no feedback says how it was answered. */
  livesLeft?: number;
};

/** Plays once when it is mounted, over the view that it is mounted in, and takes its touches. */
export function QuizzResultAnimation({ type, design, livesLeft }: Props) {
  const t = useTranslation();
  const verdict = t(`global-user:accessibilityLabel.verdict.${type}`);
  const livesText = t('global-user:lesson.chapter.quizz.lifeLeft', { count: livesLeft || 1 });
  const progress = useAnimationValue(0);
  const { Icon, color } = LOOKS[type];

  useEffect(() => {
    const play = Animated.timing(progress, {
      toValue: 1,
      duration: RESULT_ANIMATION_MS,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    play.start();
    return () => play.stop();
  }, [progress]);

  const frames = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const shake = type === ANIM_TYPES.FAIL ? frames([0.25, 0.32, 0.39, 0.46, 0.53, 0.6], [0, -14, 12, -8, 5, 0]) : 0;

  return (
    <LiveRegion
      {...(livesLeft === undefined
        ? { role: 'img', 'aria-label': verdict }
        : { role: 'status', 'aria-label': `${verdict}, ${livesLeft} ${livesText}` })}
      style={[StyleSheet.absoluteFill, styles.cover]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          OWN_LAYER,
          { backgroundColor: design.mainColor, opacity: frames([0, 1], [0, 0.6]) },
        ]}
      />
      {type === ANIM_TYPES.SUCCESS &&
        SPARK_ANGLES.map((angle) => (
          <Animated.View
            key={angle}
            style={[
              styles.spark,
              {
                opacity: frames([0.15, 0.25, 0.6, 0.9], [0, 1, 1, 0]),
                transform: [{ rotate: `${angle}deg` }, { translateY: frames([0.15, 0.9], [-60, -150]) }],
              },
            ]}
          />
        ))}
      <Animated.View
        style={[
          styles.disc,
          {
            backgroundColor: color,
            transform: [{ translateX: shake }, { scale: frames([0, 0.18, 0.28, 1], [0.3, 1.05, 0.9, 1]) }],
          },
        ]}
      >
        <Icon fill={white} style={styles.icon} />
      </Animated.View>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  disc: {
    width: 160,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 80,
    borderWidth: 6,
    borderColor: white,
  },
  icon: { width: 92, height: 92 },
  spark: { position: 'absolute', width: 8, height: 26, borderRadius: 4, backgroundColor: colors.energized },
});
