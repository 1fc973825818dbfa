/*
 * Shows the buttons below the recorder's frame and hands the presses to its owner, without keeping
 * state of its own. During a take there is only the stop button, so nothing can be imported or
 * deleted meanwhile. Otherwise recording and importing stand side by side, with deletion below
 * them once there is a sequence.
 */
import FolderUp from 'lucide-react-native/icons/folder-up';
import Plus from 'lucide-react-native/icons/plus';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { PickedVideo } from '#/platform/pictures/videoPicker';
import { lineIcon } from '#/views/components/icons/icon';
import { DeleteSequenceButton, RecordButton, StopRecordButton, VideoImportButton } from './recordButtons';

type Props = {
  design: Pick<Design, 'mainColor' | 'mainColorText'>;
  hasVideo: boolean;
  isRecording: boolean;
  /**
   * False leaves the stop button visible but disabled. With `useTake` that is so until the clock
   * has passed 1000 ms, which happens at its second tick, and again while the take is being ended.
   */
  canStopRecord: boolean;
  /** Starts a take, or ends the one that runs. */
  onRecordPress: () => void;
  onRemovePress: () => void;
  onVideoChosenInLibrary: (video: PickedVideo) => void;
};

export function RecordControls({ design, hasVideo, isRecording, canStopRecord, ...on }: Props) {
  const t = useTranslation();
  if (isRecording) {
    return (
      <View style={styles.row}>
        <StopRecordButton
          text={t('global-user:tipsEdit.recording.stop')}
          disabled={!canStopRecord}
          onPress={on.onRecordPress}
        />
      </View>
    );
  }

  // Only these buttons follow the design, as the stop button has a fixed red.
  const look = { mainColor: design.mainColor, iconColor: design.mainColorText };
  return (
    <>
      <View style={styles.row}>
        <RecordButton
          {...look}
          Icon={hasVideo ? AddIcon : RecordIcon}
          text={t(hasVideo ? 'global-user:tipsEdit.recording.add' : 'global-user:tipsEdit.recording.start')}
          onPress={on.onRecordPress}
        />
        <VideoImportButton
          {...look}
          Icon={ImportIcon}
          text={t('global-user:tipsEdit.import')}
          onVideoChoosed={on.onVideoChosenInLibrary}
        />
      </View>
      {hasVideo && <DeleteSequenceButton style={styles.delete} onPress={on.onRemovePress} />}
    </>
  );
}

/**
 * Made once for the module. Calling `lineIcon` during a render could yield a new component type
 * each time, which React would mount afresh.
 */
const RecordIcon = lineIcon(Video);
const AddIcon = lineIcon(Plus);
const ImportIcon = lineIcon(FolderUp);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  delete: { alignSelf: 'center', marginTop: 16 },
});
