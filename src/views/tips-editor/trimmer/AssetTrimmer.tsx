/*
 * Draws the frames of a single asset with a movable range over them, and a ruler and the overlays
 * below, all in one scrolling strip. The duration is rounded once and that value sets the width of
 * the column, the limit of the range and the length of the ruler, so that they line up. Scrolling
 * is off from the moment a handle is taken until it is let go, or the strip would move under the
 * finger.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import type { Range } from '#/models/tips/video/placement';
import { toPoints } from '#/models/tips/video/strip';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { DurationRuler } from '../strip/DurationRuler';
import { FramesRow } from '../strip/FramesRow';
import { OverlayDurationBar } from '../strip/OverlayDurationBar';
import { RangePicker } from './RangePicker';
import { TrimmerScrollView } from './TrimmerScrollView';

const { PICKER_SIZE, TIME_PER_TICK, ONE_SECOND_WIDTH } = TRIMMER;

type Props = {
  /** In milliseconds, like all the times. */
  duration?: number;
  /**
   * Left out, the range begins at 0.
   */
  startPos?: number;
  /**
   * Left out or 0, the range runs to the end of the rounded duration.
   */
  endPos?: number;
  currentTime?: number;
  trimmerStep?: number;
  /** One for each second of the asset. */
  frames: readonly string[];
  pickerColor?: string;
  pickerFocusColor?: string;
  overlays?: readonly TipOverlay[];
  design: Design;
  onChange: (values: Range) => void;
  onChangeFinish?: (values: Range) => void;
};

/** One recorded file, with the stretch of it that is played. */
export function AssetTrimmer({ duration, currentTime = 0, trimmerStep, frames, overlays, design, ...props }: Props) {
  const [isScrollable, setIsScrollable] = useState(true);
  // An unknown duration and one of 0 both draw nothing. The check comes after the hook, since
  // hooks must run on each render.
  if (!duration) return null;

  const step = trimmerStep ?? TIME_PER_TICK;
  // A file much shorter than a step could round to 0, which would leave the range no width. It
  // gets one step at the least, and `RangePicker` sets its own limit in the same way.
  const rounded = Math.max(roundInteger(duration, step), step);
  return (
    <TrimmerScrollView markerPosition={toPoints(roundInteger(currentTime, step))} enableScroll={isScrollable}>
      <View style={styles.content}>
        <View style={{ width: toPoints(rounded) }}>
          <View style={styles.frames}>{frames.length > 0 && <FramesRow frames={frames} />}</View>
          <RangePicker
            values={[props.startPos || 0, props.endPos || rounded]}
            videoDuration={rounded}
            trimmerStep={trimmerStep}
            pickerColor={props.pickerColor}
            pickerFocusColor={props.pickerFocusColor}
            onChangeStart={() => setIsScrollable(false)}
            onChange={props.onChange}
            onChangeFinish={(values) => {
              // The listener is optional, but scrolling must come back with or without it.
              props.onChangeFinish?.(values);
              setIsScrollable(true);
            }}
          />
          <DurationRuler duration={rounded} style={styles.ruler} />
          <OverlayDurationBar overlays={overlays} design={design} />
        </View>
      </View>
    </TrimmerScrollView>
  );
}

/**
 * Half a picker on either side leaves room for a handle that stands at the very start or end.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: PICKER_SIZE / 2 },
  frames: { height: ONE_SECOND_WIDTH },
  ruler: { marginBottom: 8 },
});
