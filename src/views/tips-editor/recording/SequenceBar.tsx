import { useEffect } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { lightGrey200 } from '#/views/components/theme/palette';

type Props = {
  design: Pick<Design, 'mainColor'>;
  videoList: readonly VideoData[];
  /** How long the running take is, in ms. */
  currentTime: number;
  /** What the whole width stands for. Longer videos are cut off. */
  maxTime?: number;
  style?: StyleProp<ViewStyle>;
};

/** The sequences side by side, each as wide as it is long. The last one has the organisation's colour. */
export function SequenceBar({ design, videoList, currentTime, maxTime = 100_000, style }: Props) {
  const { width, onLayout } = useLayout();
  const isRecording = currentTime > 0;
  const toWidth = (ms: number) => (ms / maxTime) * width;

  return (
    <View aria-hidden onLayout={onLayout} style={[styles.row, style]}>
      {width > 0 &&
        videoList.map(({ url, duration }, index) => {
          const isLast = !isRecording && index === videoList.length - 1;
          const look = isLast
            ? { width: toWidth(duration), backgroundColor: design.mainColor }
            : { width: Math.max(toWidth(duration) - GAP, 0), marginRight: GAP, backgroundColor: lightGrey200 };
          return <View key={url} style={[styles.sequence, look]} />;
        })}
      {width > 0 && <RunningTake width={width} end={toWidth(currentTime)} color={design.mainColor} />}
    </View>
  );
}

/** Slides out of the bar's left edge, so that nothing is laid out again as it grows. */
function RunningTake({ width, end, color }: { width: number; end: number; color: string }) {
  const position = useAnimationValue(0);
  useEffect(() => {
    if (end === 0) return position.setValue(0);
    const growth = Animated.timing(position, {
      toValue: end,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    growth.start();
    return () => growth.stop();
  }, [position, end]);

  return (
    <View style={styles.rest}>
      <Animated.View
        style={[styles.take, { width, left: -width, backgroundColor: color, transform: [{ translateX: position }] }]}
      />
    </View>
  );
}

const GAP = 1;

const styles = StyleSheet.create({
  row: { width: '100%', height: 8, flexDirection: 'row', overflow: 'hidden' },
  sequence: { height: '100%', flexShrink: 0 },
  rest: { flex: 1, overflow: 'hidden' },
  take: { position: 'absolute', height: '100%' },
});
