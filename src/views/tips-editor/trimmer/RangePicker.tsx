/*
 * Draws a span with a handle at each end and turns their drags into ranges. At rest it shows the
 * `values` of its parent; during a drag it shows its own draft. A drag goes through `grab`, `move`
 * for each change and `release`, and the ref carries the newest range from one to the next. The
 * handles can't cross or meet, as each is held at least one step from the other.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import type { Range } from '#/models/tips/video/placement';
import { toPoints } from '#/models/tips/video/strip';
import { TriangleShape } from '#/views/components/images/TriangleShape';
import { StripHandle } from './StripHandle';

type Props = {
  values: Range;
  videoDuration: number;
  /** What a handle moves by, and the shortest range. */
  trimmerStep?: number;
  pickerColor?: string;
  pickerFocusColor?: string;
  onChangeStart?: () => void;
  onChange?: (values: Range) => void;
  onChangeFinish?: (values: Range) => void;
};

/** A range between two handles. The one that isn't moved keeps its time, even between two steps. */
export function RangePicker(props: Props) {
  const { values, trimmerStep: step = TRIMMER.TIME_PER_TICK, pickerColor, pickerFocusColor } = props;
  const t = useTranslation();
  // The track is at least one step long, the same as the shortest range that fits on it.
  const max = Math.max(roundInteger(props.videoDuration, step), step);
  const [dragged, setDragged] = useState<Range>();
  const latest = useRef(values);
  // The draft goes first, so the handles follow the finger even if the parent listens only for the
  // end of the drag.
  const [start, end] = dragged ?? values;

  const grab = () => {
    // A handle that is pressed and let go without moving must report the range as it was, not the
    // one that an earlier drag left in the ref.
    latest.current = values;
    props.onChangeStart?.();
  };
  // Both handles hand in a range that is already rounded and limited. With a step of 200 and a
  // range of 1050 to 3000, pulling the start to 2990 stops it at 2800, and pulling the end to 1100
  // stops it at 1250. That limit is counted from the other handle, so it may fall between two
  // steps.
  const move = (next: Range) => {
    latest.current = next;
    setDragged(next);
    props.onChange?.(next);
  };
  const release = () => {
    // From here on `values` shows again, so a parent that hasn't taken over the new range sees the
    // handles go back. The ref still has the range for the call below.
    setDragged(undefined);
    props.onChangeFinish?.(latest.current);
  };
  const handle = { max, step, onGrab: grab, onRelease: release };

  return (
    <View style={[styles.track, { width: toPoints(max) }]}>
      <View
        style={[styles.span, { left: toPoints(start), width: toPoints(end - start), backgroundColor: pickerColor }]}
      />
      <StripHandle
        {...handle}
        label={t('global-user:accessibilityLabel.media.rangeStart')}
        value={start}
        reach={[OUTER_REACH, INNER_REACH]}
        onMove={(value) => move([Math.max(0, Math.min(roundInteger(value, step), end - step)), end])}
      >
        {(pressed) => (
          <RangePickerHandle direction="right" color={pickerColor} focusColor={pickerFocusColor} pressed={pressed} />
        )}
      </StripHandle>
      <StripHandle
        {...handle}
        label={t('global-user:accessibilityLabel.media.rangeEnd')}
        value={end}
        reach={[INNER_REACH, OUTER_REACH]}
        onMove={(value) => move([start, Math.max(roundInteger(value, step), start + step)])}
      >
        {(pressed) => (
          <RangePickerHandle direction="left" color={pickerColor} focusColor={pickerFocusColor} pressed={pressed} />
        )}
      </StripHandle>
    </View>
  );
}

/**
 * The touch areas reach further out of the range than into it, so that two close handles stay
 * apart. The inner sides overlap once the handles are less than 24 points from each other.
 */
const INNER_REACH = 12;
const OUTER_REACH = 24;
const LINE_WIDTH = TRIMMER.TICK_WIDTH + 1;
const TRIANGLE_HEIGHT = 16;

type HandleProps = {
  /** Into the range. */
  direction: 'left' | 'right';
  color?: string;
  focusColor?: string;
  lineWidth?: number;
  pressed: boolean;
};

/**
 * The left edge of its parent is the exact time: the line is centred on it, and the triangle
 * starts at the line's edge and lies inside the range.
 */
export function RangePickerHandle({ direction, color, focusColor, lineWidth = LINE_WIDTH, pressed }: HandleProps) {
  const shown = pressed ? focusColor : color;
  return (
    <>
      <View style={[styles.line, { left: -lineWidth / 2, width: lineWidth, backgroundColor: shown }]} />
      <TriangleShape
        direction={direction}
        width={10}
        height={TRIANGLE_HEIGHT}
        color={shown}
        style={[styles.triangle, direction === 'right' ? { left: lineWidth / 2 } : { right: lineWidth / 2 }]}
      />
    </>
  );
}

/**
 * The track and the span let touches through, so between the handles the strip beneath can still
 * be scrolled.
 */
const styles = StyleSheet.create({
  track: { position: 'absolute', top: 0, left: 0, height: TRIMMER.ONE_SECOND_WIDTH, pointerEvents: 'box-none' },
  span: { position: 'absolute', top: 0, height: '100%', opacity: 0.5, pointerEvents: 'none' },
  line: { position: 'absolute', top: 0, height: '100%' },
  triangle: { position: 'absolute', top: (TRIMMER.ONE_SECOND_WIDTH - TRIANGLE_HEIGHT) / 2 },
});
