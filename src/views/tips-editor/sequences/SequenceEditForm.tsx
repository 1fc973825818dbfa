/*
 * Shows one sequence of the tip's video in a player, with a trimmer below it and a delete button
 * if the caller allows one. It holds no range of its own: startPos and endPos come from the parent
 * and go to both the player and the trimmer, and a change in the trimmer goes back up through
 * onStartEndPosChange. The player thus gets the new range while it is still a draft.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getTipFileAddress } from '#/models/offline/localPaths';
import { getTimelinePartColor } from '#/models/tips/video/partColors';
import type { Range } from '#/models/tips/video/placement';
import type { TipAsset, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { getAssetUrl } from '#/models/tips/video/videoData';
import { barTrack, editorGrey, pickedTime, white } from '#/views/components/theme/palette';
import { ContentVideoPlayer } from '#/views/content/video/ContentVideoPlayer';
import { DeleteOutlineButton } from '../overlay-form/DeleteOutlineButton';
import { usePictureSide } from '../usePictureSide';
import { SequenceTrimView } from './SequenceTrimView';

type Props = {
  /**
   * May be missing, since a part refers to its asset by id; the form then shows nothing.
   */
  asset?: TipAsset;
  timelinePart: TipTimelinePart;
  design: Design;
  /** In the file, like `endPos`. */
  startPos: number;
  endPos: number;
  /**
   * The caller sets it for a sequence that is alone in the timeline, so that the form can't empty
   * it.
   */
  hideDeleteBtn: boolean;
  onStartEndPosChange: (range: Range) => void;
  onRemovePress: () => void;
};

export function SequenceEditForm({ asset, timelinePart, design, startPos, endPos, ...props }: Props) {
  const t = useTranslation();
  const side = usePictureSide();
  const url = getAssetUrl(asset);
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!asset || !url) return null;
  return (
    <ScrollView bounces={false} style={styles.page}>
      <View style={styles.stage}>
        <ContentVideoPlayer
          source={{ uri: getTipFileAddress(url) }}
          startTime={startPos}
          endTime={endPos}
          videoRatio={1}
          resizeMode="cover"
          showScreenControls={false}
          showTimeMoveControls={false}
          style={[styles.picture, { width: side }]}
        />
      </View>
      <SequenceTrimView
        asset={asset}
        startPos={startPos}
        endPos={endPos}
        design={design}
        pickerColor={getTimelinePartColor(timelinePart) ?? pickedTime}
        pickerFocusColor={white}
        onStartEndPosChange={props.onStartEndPosChange}
      />
      {!props.hideDeleteBtn && (
        <View style={styles.foot}>
          <DeleteOutlineButton text={t('global-user:tipsEdit.assets.deleteSequence')} onPress={props.onRemovePress} />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: editorGrey },
  stage: { alignItems: 'center' },
  picture: { backgroundColor: barTrack },
  foot: { paddingVertical: 16 },
});
