/*
 * Draws the marker of the current time as a line with a round knob, and lets the user drag it
 * along the strip. While it is held the marker moves by local state alone, and the parent hears of
 * the new time once, on release. The ref holds that time between the last move and the release.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import { toPoints } from '#/models/tips/video/strip';
import { StripHandle } from './StripHandle';

const { PICKER_SIZE, TICK_WIDTH, BIG_TICK_HEIGHT, TIME_PER_TICK, ONE_SECOND_WIDTH } = TRIMMER;

type Props = {
  currentTime: number;
  videoDuration: number;
  pickerColor: string;
  pickerFocusColor: string;
  onTimeStartChanging?: () => void;
  /** Only when the marker is let go. */
  onTimeChange: (values: readonly [time: number]) => void;
};

export function TimeMarkerSlider(props: Props) {
  const t = useTranslation();
  const max = roundInteger(props.videoDuration, TIME_PER_TICK);
  // Undefined unless the marker is being dragged. A plain truth test would not do in its place, as
  // 0 is a valid time.
  const [dragged, setDragged] = useState<number>();
  const latest = useRef(props.currentTime);
  return (
    <View style={[styles.area, { width: toPoints(max) }]}>
      <StripHandle
        label={t('global-user:accessibilityLabel.media.position')}
        value={dragged ?? props.currentTime}
        max={max}
        step={TIME_PER_TICK}
        reach={[REACH, REACH]}
        onGrab={() => {
          // Without this, a press that doesn't move the marker would report the time of an earlier
          // drag.
          latest.current = props.currentTime;
          props.onTimeStartChanging?.();
        }}
        onMove={(time) => {
          latest.current = time;
          setDragged(time);
        }}
        onRelease={() => {
          // The marker goes back to `currentTime`, so the parent has to take the time that it gets
          // next for the marker to stay where it was dropped.
          setDragged(undefined);
          props.onTimeChange([latest.current]);
        }}
      >
        {(pressed) => (
          <TimeMarkerThumb color={props.pickerColor} focusColor={props.pickerFocusColor} pressed={pressed} />
        )}
      </StripHandle>
    </View>
  );
}

/**
 * The same on both sides, which makes a touch area 40 points wide around a thin line.
 */
const REACH = 20;

const LINE_WIDTH = TICK_WIDTH + 1;

type ThumbProps = { color: string; focusColor: string; size?: number; lineWidth?: number; pressed: boolean };

/**
 * Line and knob are both shifted left by half their width, so their centres stand on the time. A
 * radius of half the size makes the knob a circle.
 */
export function TimeMarkerThumb(props: ThumbProps) {
  const { size = PICKER_SIZE, lineWidth = LINE_WIDTH } = props;
  const backgroundColor = props.pressed ? props.focusColor : props.color;
  return (
    <>
      <View style={[styles.line, { left: -lineWidth / 2, width: lineWidth, backgroundColor }]} />
      <View
        style={[styles.knob, { left: -size / 2, width: size, height: size, borderRadius: size / 2, backgroundColor }]}
      />
    </>
  );
}

/**
 * The area hangs just below the frames. It is placed absolutely, so the padding of its parent
 * doesn't move it, and `left` has to include that half picker itself.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: ONE_SECOND_WIDTH,
    left: PICKER_SIZE / 2 + TICK_WIDTH / 2,
    height: BIG_TICK_HEIGHT + 12,
    pointerEvents: 'box-none',
  },
  line: { position: 'absolute', top: 0, bottom: 2 },
  knob: { position: 'absolute', bottom: 0 },
});
