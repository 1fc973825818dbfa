import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import type { VideoCameraProps } from './VideoCamera';

/** Android takes what the device does best. */
const CODEC = Platform.select({ ios: { codec: 'avc1' } as const });

export function VideoCamera({ ref, facing, style }: VideoCameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    record: async () => (await camera.current?.recordAsync(CODEC))?.uri,
    stop: () => camera.current?.stopRecording(),
  }));
  return <CameraView ref={camera} mode="video" videoQuality="720p" facing={facing} style={style} />;
}
