/*
 * Shows the number of lives left beside a heart, over a translated label, and makes the heart jump
 * when that number changes. The count goes three ways: to the number, to the plural form of the
 * label and to the hook that moves the heart. The hook returns a transform driven by one animated
 * value, so the jump runs without rendering the component again.
 */
import Heart from 'lucide-react-native/icons/heart';
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { black } from '#/views/components/theme/palette';

const HeartIcon = lineIcon(Heart, { solid: true });

export function LivesLeft({ lifeLeft }: { lifeLeft: number }) {
  const t = useTranslation();
  const bump = useBump(lifeLeft);

  return (
    <View accessible style={styles.lives}>
      <View style={styles.line}>
        <Text style={[styles.text, styles.count]}>{lifeLeft}</Text>
        <Animated.View style={bump}>
          <HeartIcon fill={colors.danger} style={styles.heart} />
        </Animated.View>
      </View>
      {/* No life left reads in the singular, in every language. */}
      <Text style={styles.text}>
        {t('global-user:lesson.chapter.quizz.lifeLeft', { count: Math.max(lifeLeft, 1) })}
      </Text>
    </View>
  );
}

const PEAK = 2.5;

/** The heart jumps towards the number each time that changes. */
function useBump(lifeLeft: number) {
  const scale = useAnimationValue(1);
  const previous = useRef(lifeLeft);

  useEffect(() => {
    // The effect also runs on mount, where both are equal, so the first number shown causes no
    // jump.
    if (previous.current === lifeLeft) return;
    // Stored before the jump starts: going from 3 to 2 and back to 3 would otherwise compare 3
    // with 3 and skip the second jump.
    previous.current = lifeLeft;
    const step = { duration: 500, easing: Easing.inOut(Easing.ease), useNativeDriver: NATIVE_DRIVER };
    Animated.sequence([PEAK, 1].map((toValue) => Animated.timing(scale, { ...step, toValue }))).start();
  }, [lifeLeft, scale]);

  // Follows the scale, so growth and shift stay in step: 0 at scale 1, -10 at 1.75 and -20 at the
  // peak, up and to the left.
  const shift = scale.interpolate({ inputRange: [1, PEAK], outputRange: [0, -20] });
  return { transform: [{ scale }, { translateX: shift }, { translateY: shift }] };
}

const styles = StyleSheet.create({
  lives: { alignItems: 'center', gap: 2, pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontSize: 13, fontWeight: 'bold', color: black },
  count: { fontSize: 15 },
  heart: { width: 20, height: 20 },
});
