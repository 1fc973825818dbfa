/*
 * Draws a pill button with two animations, each on its own view: the outer Reanimated one bounces
 * when the button becomes enabled, and the inner native one fades during a press. The bounce
 * follows from state at render, the fade is started by the press handlers.
 */
import { useState } from 'react';
import { Easing, Animated as NativeAnimated, Pressable, type PressableProps, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/i18n/useTranslation';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { getCustomAnimation } from '#/views/components/animation/customAnimations';
import type { IconComponent } from '#/views/components/icons/icon';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';

type Props = { onPress: PressableProps['onPress']; disabled: boolean; text?: string; Icon?: IconComponent };

/** It gives a short pulse when the way on opens. */
export function TipsEditionNextButton({ onPress, disabled, text, Icon }: Props) {
  const t = useTranslation();
  const opacity = useAnimationValue(1);
  // Starts with the first value of disabled, so a button that is enabled from the start does not
  // bounce. Once true it stays true; each later change from disabled to enabled bounces again,
  // because the animation name has been 'none' in between.
  const [wasDisabled, setWasDisabled] = useState(disabled);
  // Setting state during render makes React render again at once, and the condition keeps that
  // from looping.
  if (disabled && !wasDisabled) setWasDisabled(true);

  // Gives back a function, so that the animation waits for the press: to 0.2 in 150 ms, and back
  // to 1 in 250 ms.
  const fade = (toValue: number, duration: number) => () =>
    NativeAnimated.timing(opacity, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  const color = disabled ? OFF : white;
  // Called in the disabled state too, since a hook can't depend on a condition.
  const on = useLegibleGround(ON);

  return (
    <Animated.View
      style={{
        maxWidth: '100%',
        animationName: wasDisabled && !disabled ? getCustomAnimation('bouncy') : 'none',
        animationDuration: 1575,
      }}
    >
      <NativeAnimated.View style={{ opacity }}>
        <Pressable
          accessibilityRole="button"
          disabled={disabled}
          onPressIn={fade(0.2, 150)}
          onPressOut={fade(1, 250)}
          onPress={onPress}
          style={[styles.pill, disabled ? styles.off : [styles.on, { borderColor: on, backgroundColor: on }]]}
        >
          {Icon && <Icon fill={color} style={styles.icon} />}
          <Text numberOfLines={1} style={[styles.text, { color }]}>
            {text ?? t('global-user:validate')}
          </Text>
        </Pressable>
      </NativeAnimated.View>
    </Animated.View>
  );
}

const ON = '#4DB133';
const OFF = '#AAAEB2';

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 17.5,
  },
  on: { height: 35, ...focusRingApart },
  off: { height: 34, borderColor: OFF, backgroundColor: 'transparent' },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: 14, fontWeight: 'bold' },
});
