/*
 * Draws the parts of a whole tip with a ruler and the overlays below, and adds two optional tools:
 * a range picker and a marker for the time. The parts, the range and the ruler share one rounded
 * duration, so the same time falls on the same point in each. Either tool turns scrolling off when
 * it is taken and on again when it is let go. The scroll view gets the current time as its marker
 * and keeps it in sight.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { roundInteger } from '#/models/helpers/numbers';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import type { Tip } from '#/models/tips/tip';
import type { Range } from '#/models/tips/video/placement';
import { toPoints } from '#/models/tips/video/strip';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { useAppSelector } from '#/store/hooks';
import { pickedTime, timeMarker } from '#/views/components/theme/palette';
import { DurationRuler } from '../strip/DurationRuler';
import { OverlayDurationBar } from '../strip/OverlayDurationBar';
import { TimelinePartsStrip } from '../strip/TimelinePartsStrip';
import { RangePicker } from './RangePicker';
import { TimeMarkerSlider } from './TimeMarkerSlider';
import { TrimmerScrollView } from './TrimmerScrollView';

const { PICKER_SIZE, TIME_PER_TICK, ONE_SECOND_WIDTH } = TRIMMER;

type Props = {
  tips: Tip;
  /** In milliseconds, like all the times. */
  duration?: number;
  startPos?: number;
  /**
   * Left out or 0, the range ends with the timeline.
   */
  endPos?: number;
  /**
   * Without it no marker is drawn and the scroll view takes 0. A time of 0 is a real one and does
   * get a marker.
   */
  currentTime?: number;
  /**
   * Counts for the range alone; the marker and the duration go by `TIME_PER_TICK`.
   */
  trimmerStep?: number;
  pickerColor?: string;
  pickerFocusColor?: string;
  overlays?: readonly TipOverlay[];
  selectedOverlay?: TipOverlay;
  design: Design;
  showPartsColors?: boolean;
  /**
   * The range picker appears if this or `onChangeFinish` is given. With neither, the timeline has
   * no range to move.
   */
  onChange?: (values: Range) => void;
  onChangeFinish?: (values: Range) => void;
  /**
   * Called once for each drag of the marker, when it is let go.
   */
  onTimeChange: (values: readonly [time: number]) => void;
  onOverlayDurationItemClick?: (overlay: TipOverlay) => void;
};

/** A tip's timeline, with a range to move on it and the time that is shown. */
export function TimelineTrimmer(props: Props) {
  const { tips, duration, currentTime, overlays, design } = props;
  // The strip of parts is left out until the store has at least one entry here, but its height is
  // kept.
  const frames = useAppSelector((state) => state.memberTips.frames);
  const [isScrollable, setIsScrollable] = useState(true);
  // Covers a missing duration as well as 0, and stands below the hooks so that their order doesn't
  // change between renders.
  if (!duration) return null;

  const rounded = roundInteger(duration, TIME_PER_TICK);
  // Shared by the range and the marker: a drag on either would otherwise compete with the
  // horizontal scroll.
  const stopScrolling = () => setIsScrollable(false);

  return (
    <TrimmerScrollView markerPosition={toPoints(currentTime ?? 0)} enableScroll={isScrollable}>
      <View style={styles.content}>
        <View style={[styles.column, { width: toPoints(rounded) }]}>
          <View style={styles.parts}>
            {Object.keys(frames).length > 0 && (
              <TimelinePartsStrip tips={tips} frames={frames} design={design} showColors={props.showPartsColors} />
            )}
          </View>
          {(props.onChange || props.onChangeFinish) && (
            <RangePicker
              values={[props.startPos || 0, props.endPos || rounded]}
              videoDuration={rounded}
              trimmerStep={props.trimmerStep}
              pickerColor={props.pickerColor}
              pickerFocusColor={props.pickerFocusColor}
              onChangeStart={stopScrolling}
              onChange={props.onChange}
              onChangeFinish={(values) => {
                // The range may be listened to only while it moves, so this call is optional.
                // Scrolling returns in both cases.
                props.onChangeFinish?.(values);
                setIsScrollable(true);
              }}
            />
          )}
          <DurationRuler duration={rounded} style={styles.ruler} />
          <OverlayDurationBar
            overlays={overlays}
            selectedOverlay={props.selectedOverlay}
            design={design}
            onOverlayPress={props.onOverlayDurationItemClick}
          />
        </View>
        {typeof currentTime === 'number' && (
          <TimeMarkerSlider
            currentTime={roundInteger(currentTime, TIME_PER_TICK)}
            videoDuration={rounded}
            pickerColor={timeMarker}
            pickerFocusColor={pickedTime}
            onTimeStartChanging={stopScrolling}
            onTimeChange={(values) => {
              // The marker reports nothing before its release, so this is also the place where its
              // hold on the scrolling ends.
              props.onTimeChange(values);
              setIsScrollable(true);
            }}
          />
        )}
      </View>
    </TrimmerScrollView>
  );
}

/**
 * The left side has one point more than the right, which the marker slider has to match with its
 * own `left`, as it lies outside the column.
 */
const styles = StyleSheet.create({
  content: { paddingLeft: PICKER_SIZE / 2 + 1, paddingRight: PICKER_SIZE / 2 },
  column: { position: 'relative' },
  // The handles keep their place where there are no frames.
  parts: { height: ONE_SECOND_WIDTH },
  ruler: { marginBottom: 8 },
});
