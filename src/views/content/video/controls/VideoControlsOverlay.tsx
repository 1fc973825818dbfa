/*
 * Lays the controls over a video and decides when they can be seen. Presses, the mouse and
 * keyboard focus call show or hide of useControlsVisibility; its answer, or an ended video, gives
 * isShown, which drives the fade, the raised subtitles and onShownChange. Buttons and slider share
 * one bundle of props and reach show through onEveryActions before their own handler runs. The
 * play state belongs to the parent: a press is reported upwards, and the picture changes when new
 * props come down.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import * as Animatable from '#/views/components/animation/animatable';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { VideoSpinner } from '../videoCovers';
import { type ControlSwitches, pickSwitches } from './controlSwitches';
import { MouseHoverArea } from './MouseHoverArea';
import { SubtitleViewer } from './SubtitleViewer';
import { useControlsVisibility } from './useControlsVisibility';
import { VideoControlBottom } from './VideoControlBottom';
import { VideoControlCenter, VideoControlTop } from './videoButtons';

type Props = ControlSwitches & {
  design: Pick<Design, 'mainColor'>;
  isPlaying: boolean;
  isBuffering?: boolean;
  isMute?: boolean;
  isEnded?: boolean;
  isFullscreen?: boolean;
  currentTime: number;
  maxTime?: number;
  subtitles?: string;
  isVisible?: boolean;
  mountAnimDelay?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** The touch that shows the controls of a playing video also pauses it. */
  pauseOnFirstTouch?: boolean;
  showReplayControls?: boolean;
  /**
   * Like the mute and full screen handlers, it gets the state before the press: true asks for a
   * pause.
   */
  onPlayPauseToggle?: (isPlaying: boolean) => void;
  onMuteUnmuteToggle?: (isMute: boolean) => void;
  onMoveBackwardPress?: () => void;
  onMoveForwardPress?: () => void;
  onReplayPress?: () => void;
  onFullscreenToggle?: (isFullscreen: boolean) => void;
  onProgressBarChange?: (value: number) => void;
  onShownChange?: (isShown: boolean) => void;
};

/**
 * Shorter than the usual wait of 2000 ms, as the mouse has gone elsewhere.
 */
const AFTER_MOUSE_LEFT_MS = 500;

/** The controls over a video. They only report what is pressed: the player acts. */
export function VideoControlsOverlay(props: Props) {
  const { isPlaying, isVisible = true, mountAnimDelay = 125, subtitles, currentTime } = props;
  const t = useTranslation();
  const { showControls, show, hide } = useControlsVisibility(isPlaying);
  // An ended video keeps its controls in sight even after hide, so that replay can be reached.
  const isShown = showControls || Boolean(props.isEnded);
  const opacity = useFade(isShown);
  // Reads the newest onShownChange without being a dependency, so a parent that passes a new
  // function at each render does not cause a new report.
  const reportShown = useEffectEvent((isSo: boolean) => props.onShownChange?.(isSo));
  useEffect(() => reportShown(isShown && isVisible), [isShown, isVisible]);
  // A ref, because it changes with mouse moves and nothing drawn depends on it.
  const isUnderMouse = useRef(false);
  // The filled-in switches come after props, so that an undefined switch is replaced by true. The
  // arrow calls show without an argument, which keeps the full delay.
  const controls = { ...props, ...pickSwitches(props), onEveryActions: () => show() };

  const tap = () => {
    // Hovering has already shown the controls, so a click that toggled would hide them under the
    // pointer.
    if (isUnderMouse.current) return show();
    if (showControls) return hide();
    // Reached with the controls hidden. The pause is asked for first, then the controls show.
    if (isPlaying && props.pauseOnFirstTouch) props.onPlayPauseToggle?.(isPlaying);
    show();
  };
  const hover = (isOver: boolean) => {
    isUnderMouse.current = isOver;
    // Each move makes a new showing and so restarts the wait; the controls hide once the mouse has
    // rested for 2000 ms.
    if (isOver) show();
    else if (showControls) show(AFTER_MOUSE_LEFT_MS);
  };

  return (
    <Animatable.View
      mounted={isVisible}
      animation="fadeIn"
      duration={475}
      delay={mountAnimDelay}
      unmountAnimation="fadeOut"
      unmountDuration={275}
      style={[StyleSheet.absoluteFill, props.containerStyle]}
    >
      {!!subtitles && Platform.OS !== 'web' && (
        <SubtitleViewer subtitles={subtitles} currentTime={currentTime} isRaised={isShown} />
      )}
      <MouseHoverArea onHover={hover}>
        <Pressable
          role="button"
          aria-label={t('global-user:accessibilityLabel.media.controls')}
          tabIndex={-1}
          style={[StyleSheet.absoluteFill, !isShown && styles.inFront]}
          onPress={tap}
        />
        {/* Hidden controls stay in the page, so that a keyboard keeps its place among them. */}
        <Animated.View
          pointerEvents="box-none"
          style={[StyleSheet.absoluteFill, styles.shade, { opacity }]}
          onFocus={() => show()}
        >
          <VideoControlCenter {...controls} />
          <VideoControlTop {...controls} />
          <VideoControlBottom {...controls} />
        </Animated.View>
        {props.isBuffering && isPlaying && <VideoSpinner />}
      </MouseHoverArea>
    </Animatable.View>
  );
}

/**
 * Turns the flag into an opacity between 0 and 1. It starts at the value for the first render, so
 * controls that are shown from the start do not fade in here.
 */
function useFade(isShown: boolean) {
  const opacity = useAnimationValue(Number(isShown));
  useEffect(() => {
    const way = isShown ? { toValue: 1, duration: 230 } : { toValue: 0, duration: 180 };
    Animated.timing(opacity, { ...way, useNativeDriver: NATIVE_DRIVER }).start();
  }, [opacity, isShown]);
  return opacity;
}

/**
 * While the controls are hidden, inFront lifts the press area above them, so that a touch brings
 * them back instead of hitting a button that cannot be seen.
 */
const styles = StyleSheet.create({
  inFront: { zIndex: 1 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
