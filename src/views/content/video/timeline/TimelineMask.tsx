import { useEffect } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { black } from '#/views/components/theme/palette';
import { VideoSpinner } from '../videoCovers';

type Props = {
  /** With a spinner it comes back for a file that is slow to load. The plain one only fades away. */
  kind: 'spinner' | 'plain';
  isLoading: boolean;
  isFocused: boolean;
};

/** Covers the frame while there is no picture in it. */
export function TimelineMask({ kind, isLoading, isFocused }: Props) {
  const opacity = useAnimationValue(1);

  useEffect(() => {
    if (!isFocused) return opacity.setValue(1);
    const way = FADES[kind][isLoading ? 'loading' : 'ready'];
    if (!way) return;
    const fade = Animated.timing(opacity, { ...way, useNativeDriver: NATIVE_DRIVER });
    fade.start();
    return () => fade.stop();
  }, [opacity, kind, isLoading, isFocused]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity }]}>
      {kind === 'spinner' && isLoading && isFocused && <VideoSpinner />}
    </Animated.View>
  );
}

const FADES = {
  spinner: { loading: { toValue: 1, delay: 175, duration: 375 }, ready: { toValue: 0, duration: 0 } },
  plain: { loading: undefined, ready: { toValue: 0, duration: 250 } },
};

const styles = StyleSheet.create({ mask: { backgroundColor: black, pointerEvents: 'none' } });
