/*
 * Shows a tip's parts, ruler and texts on a strip that scrolls beneath a marker in the middle. The
 * caller owns the time: currentTime comes in, and scrolling or stepping the marker reports a new
 * one through onTimeChange. useScrubbing links time and scroll position, and useSlider serves the
 * marker. While scrolling is off, a button over everything takes the presses.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import type { Tip } from '#/models/tips/tip';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import { getTipVideoDuration } from '#/models/tips/video/timelineParts';
import type { FramesByAssetCid, TipOverlay, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { formatTimeWithMs } from '#/models/video/formatTime';
import { Inert } from '#/platform/input/Inert';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useSlider } from '#/views/components/gestures/useSlider';
import { useLayout } from '#/views/components/hooks/useLayout';
import { darkGrey500, timeMarker } from '#/views/components/theme/palette';
import { DurationRuler } from '../strip/DurationRuler';
import { OverlayDurationBar } from '../strip/OverlayDurationBar';
import { TimelinePartsStrip } from '../strip/TimelinePartsStrip';
import { useScrubbing } from './useScrubbing';

type ContentProps = {
  tips: Tip;
  frames: FramesByAssetCid;
  design: Design;
  /** Must stay the same from step to step, or each step draws the whole strip. */
  onTimelinePress: (part: TipTimelinePart) => void;
  onOverlayPress: (overlay: TipOverlay) => void;
};

type Props = ContentProps & {
  currentTime: number;
  /** Without it, the strip is one button. */
  enableScroll: boolean;
  onTimeChange: (position: number) => void;
  onBarPress: () => void;
};

/** The tip's timeline, which moves under a fixed marker. */
export function TimelineScrubber({ currentTime, enableScroll, onTimeChange, onBarPress, ...content }: Props) {
  const t = useTranslation();
  const { width, onLayout } = useLayout();
  const duration = getTipVideoDuration(content.tips);
  // The side padding depends on the width, so the strip waits for the first layout. A tip without
  // duration shows just the bar.
  const isLaidOut = width > 0 && duration > 0;
  const { view, scrollProps, dragProps, isDragged, stop } = useScrubbing({
    isLaidOut,
    currentTime,
    disabled: !enableScroll,
    onTimeChange,
  });
  // The marker lets touches through to the strip, so its slider serves accessibility actions,
  // which move the time by one tick.
  const { sliderProps } = useSlider({
    value: currentTime,
    max: duration,
    step: TRIMMER.TIME_PER_TICK,
    length: 1,
    disabled: !enableScroll,
    onChange: () => {},
    onChangeFinish: (time) => {
      // Must come before the new time is reported. Otherwise a strip still settling from a drag
      // could report its old place afterwards: dragged to 1,000 and stepped to 1,200, it would
      // fall back to 1,000.
      stop();
      onTimeChange(time);
    },
  });

  // Half the width as padding on both sides lets the start and the end of the strip reach the
  // marker. At a width of 390 that is 195 points, so offset 0 has time 0 in the middle. The pause
  // button comes last in order to lie on top.
  return (
    <View onLayout={onLayout} style={styles.bar}>
      {isLaidOut && (
        <>
          <Inert when={!enableScroll}>
            <View {...dragProps} style={styles.strip}>
              <ScrollView
                {...scrollProps}
                ref={view}
                testID="scrubbed-strip"
                horizontal
                bounces={false}
                showsHorizontalScrollIndicator={false}
                style={isDragged && styles.letThrough}
                contentContainerStyle={{ paddingHorizontal: width / 2 }}
              >
                <StripContent {...content} />
              </ScrollView>
            </View>
          </Inert>
          <View
            {...sliderProps}
            aria-label={t('global-user:accessibilityLabel.media.position')}
            aria-valuemin={0}
            aria-valuemax={duration}
            aria-valuenow={Math.round(currentTime)}
            aria-valuetext={formatTimeWithMs(currentTime)}
            style={styles.marker}
          />
          {!enableScroll && (
            <Touchable
              aria-label={t('global-user:accessibilityLabel.media.pause')}
              onPress={onBarPress}
              style={StyleSheet.absoluteFill}
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * Takes no currentTime, so a step in time by itself changes none of its props.
 */
function StripContent({ tips, frames, design, onTimelinePress, onOverlayPress }: ContentProps) {
  // Scrolls up and down inside the sideways strip, as overlapping texts can add more rows than
  // fit. The parts are left out while there are no frames at all, and the duration is rounded
  // because the ruler needs whole ticks.
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      {Object.keys(frames).length > 0 && (
        <TimelinePartsStrip tips={tips} frames={frames} design={design} showColors onItemPress={onTimelinePress} />
      )}
      <DurationRuler
        duration={roundInteger(getTipVideoDuration(tips), TRIMMER.TIME_PER_TICK, true)}
        style={styles.ruler}
      />
      <OverlayDurationBar overlays={getTipVideoOverlays(tips)} design={design} onOverlayPress={onOverlayPress} />
    </ScrollView>
  );
}

/**
 * The negative margin is half the marker's width and puts its middle, not its left edge, on the
 * centre. Text on the strip can't be selected, which a mouse drag would otherwise do.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, backgroundColor: darkGrey500 },
  strip: { flex: 1, userSelect: 'none' },
  letThrough: { pointerEvents: 'none' },
  ruler: { marginTop: 8, marginBottom: 8 },
  marker: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '50%',
    width: 2,
    marginLeft: -1,
    backgroundColor: timeMarker,
    pointerEvents: 'none',
  },
});
