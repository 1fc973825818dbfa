/*
 * Shows the live camera in a square frame, lays the preview of the latest sequence over it and
 * puts the controls below. Sequences come from a take or from an import, and both end in the same
 * `add`, which reports them to the owner and turns to the preview. The list itself belongs to the
 * owner and comes back through the props. The exported `VideoRecorder` puts a permission gate in
 * front, so the camera and its hooks are not mounted before the gate opens.
 */
import Camera from 'lucide-react-native/icons/camera';
import Play from 'lucide-react-native/icons/play';
import SwitchCamera from 'lucide-react-native/icons/switch-camera';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { goBack } from '#/navigation/navigationService';
import { VideoCamera, type VideoCameraHandle } from '#/platform/camera/VideoCamera';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { IconButton } from '#/views/components/buttons/IconButton';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useTimeout } from '#/views/components/hooks/useTimeout';
import { lineIcon } from '#/views/components/icons/icon';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { black, white } from '#/views/components/theme/palette';
import { AnimatedIconButton } from '#/views/content/media/AnimatedIconButton';
import { ContentVideoPlayer } from '#/views/content/video/ContentVideoPlayer';
import { usePictureSide } from '../usePictureSide';
import { PermissionGate } from './PermissionGate';
import { RecordControls } from './RecordControls';
import { SequenceBar } from './SequenceBar';
import { useTake } from './useTake';
import { useVideoImport } from './useVideoImport';
import { VideoProcessingOverlay } from './VideoProcessingOverlay';

type Props = {
  design: Design;
  /** The sequences made so far. */
  videoList: readonly VideoData[];
  /** The one to preview. */
  videoUrl?: string;
  /** Whether its screen is in front. The camera is open only then. */
  isFocused: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * `duration` is in ms, the unit in which the sequence bar measures: a take of 12 seconds is
   * reported as 12000.
   */
  onVideoUrlChange: (url: string, duration: number) => void;
  /** The last sequence is to go. */
  onRemoveVideo: () => void;
  /** A take runs that is not in the list yet. */
  onRecordingChange?: (isRecording: boolean) => void;
};

/** Films and imports sequences, one after another. */
export function Recorder({ design, videoList, videoUrl, isFocused, style, ...on }: Props) {
  const t = useTranslation();
  // Shared with `useTake`, which starts and stops recordings through it. It is null while no
  // camera is mounted, and starting a take then does nothing.
  const camera = useRef<VideoCameraHandle>(null);
  const maxWidth = usePictureSide();
  const { width: side, onLayout } = useLayout();
  const { facing, isSwitching, toggleCameraType } = useCameraType();
  // Only the wish to see the preview. `isPreviewShown` also demands that no take runs and that
  // there is a video to show.
  const [showVideo, setShowVideo] = useState(false);

  const add = ({ url, duration }: VideoData) => {
    on.onVideoUrlChange(url, duration);
    setShowVideo(true);
  };
  const take = useTake(camera, isFocused, add);
  const { isLoading, importVideo } = useVideoImport(add);
  const { isRecording } = take;
  const isPreviewShown = showVideo && !isRecording && videoUrl !== undefined;

  // An effect event calls the latest callback without being a dependency. The owner is told once
  // on mount and then when `isRecording` changes, not whenever it passes a new function.
  const reportRecording = useEffectEvent(() => on.onRecordingChange?.(isRecording));
  useEffect(() => reportRecording(), [isRecording]);

  // Removing the only sequence turns back to the camera. With more of them an open preview stays
  // open and moves on to the new last sequence, once the owner passes its url.
  const remove = () => {
    if (videoList.length === 1) setShowVideo(false);
    on.onRemoveVideo();
  };

  // The camera waits until the frame has a width. It stays mounted during a take even if the
  // screen loses focus, because `useTake` stops it then and still needs its file. The preview
  // merely covers it. The keys give each side of the device a new camera and each url a new
  // player. The import's modal ignores the back button, so it stays until loading is over.
  return (
    <View style={[styles.column, style]}>
      <View onLayout={onLayout} style={[styles.frame, { maxWidth }]}>
        {side > 0 && (isFocused || isRecording) && !isSwitching && (
          <VideoCamera key={facing} ref={camera} facing={facing} style={placeCamera(side)} />
        )}
        {isPreviewShown && (
          <ContentVideoPlayer
            key={videoUrl}
            source={{ uri: videoUrl }}
            videoRatio={1}
            resizeMode="cover"
            showSoundControls={false}
            showTimeMoveControls={false}
            showScreenControls={false}
            showProgressBarControls={false}
            style={StyleSheet.absoluteFill}
          />
        )}
        {!isPreviewShown && (
          <SequenceBar design={design} videoList={videoList} currentTime={take.currentTime} style={styles.sequences} />
        )}
        {!isPreviewShown && !isRecording && (
          <AnimatedIconButton
            accessibilityLabel={t('global-user:accessibilityLabel.media.switchCamera')}
            Icon={SwitchIcon}
            iconColor={white}
            bgColor={white}
            btnStyle={styles.switch}
            onPress={toggleCameraType}
          />
        )}
        {!isRecording && videoUrl !== undefined && (
          <IconButton
            accessibilityLabel={t(
              isPreviewShown ? 'global-user:permissions.types.camera' : 'global-user:accessibilityLabel.media.video',
            )}
            Icon={isPreviewShown ? CameraIcon : PlayIcon}
            fill={design.mainColor}
            iconStyle={styles.tabIcon}
            style={styles.tab}
            onPress={() => setShowVideo(!isPreviewShown)}
          />
        )}
      </View>
      <RecordControls
        design={design}
        hasVideo={videoList.length > 0}
        isRecording={isRecording}
        canStopRecord={take.canStop}
        onRecordPress={() => {
          // If the take then brings no sequence, the camera remains in view instead of the
          // previous preview. A successful one turns the preview on again through `add`.
          setShowVideo(false);
          // Can start at once even from the preview, since the camera is already mounted
          // underneath it.
          take.toggle();
        }}
        onRemovePress={remove}
        onVideoChosenInLibrary={importVideo}
      />
      {isLoading && (
        <ModalWindow label={t('global-user:tipsEdit.processingVideo')} animationType="fade" onBack={() => {}}>
          <VideoProcessingOverlay design={design} hideProgress />
        </ModalWindow>
      )}
    </View>
  );
}

/** Asks for the camera and the microphone first, and leaves the screen without them. */
export const VideoRecorder = PermissionGate({
  Component: Recorder,
  permissions: ['camera', 'microphone'],
  onCancel: goBack,
});

/** Android's camera must be gone for a moment before another one opens. */
const SWITCH_MS = 750;

/**
 * Holds which camera is in use and whether one is being exchanged. On Android `isSwitching` keeps
 * the camera unmounted during the wait, and elsewhere the side changes straight away.
 */
function useCameraType() {
  const [facing, setFacing] = useState<'back' | 'front'>('back');
  const [isSwitching, setIsSwitching] = useState(false);
  const { startTimeout, stopTimeout } = useTimeout(SWITCH_MS);

  const toggleCameraType = () => {
    const next = facing === 'back' ? 'front' : 'back';
    if (Platform.OS !== 'android') return setFacing(next);
    // Another press during the wait starts it anew. `facing` has not changed by then, so the
    // target is the same: two presses 300 ms apart, beginning at the back camera, lead to the
    // front one after 1050 ms, not to the back again.
    stopTimeout();
    setIsSwitching(true);
    // Both change together, so the camera comes back once, already with its new side.
    startTimeout(() => {
      setFacing(next);
      setIsSwitching(false);
    });
  };
  return { facing, isSwitching, toggleCameraType };
}

/** On android the picture is an upright rectangle, of which the frame shows the middle. */
function placeCamera(side: number): ViewStyle {
  const [width, height] = Platform.OS === 'android' ? [1.25 * side, 1.78 * side] : [side, side];
  // Negative offsets centre a picture that is larger than the frame. On Android a side of 400
  // gives 500 by 712, placed at left -50 and top -156, and the frame's hidden overflow cuts off
  // the rest.
  return { position: 'absolute', left: (side - width) / 2, top: (side - height) / 2, width, height };
}

const SwitchIcon = lineIcon(SwitchCamera);
const PlayIcon = lineIcon(Play, { solid: true });
const CameraIcon = lineIcon(Camera);

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  frame: { width: '100%', aspectRatio: 1, overflow: 'hidden', backgroundColor: black },
  sequences: { position: 'absolute', bottom: 0 },
  switch: { position: 'absolute', top: 8, right: 8, width: 48, height: 48, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  tab: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    paddingHorizontal: 18,
    paddingTop: 6,
    paddingBottom: 8,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: white,
  },
  tabIcon: { width: 22, height: 22 },
});
