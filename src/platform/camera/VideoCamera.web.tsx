import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { VideoCameraProps } from './VideoCamera';

export function VideoCamera({ ref, style }: VideoCameraProps) {
  useImperativeHandle(ref, () => ({
    record: () => Promise.reject(new Error('A browser records no videos')),
    stop: () => {},
  }));
  return <View style={style} />;
}
