/*
 * Lets an author edit one text over the video and set its time on a strip below. The text itself
 * belongs to the parent: changes of wording, model and time go out through callbacks and return as
 * a new `overlayData`. The form keeps only the time shown, the time the player is asked to go to,
 * and whether the model chooser is open. The player and the strip meet in those times: playing
 * moves the strip's position, and touching the strip sends the player there.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import type { LayoutModel } from '#/models/tips/tipsEnums';
import { getOverlayLayoutModel, getTipsWithOverlay, getTipVideoOverlays } from '#/models/tips/video/overlays';
import type { Range } from '#/models/tips/video/placement';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import { Text } from '#/views/components/text/Text';
import { editorGrey, pickedTime, white } from '#/views/components/theme/palette';
import { VideoOverlayByLayoutModel } from '#/views/content/video/overlays/VideoOverlayByLayoutModel';
import { TipsVideoPlayer } from '#/views/content/video/timeline/TipsVideoPlayer';
import { TimelineTrimmer } from '../trimmer/TimelineTrimmer';
import { usePictureSide } from '../usePictureSide';
import { DeleteOutlineButton } from './DeleteOutlineButton';
import { OverlayModelChooser, OverlayModelChooserButton } from './OverlayModelChooser';

type Props = {
  /** What is played. It may hold the text already. */
  tips: Tip;
  design: Design;
  /** The text being edited. */
  overlayData: TipOverlay;
  models: readonly LayoutModel[];
  /** Of the strip, in milliseconds. */
  duration: number;
  trimmerStep?: number;
  helpText: string;
  deleteText: string;
  onModelChange: (model: LayoutModel) => void;
  onTextChange: (text: string) => void;
  /** Answers where the text begins now. */
  onPositionChange: (range: Range) => number;
  /** Without it, there is nothing to delete yet. */
  onRemoveOverlay?: () => void;
};

/** A text that is written on the picture itself, and the strip on which it gets its time. */
export function OverlayForm({ tips, design, overlayData, onRemoveOverlay, ...props }: Props) {
  // Both ends count as visible: a text from 2000 to 5000 shows at exactly 2000 and at 5000, but
  // not at 5001.
  const { startPos, endPos } = overlayData;
  const side = usePictureSide();
  const [currentTime, setCurrentTime] = useState(startPos);
  // Where the player has yet to go.
  const [requestedTime, setRequestedTime] = useState<number | undefined>(startPos);
  // A text without a layout model opens the chooser at once. This is read only at the first
  // render; later the chooser follows the presses.
  const [showModelChooser, setShowModelChooser] = useState(!getOverlayLayoutModel(overlayData));
  // Also called by a tap on the picture. The layer over the picture claims touches only while the
  // chooser is open, and otherwise leaves them alone.
  const hideChooser = () => setShowModelChooser(false);
  useAndroidBackHandler(() => {
    // The value is that of the current render, before the chooser is hidden. `true` tells Android
    // that the press was used, so an open chooser takes the first one; with a closed chooser, the
    // press goes on to leave the screen.
    hideChooser();
    return showModelChooser;
  });

  // Sets both times, so the strip and the text's visibility follow at once instead of waiting for
  // the player. While the strip is dragged, the time comes from the trimmer; at the end it is the
  // start that `onPositionChange` answers, which may differ from the range that was let go.
  const goTo = (time: number) => {
    setRequestedTime(time);
    setCurrentTime(time);
  };
  // The edited text is drawn separately, as a field on top of the player. If `tips` holds it
  // already, it would appear twice without this filter. The strip does the opposite and gets the
  // tip with the edited text put in, so that it shows all of them.
  const others = getTipVideoOverlays(tips).filter(({ cid }) => cid !== overlayData.cid);
  return (
    <ScrollView
      bounces={false}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      style={styles.page}
    >
      <View style={styles.stage}>
        <View style={{ width: side }}>
          <TipsVideoPlayer
            tips={tips}
            overlays={others}
            design={design}
            requestedTime={requestedTime}
            hideVideoControls
            onChange={(time) => {
              setCurrentTime(time);
              // The request is dropped once the player reports a time. Otherwise asking for the
              // same time again, after the video has moved on, would set an unchanged value and
              // the player would not be told.
              setRequestedTime(undefined);
            }}
          >
            <View
              onStartShouldSetResponder={() => showModelChooser}
              onResponderRelease={hideChooser}
              style={StyleSheet.absoluteFill}
            >
              <VideoOverlayByLayoutModel
                overlay={overlayData}
                design={design}
                isVisible={currentTime >= startPos && currentTime <= endPos}
                onEditTextChange={props.onTextChange}
              />
              <View style={styles.chooserButton}>
                <OverlayModelChooserButton
                  design={design}
                  isOpen={showModelChooser}
                  onPress={() => setShowModelChooser(true)}
                />
              </View>
              <OverlayModelChooser
                show={showModelChooser}
                models={props.models}
                activeModel={getOverlayLayoutModel(overlayData)}
                design={design}
                onItemPress={(model) => {
                  // Hidden here as well, since the chooser's state does not follow `overlayData`:
                  // a new model alone would leave it open.
                  hideChooser();
                  props.onModelChange(model);
                }}
              />
            </View>
          </TipsVideoPlayer>
        </View>
      </View>
      <View style={styles.strip}>
        <TimelineTrimmer
          tips={tips}
          design={design}
          currentTime={currentTime}
          duration={props.duration}
          startPos={startPos}
          endPos={endPos}
          trimmerStep={props.trimmerStep}
          pickerColor={pickedTime}
          pickerFocusColor="#11a4d9"
          overlays={getTipVideoOverlays(getTipsWithOverlay(tips, overlayData))}
          selectedOverlay={overlayData}
          onTimeChange={([time]) => goTo(time)}
          onChangeFinish={(range) => goTo(props.onPositionChange(range))}
        />
        <Text style={styles.help}>{props.helpText}</Text>
      </View>
      {onRemoveOverlay && (
        <View style={styles.foot}>
          <DeleteOutlineButton text={props.deleteText} onPress={onRemoveOverlay} />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * The chooser's button is positioned absolutely, so it lies over the picture and takes no room
 * from the text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: editorGrey },
  stage: { alignItems: 'center' },
  chooserButton: { position: 'absolute', top: 15, right: 12 },
  strip: { paddingTop: 12 },
  help: { marginVertical: 12, marginHorizontal: 20, fontSize: 14, textAlign: 'center', color: white },
  foot: { paddingVertical: 16 },
});
