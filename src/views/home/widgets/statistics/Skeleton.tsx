import type { ReactNode } from 'react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

/** Grey shapes that breathe while the figures are on their way. */
export function Skeleton({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const t = useTranslation();
  const opacity = useAnimationValue(1);
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: NATIVE_DRIVER });
    const breathing = Animated.loop(Animated.sequence([fadeTo(0.5), fadeTo(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);
  return (
    <Animated.View role="progressbar" aria-label={t('global-user:loading')} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
