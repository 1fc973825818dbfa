/*
 * Measures the area it is laid over and centres a square outline in it, letting touches through to
 * what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { useLayout } from '#/views/components/hooks/useLayout';
import { colors } from '#/views/components/theme/colors';

/** The frame over the camera's picture, red after a miss. */
export function ScanCaptureIndicator({ isWrongCode }: { isWrongCode: boolean }) {
  const { width, height, onLayout } = useLayout();
  // An area of 400 by 800 gives min(260, 720, 300) = 260. While either measure is zero the side is
  // zero, and no frame is drawn.
  const side = Math.min(0.65 * width, 0.9 * height, 300);
  return (
    <View onLayout={onLayout} style={[StyleSheet.absoluteFill, styles.area]}>
      {side > 0 && <View style={[styles.frame, { width: side, height: side }, isWrongCode && styles.wrong]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  frame: { borderWidth: 4, borderRadius: 6, borderColor: colors.calm },
  wrong: { borderColor: colors.dangerMid },
});
