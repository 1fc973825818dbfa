import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Text } from '#/views/components/text/Text';
import { veil85 } from '#/views/components/theme/palette';
import { UnderlinedField, type UnderlinedFieldProps } from './UnderlinedField';

/** A field whose label stands in it while it is empty, and rises above it to make room. */
export function FloatingLabelField({ label, ...field }: UnderlinedFieldProps & { label: string }) {
  const [isFocused, setIsFocused] = useState(false);
  const isRaised = isFocused || !!field.value;
  const rise = useAnimationValue(isRaised ? 1 : 0);

  useEffect(() => {
    Animated.timing(rise, { toValue: isRaised ? 1 : 0, duration: 200, useNativeDriver: NATIVE_DRIVER }).start();
  }, [rise, isRaised]);

  const to = (resting: number, raised: number) =>
    rise.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] });
  return (
    <View style={styles.root}>
      <Animated.View
        aria-hidden
        style={[styles.holder, { transform: [{ translateY: to(0, -27) }, { scale: to(1, 0.72) }] }]}
      >
        <Text style={styles.label}>{label}</Text>
      </Animated.View>
      <UnderlinedField aria-label={label} {...field} onFocusChange={setIsFocused} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { paddingTop: 22 },
  holder: { position: 'absolute', left: 0, top: 30, transformOrigin: 'left center', pointerEvents: 'none' },
  label: { fontSize: 18, lineHeight: 24, color: veil85 },
});
