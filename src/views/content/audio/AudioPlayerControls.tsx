/*
 * Draws the controls of one sound and connects them to `useSoundPlayback`, which holds the
 * playing, muted and elapsed-time state. Loading and failure come from the parent as props. Until
 * the parent hands over `audioRef`, a press goes to `onContainerPress` to ask for the sound;
 * afterwards the buttons and the slider act on the playback. Times are in milliseconds here, while
 * the sound itself counts in seconds.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatTime } from '#/models/video/formatTime';
import type { Sound } from '#/platform/audio/sound';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CircleFadeSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { bodyText } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '../media/AnimatedIconButton';
import { MediaPlayIcon } from '../media/MediaPlayIcon';
import { MutedIcon, PauseIcon, SoundIcon } from '../media/mediaIcons';
import { AudioSeekSlider } from './AudioSeekSlider';
import { useSoundPlayback } from './useSoundPlayback';

type Props = {
  /**
   * Absent until the sound is loaded. Meanwhile the duration is 0 and a plain bar takes the place
   * of the slider.
   */
  audioRef?: Sound;
  autoplay?: boolean;
  /**
   * Drops `onContainerPress` everywhere, so the pill's background, the play button before loading
   * and the failed pill no longer react through it.
   */
  disableContainerPress?: boolean;
  /**
   * Turns the mute button off and hands a press on the play button to `onContainerPress`.
   */
  disableControls?: boolean;
  /**
   * Replaces the whole pill with one button that asks for another try.
   */
  isInError?: boolean;
  isLoading?: boolean;
  /** How often the elapsed time is read, in milliseconds. */
  interval?: number;
  onContainerPress?: () => void;
  onError?: () => void;
};

const INK = bodyText;

/**
 * Defined outside the component to keep its identity: a new function at each render would mount
 * the spinner again and restart it.
 */
const LoadingIcon = () => <CircleFadeSpinner color={INK} size={20} />;

/** The pill: play and pause, the time, a slider and a mute switch. */
export function AudioPlayerControls(props: Props) {
  const { audioRef, autoplay, disableControls, isLoading, interval = 200, onError } = props;
  const t = useTranslation();
  // Has to stay above the early return for an error, since hooks must run in the same order at
  // each render.
  const playback = useSoundPlayback(audioRef, { autoplay, interval, onError });
  const { isPlaying, isMuted, currentTime } = playback;
  const onContainerPress = props.disableContainerPress ? undefined : props.onContainerPress;
  // From seconds to the milliseconds of `currentTime`: a sound of 60 s gives 60000.
  const duration = (audioRef?.getDuration() ?? 0) * 1000;

  // `AudioPlayer` drops its sound on a failure, which also enables the container press again, so
  // this button can start a new load.
  if (props.isInError) {
    return (
      <Touchable onPress={onContainerPress} style={[styles.pill, styles.failed]}>
        <Text style={styles.text}>{t('global-user:errorTryAgain')}</Text>
      </Touchable>
    );
  }

  // The icon shows what a press will do and not the present state: a playing sound has the pause
  // icon.
  const StateIcon = isPlaying ? PauseIcon : MediaPlayIcon;
  // The background button comes first and so lies beneath the other parts. The time and the bar
  // ignore touches, which lets a press on them fall through to it.
  return (
    <View role="group" aria-label={t('global-user:audio')} style={styles.pill}>
      {onContainerPress && (
        <Pressable accessible={false} tabIndex={-1} onPress={onContainerPress} style={StyleSheet.absoluteFill} />
      )}
      <AnimatedIconButton
        accessibilityLabel={t(`global-user:accessibilityLabel.media.${isPlaying ? 'pause' : 'play'}`)}
        Icon={isLoading ? LoadingIcon : StateIcon}
        iconStyle={isPlaying ? styles.pause : styles.play}
        iconColor={INK}
        bgColor={INK}
        btnStyle={styles.button}
        // Before there is a sound it stands for the whole pill, which a keyboard cannot reach.
        onPress={disableControls ? onContainerPress : playback.togglePlay}
      />
      <View style={styles.passive}>
        <Text numberOfLines={1} style={[styles.text, styles.time]}>
          {formatTime(currentTime)} / {formatTime(duration)}
        </Text>
      </View>
      {audioRef ? (
        <AudioSeekSlider
          currentTime={currentTime}
          max={duration}
          interval={interval}
          sliderLength={85}
          containerStyle={styles.slider}
          onValuesChange={([time]) => playback.seek(time)}
          onValuesChangeFinish={playback.endSeek}
        />
      ) : (
        <View style={[styles.slider, styles.bar, styles.passive]} />
      )}
      <View style={disableControls && styles.passive}>
        <AnimatedIconButton
          accessibilityLabel={t(`global-user:accessibilityLabel.media.${isMuted ? 'unmute' : 'mute'}`)}
          Icon={isMuted ? MutedIcon : SoundIcon}
          iconStyle={styles.volume}
          iconColor={INK}
          bgColor={INK}
          btnStyle={styles.button}
          disabled={disableControls}
          onPress={playback.toggleMute}
        />
      </View>
    </View>
  );
}

/**
 * The radius of 27 is half the height of 54, which makes the ends round. `bar` has the width of
 * the slider, 85, so nothing shifts when the sound arrives, and `tabular-nums` keeps the time from
 * jumping as its digits change.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 290,
    height: 54,
    padding: 8,
    borderRadius: 27,
    backgroundColor: 'rgb(242, 242, 242)',
    ...createElevationStyle(2),
  },
  failed: { justifyContent: 'center' },
  passive: { pointerEvents: 'none' },
  button: { width: 38, height: 38 },
  play: { width: 22, height: 22, marginLeft: 4 },
  pause: { width: 15, height: 15 },
  volume: { width: 18, height: 18 },
  text: { fontSize: 13, color: INK, letterSpacing: -0.25, textAlign: 'center' },
  time: { fontVariant: ['tabular-nums'] },
  slider: { marginLeft: 12, marginRight: 8 },
  bar: { width: 85, height: 2, backgroundColor: 'rgb(167, 167, 167)' },
});
