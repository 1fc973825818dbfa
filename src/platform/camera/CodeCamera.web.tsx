import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { CodeCameraProps } from './CodeCamera';

declare const BarcodeDetector: new () => { detect(source: HTMLVideoElement): Promise<{ rawValue: string }[]> };

const READ_INTERVAL_MS = 300;

// Only the browser's own reader: the one that Expo's camera falls back on is downloaded from a third party.
export const canReadCodes = 'BarcodeDetector' in globalThis;

export function CodeCamera({ onBarCodeRead, style }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent((data: string) => onBarCodeRead({ data }));
  useEffect(() => (video.current ? watch(video.current, (data) => report(data)) : undefined), []);
  return (
    <View aria-hidden style={style}>
      <video ref={video} autoPlay muted playsInline style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
    </View>
  );
}

/** Returns what switches the camera off. One that can't be had stays dark, beside the field for the code. */
function watch(video: HTMLVideoElement, onRead: (text: string) => void) {
  const detector = new BarcodeDetector();
  const opening = navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }).catch(() => null);
  opening.then((stream) => {
    video.srcObject = stream;
  });
  const reading = setInterval(async () => {
    const [code] = await detector.detect(video).catch(() => []);
    if (code) onRead(code.rawValue);
  }, READ_INTERVAL_MS);

  return () => {
    clearInterval(reading);
    opening.then((stream) => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    });
  };
}
