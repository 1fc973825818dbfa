/*
 * Lays the parts of a tip's timeline end to end in a row, in the order getTipsTimeline gives. Each
 * item gets the whole map of frames and picks its own, along with the text linked to its part.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTimelinePartLinkedOverlay } from '#/models/tips/video/overlays';
import { getTipsTimeline } from '#/models/tips/video/timelineParts';
import type { FramesByAssetCid, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { TimelinePartItem } from './TimelinePartItem';

type Props = {
  tips: Tip;
  frames: FramesByAssetCid;
  design: Design;
  showColors?: boolean;
  onItemPress?: (part: TipTimelinePart) => void;
};

/** What the tip plays, second by second. */
export function TimelinePartsStrip({ tips, frames, design, showColors, onItemPress }: Props) {
  const parts = getTipsTimeline(tips);
  if (!parts?.length) return null;
  // Keyed by cid, not by index, so a part that changes place keeps its state and its pictures
  // don't wait for the entrance again.
  return (
    <View style={styles.row}>
      {parts.map((part, index) => (
        <TimelinePartItem
          key={part.cid}
          position={index + 1}
          part={part}
          linkedOverlay={getTimelinePartLinkedOverlay(tips, part)}
          frames={frames}
          design={design}
          showColor={showColors}
          onPress={onItemPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
