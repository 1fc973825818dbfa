/*
 * Draws one part of the timeline as a box as long as the part lasts, filled with its thumbnails.
 * With showColor it also gets a border and a tint in the part's colour, and scissors if no text is
 * linked to it. A press handler turns the box into a button that hands the part back.
 */
import Scissors from 'lucide-react-native/icons/scissors';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { TRIMMER } from '#/models/tips/editing/tipsEditorConstants';
import { getTimelinePartFrames } from '#/models/tips/video/frames';
import { getTimelinePartColor } from '#/models/tips/video/partColors';
import type { FramesByAssetCid, TipOverlay, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import type { FrameSize } from './FramesRow';
import { TimelinePartThumbnails } from './TimelinePartThumbnails';

type Props = FrameSize & {
  /** In the timeline, from 1. */
  position: number;
  part: TipTimelinePart;
  /** The text of a pause. */
  linkedOverlay?: TipOverlay;
  frames: FramesByAssetCid;
  design: Design;
  /** Frames the part in its own colour. */
  showColor?: boolean;
  onPress?: (part: TipTimelinePart) => void;
};

/**
 * Used for the border style and for the room taken from the thumbnails, which must agree.
 */
const BORDER = 2;

export function TimelinePartItem({
  position,
  part,
  linkedOverlay,
  frames,
  design,
  showColor,
  onPress,
  ...size
}: Props) {
  // The sizes are settled here, as the sums below need numbers and TimelinePartThumbnails requires
  // both.
  const { frameWidth = TRIMMER.ONE_SECOND_WIDTH, frameHeight = TRIMMER.ONE_SECOND_WIDTH } = size;
  const t = useTranslation();
  const seconds = part.duration / 1000;
  const color = getTimelinePartColor(part);
  const thumbnails = { part, insert: linkedOverlay, frames: getTimelinePartFrames(frames, part), design };
  // A part of 2.5 s with frames 60 wide is at least 150 points long. It is a minimum, so wider
  // content can stretch the box.
  const box = { minWidth: seconds * frameWidth, height: frameHeight, backgroundColor: color };

  // The border lies inside the box, so its two sides are shared out over the seconds. For 4 s at
  // 60 points the box is 240, the border takes 4, and four frames of 59 fill the 236 left.
  const content = showColor ? (
    <>
      <TimelinePartThumbnails
        {...thumbnails}
        frameWidth={frameWidth - (2 * BORDER) / seconds}
        frameHeight={frameHeight - 2 * BORDER}
      />
      <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: color }]} />
      {!linkedOverlay && (
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <TrimIcon fill="rgba(255, 255, 255, 0.75)" style={styles.icon} />
        </View>
      )}
    </>
  ) : (
    <TimelinePartThumbnails {...thumbnails} frameWidth={frameWidth} frameHeight={frameHeight} />
  );

  const style = [box, showColor && [styles.framed, { borderColor: color }]];
  if (!onPress) return <View style={style}>{content}</View>;
  // The position tells apart parts that would otherwise have the same spoken name.
  const action = t(`global-user:tipsEdit.${linkedOverlay ? 'inserts' : 'timeline'}.headerTitle`);
  return (
    <Touchable aria-label={`${action} ${position}`} showsPressFirst onPress={() => onPress(part)} style={style}>
      {content}
    </Touchable>
  );
}

const TrimIcon = lineIcon(Scissors);

const styles = StyleSheet.create({
  framed: { borderWidth: BORDER, borderColor: 'transparent' },
  tint: { opacity: 0.35, pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  icon: { width: 22, height: 22 },
});
