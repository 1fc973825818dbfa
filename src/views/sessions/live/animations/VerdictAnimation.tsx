/*
 * Draws the verdict on an answer from a progress value that the parent owns; nothing here starts a
 * run, so its pace is the caller's. The disc pops up either way, then a wave or a shake tells the
 * two verdicts apart.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { keyframes } from '#/views/components/animation/useRun';
import { colors } from '#/views/components/theme/colors';
import { white } from '#/views/components/theme/palette';
import { CrossIcon, TickIcon } from '../../sessionIcons';

type Props = { isSuccess: boolean; size: number; progress: Animated.Value };

/** A tick that pops up amid a wave, or a cross that shakes its head. */
export function VerdictAnimation({ isSuccess, size, progress }: Props) {
  const Icon = isSuccess ? TickIcon : CrossIcon;
  const disc = { width: size, height: size, borderRadius: size / 2 };
  const backgroundColor = isSuccess ? colors.positive : colors.danger;
  // Overshoots to 1.08, dips to 0.94 and rests at 1 from 0.22 on.
  const scale = keyframes(progress, [0, 0.1, 0.16, 0.22], [0.2, 1.08, 0.94, 1]);
  // Starts at 0.22, where the pop ends, and swings less each time until the disc is back at its
  // centre.
  const translateX = isSuccess ? 0 : keyframes(progress, [0.22, 0.26, 0.3, 0.34, 0.38], [0, -12, 10, -6, 0]);
  // Unseen until 0.1, when the disc nears its largest, then grows to 1.6 times the size while it
  // fades. It is drawn before the disc and so lies behind it.
  const wave = {
    opacity: keyframes(progress, [0.1, 0.12, 0.6], [0, 0.5, 0]),
    transform: [{ scale: keyframes(progress, [0.1, 0.6], [1, 1.6]) }],
  };

  return (
    <View aria-hidden style={styles.box}>
      {isSuccess && <Animated.View style={[styles.wave, disc, { backgroundColor }, wave]} />}
      <Animated.View style={[styles.disc, disc, { backgroundColor, transform: [{ translateX }, { scale }] }]}>
        <Icon fill={white} style={{ width: size * 0.55, height: size * 0.55 }} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  wave: { position: 'absolute' },
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 5, borderColor: white },
});
