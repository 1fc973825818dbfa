/*
 * Draws the sound, play and stop buttons in a row and holds no state of its own. Labels and icons
 * follow `isPlaying` and `isMute`, and presses go to the callbacks, which `TimelinePlayer`
 * connects to its clock and its sound setting.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { veil70 } from '#/views/components/theme/palette';
import { MediaPlayIcon } from '../../media/MediaPlayIcon';
import { MutedIcon, PauseIcon, SoundIcon, StopIcon } from '../../media/mediaIcons';
import { VideoButton } from '../controls/videoButtons';

type Props = {
  isPlaying: boolean;
  /**
   * When true the label reads as `unmute`, the action a press will take, while the icon shows the
   * present, muted state.
   */
  isMute: boolean;
  onPlayPausePress: () => void;
  onStopPress: () => void;
  onMuteTooglePress: () => void;
};

const HEIGHT = 42;

export function TipsVideoControlBar({ isPlaying, isMute, onPlayPausePress, onStopPress, onMuteTooglePress }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.bar}>
      <VideoButton
        accessibilityLabel={t(`global-user:accessibilityLabel.media.${isMute ? 'unmute' : 'mute'}`)}
        Icon={isMute ? MutedIcon : SoundIcon}
        iconColor={veil70}
        size={HEIGHT}
        iconSize={30}
        btnStyle={styles.sound}
        onPress={onMuteTooglePress}
      />
      <VideoButton
        accessibilityLabel={t(`global-user:accessibilityLabel.media.${isPlaying ? 'pause' : 'play'}`)}
        Icon={isPlaying ? PauseIcon : MediaPlayIcon}
        size={HEIGHT}
        iconSize={32}
        onPress={onPlayPausePress}
      />
      <VideoButton
        accessibilityLabel={t('global-user:accessibilityLabel.media.stop')}
        Icon={StopIcon}
        size={HEIGHT}
        iconSize={30}
        onPress={onStopPress}
      />
    </View>
  );
}

/**
 * The sound button is taken out of the row's flow, so play and stop are centred without it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingHorizontal: 60, backgroundColor: '#1C1C1C' },
  sound: { position: 'absolute', left: 9 },
});
