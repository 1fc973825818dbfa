/*
 * Draws the elapsed and total time, a seek bar and the three buttons of a podcast. It holds no
 * playback state: position and playing state come in as props, and presses and seeks go out
 * through callbacks. The one thing it keeps is the position under the finger during a drag, which
 * hides the incoming one until the finger lets go. Props count in seconds, the slider and the time
 * labels in milliseconds.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatTime } from '#/models/video/formatTime';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { CircleFadeSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '../../media/AnimatedIconButton';
import { MediaPlayIcon } from '../../media/MediaPlayIcon';
import { BackTenIcon, ForwardTenIcon, PauseIcon } from '../../media/mediaIcons';
import { SeekSlider } from '../../media/SeekSlider';

type Props = {
  isLoading: boolean;
  isPlaying: boolean;
  /** Like `maxTime`, in seconds. */
  currentTime: number;
  /**
   * At 0, when the length isn't known, a plain line takes the place of the slider, which would
   * have no range to move in.
   */
  maxTime: number;
  sliderColor: string;
  onPlayPauseToggle: () => void;
  onMoveBackwardPress: () => void;
  onMoveForwardPress: () => void;
  /**
   * Called once a drag has finished, not while it goes on.
   */
  onProgressBarChange: (seconds: number) => void;
};

const INK = '#22232D';

export function PodcastControls(props: Props) {
  const { isLoading, isPlaying, currentTime, maxTime } = props;
  const t = useTranslation();
  // The slider needs its length in points, so it isn't drawn until the first layout has given a
  // width.
  const { onLayout, width } = useLayout();
  // Undefined while nobody drags. A drag to the very start gives 0, which is a real position,
  // hence `??` and not `||` below.
  const [draggedMs, setDraggedMs] = useState<number>();
  const shownMs = draggedMs ?? currentTime * 1000;
  // Shared by the three buttons; they are blocked while loading, as is the slider.
  const button = { iconColor: INK, bgColor: INK, disabled: isLoading };

  return (
    <View onLayout={onLayout} style={styles.controls}>
      <View style={styles.progress}>
        <View style={styles.times}>
          <Text style={[styles.time, styles.elapsed]}>{formatTime(shownMs)}</Text>
          <Text style={styles.time}>{formatTime(maxTime * 1000)}</Text>
        </View>
        {width > 0 && maxTime > 0 ? (
          <SeekSlider
            value={shownMs}
            max={maxTime * 1000}
            step={200}
            length={width}
            color={props.sliderColor}
            thumbSize={12}
            pressedThumbSize={20}
            touchHeight={65}
            disabled={isLoading}
            onChange={setDraggedMs}
            onChangeFinish={(ms) => {
              // Letting go hands the display back to `currentTime`. Without this the slider would
              // stay where it was dropped while the sound plays on.
              setDraggedMs(undefined);
              // Back to seconds: 95400 becomes 95.4.
              props.onProgressBarChange(ms / 1000);
            }}
          />
        ) : (
          <View style={styles.line} />
        )}
      </View>
      <View style={styles.buttons}>
        <AnimatedIconButton
          {...button}
          accessibilityLabel={t('global-user:accessibilityLabel.media.back')}
          Icon={BackTenIcon}
          iconStyle={styles.jumpIcon}
          btnStyle={styles.jump}
          onPress={props.onMoveBackwardPress}
        />
        <AnimatedIconButton
          {...button}
          accessibilityLabel={t(`global-user:accessibilityLabel.media.${isPlaying ? 'pause' : 'play'}`)}
          Icon={isPlaying ? PauseIcon : MediaPlayIcon}
          iconStyle={isPlaying ? styles.pauseIcon : styles.playIcon}
          btnStyle={styles.toggle}
          onPress={props.onPlayPauseToggle}
        />
        <AnimatedIconButton
          {...button}
          accessibilityLabel={t('global-user:accessibilityLabel.media.forward')}
          Icon={ForwardTenIcon}
          iconStyle={styles.jumpIcon}
          btnStyle={styles.jump}
          onPress={props.onMoveForwardPress}
        />
      </View>
      {isLoading && <LateLoader />}
    </View>
  );
}

/** Shows only if the wait lasts: most are over before it would be noticed. */
function LateLoader() {
  // Transparent for the first 375 ms, then fading in up to 700 ms. If loading ends before that,
  // the parent removes this view unseen. It ignores touches, so it doesn't block what lies
  // beneath.
  const opacity = useAnimationValue(0);
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 0.9, duration: 325, delay: 375, useNativeDriver: NATIVE_DRIVER });
    fade.start();
    // Loading may end in the middle of the fade, and the animation must not outlive the view.
    return () => fade.stop();
  }, [opacity]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.loader, { opacity }]}>
      <CircleFadeSpinner size={60} color={INK} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  controls: { width: '100%' },
  progress: { minHeight: 45 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: 13, color: '#6D7278', fontVariant: ['tabular-nums'] },
  elapsed: { fontWeight: 'bold' },
  line: { height: 2, marginVertical: 11, backgroundColor: '#D6D6D6' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  jump: { width: 56, height: 56 },
  jumpIcon: { width: 30, height: 30 },
  toggle: { width: 80, height: 80 },
  playIcon: { width: 58, height: 58, marginLeft: 10 },
  pauseIcon: { width: 40, height: 40 },
  loader: { alignItems: 'center', justifyContent: 'center', backgroundColor: white, pointerEvents: 'none' },
});
