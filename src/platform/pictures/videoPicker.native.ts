import { launchImageLibraryAsync, VideoExportPreset } from 'expo-image-picker';
import type { VideoPickerService } from './videoPicker';

export const videoPicker = {
  async openPicker() {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'videos',
      videoExportPreset: VideoExportPreset.Passthrough,
      shouldDownloadFromNetwork: true,
    });
    const [video] = assets ?? [];
    return video && { path: video.uri, duration: video.duration || undefined };
  },
} satisfies VideoPickerService;
