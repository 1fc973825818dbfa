/*
 * Fills a timeline part with one picture per second. If the layout of the linked text has an icon,
 * that icon is repeated in the design's colours; otherwise the video frames are shown. Both ways
 * wait for the screen's entrance through AfterEntrance.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { createNumberArray } from '#/models/helpers/numbers';
import { OVERLAY_MODELS_ICONS } from '#/models/tips/editing/tipsEditorConstants';
import { getOverlayLayoutModel } from '#/models/tips/video/overlays';
import type { TipOverlay, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { AfterEntrance } from './AfterEntrance';
import { type FrameSize, FramesRow } from './FramesRow';

type Props = Required<FrameSize> & {
  part: TipTimelinePart;
  /** The text of a pause. Its layout stands in for the frame that is held. */
  insert?: TipOverlay;
  frames: readonly (string | undefined)[];
  design: Design;
};

export function TimelinePartThumbnails({ part, insert, frames, frameWidth, frameHeight, design }: Props) {
  const model = getOverlayLayoutModel(insert);
  const icon = model && OVERLAY_MODELS_ICONS[model];
  // Reached without a linked text, and also when its layout has no icon in the table.
  if (!icon) return <FramesRow frames={frames} frameWidth={frameWidth} frameHeight={frameHeight} />;

  const place = { width: frameWidth, height: frameHeight, backgroundColor: design.mainColorText };
  // Only whole seconds get an icon: 3,500 ms gives three, and the half second left over is up to
  // the box around them.
  return (
    <View style={[styles.row, { height: frameHeight }]}>
      <AfterEntrance>
        {createNumberArray(Math.floor(part.duration / 1000)).map((second) => (
          <View key={second} style={[styles.place, place]}>
            <SvgFromXml xml={icon} fill={design.mainColor} style={styles.icon} />
          </View>
        ))}
      </AfterEntrance>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: '90%', height: '90%' },
});
