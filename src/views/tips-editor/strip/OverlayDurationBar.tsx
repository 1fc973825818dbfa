/*
 * Draws the texts of a tip as pills along the time axis, in as many rows as getOverlayRows
 * returns. Start and length become points here, and the item does the drawing.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { getOverlayRows, toPoints } from '#/models/tips/video/strip';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { OverlayDurationItem } from './OverlayDurationItem';

type Props = {
  overlays?: readonly TipOverlay[];
  selectedOverlay?: TipOverlay;
  design: Design;
  /**
   * Without it the pills are plain views that can't be pressed.
   */
  onOverlayPress?: (overlay: TipOverlay) => void;
};

/** When each text shows. Those that overlap lie below each other. */
export function OverlayDurationBar({ overlays, selectedOverlay, design, onOverlayPress }: Props) {
  if (!overlays?.length) return null;
  // The points taken off leave a gap of 2 between a pill and one that starts just as it ends.
  return (
    <View style={styles.rows}>
      {getOverlayRows(overlays).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((overlay) => (
            <OverlayDurationItem
              key={overlay.cid}
              overlay={overlay}
              isSelected={overlay.cid === selectedOverlay?.cid}
              design={design}
              left={toPoints(overlay.startPos) - 1}
              width={toPoints(overlay.endPos - overlay.startPos) - 2}
              onPress={onOverlayPress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The pills are placed absolutely and give their row no height, so it is set here and must match
 * theirs.
 */
const styles = StyleSheet.create({ rows: { gap: 6 }, row: { height: 22 } });
