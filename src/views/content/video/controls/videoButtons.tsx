/*
 * Holds the buttons over the video: sound at the top, and play, pause or replay in the middle
 * between the two skips. The top and centre parts choose icon, label and handler from the player's
 * state and pass them to VideoButton. That one sets the sizes and puts onEveryActions before the
 * button's own action. No state is kept here, so an icon changes when the parent sends new props.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { white } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '../../media/AnimatedIconButton';
import { MediaPlayIcon } from '../../media/MediaPlayIcon';
import { BackTenIcon, ForwardTenIcon, MutedIcon, PauseIcon, ReplayIcon, SoundIcon } from '../../media/mediaIcons';

type TopProps = {
  showSoundControls: boolean;
  isMute?: boolean;
  onEveryActions: () => void;
  /**
   * Gets the present state: true means that the sound is off now and is to come back.
   */
  onMuteUnmuteToggle?: (isMute: boolean) => void;
};

export function VideoControlTop({ showSoundControls, isMute = false, onEveryActions, onMuteUnmuteToggle }: TopProps) {
  const t = useTranslation();
  if (!showSoundControls) return null;
  return (
    <VideoButton
      accessibilityLabel={t(`global-user:accessibilityLabel.media.${isMute ? 'unmute' : 'mute'}`)}
      Icon={isMute ? MutedIcon : SoundIcon}
      size={45}
      iconSize={22}
      btnStyle={styles.sound}
      onEveryActions={onEveryActions}
      onPress={() => onMuteUnmuteToggle?.(isMute)}
    />
  );
}

type CenterProps = {
  isPlaying: boolean;
  isBuffering?: boolean;
  isEnded?: boolean;
  showReplayControls?: boolean;
  showTimeMoveControls: boolean;
  onEveryActions: () => void;
  onPlayPauseToggle?: (isPlaying: boolean) => void;
  onMoveBackwardPress?: () => void;
  onMoveForwardPress?: () => void;
  onReplayPress?: () => void;
};

export function VideoControlCenter(props: CenterProps) {
  const { isPlaying, showReplayControls = true, onEveryActions } = props;
  const t = useTranslation();
  // With showReplayControls off, an ended video falls through to play or pause and keeps its skip
  // buttons.
  const offersReplay = props.isEnded && showReplayControls;
  // Replay goes first: an ended video offers it even if isPlaying is still true.
  const action = offersReplay ? 'replay' : isPlaying ? 'pause' : 'play';

  // Gives false when the switch is off or replay is offered, and React draws nothing for false.
  // The main button then stands alone in the row.
  const skipButton = (way: 'back' | 'forward') =>
    props.showTimeMoveControls &&
    !offersReplay && (
      <VideoButton
        accessibilityLabel={t(`global-user:accessibilityLabel.media.${way}`)}
        Icon={way === 'back' ? BackTenIcon : ForwardTenIcon}
        size={65}
        iconSize={35}
        onEveryActions={onEveryActions}
        onPress={way === 'back' ? props.onMoveBackwardPress : props.onMoveForwardPress}
      />
    );

  // The order of the spreads matters: during buffering, Icon: undefined must come after the set
  // from MAIN_BUTTONS to take its icon away. Label and handler stay, so the video can still be
  // paused while it loads.
  return (
    <View style={[StyleSheet.absoluteFill, styles.row]}>
      {skipButton('back')}
      <VideoButton
        {...MAIN_BUTTONS[action]}
        {...(isPlaying && props.isBuffering && { Icon: undefined })}
        accessibilityLabel={t(`global-user:accessibilityLabel.media.${action}`)}
        size={100}
        onEveryActions={onEveryActions}
        onPress={offersReplay ? props.onReplayPress : () => props.onPlayPauseToggle?.(isPlaying)}
      />
      {skipButton('forward')}
    </View>
  );
}

/**
 * The keys are the values of action, which also end the translation keys of the labels. A new
 * action needs an entry here and a text there.
 */
const MAIN_BUTTONS = {
  play: { Icon: MediaPlayIcon, iconSize: 65, iconStyle: { marginLeft: 12 } },
  pause: { Icon: PauseIcon, iconSize: 45 },
  replay: { Icon: ReplayIcon, iconSize: 60 },
};

type ButtonProps = ComponentProps<typeof AnimatedIconButton> & {
  size: number;
  iconSize: number;
  onEveryActions?: () => void;
};

/**
 * The caller's styles come after the sizes, so they can add to them or override them, as the left
 * margin of the play icon does. Colours can be replaced through props, but onPress cannot, since
 * it is set last.
 */
export function VideoButton({ size, iconSize, onEveryActions, onPress, ...props }: ButtonProps) {
  return (
    <AnimatedIconButton
      iconColor={white}
      bgColor={white}
      {...props}
      btnStyle={[{ width: size, height: size }, props.btnStyle]}
      iconStyle={[{ width: iconSize, height: iconSize }, props.iconStyle]}
      onPress={() => {
        // Runs first, so the wait for hiding restarts even for a button without a handler. Neither
        // function gets the press event.
        onEveryActions?.();
        onPress?.();
      }}
    />
  );
}

const styles = StyleSheet.create({
  sound: { position: 'absolute', top: 4, right: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, pointerEvents: 'box-none' },
});
