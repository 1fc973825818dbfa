import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoCameraProps } from '#/platform/camera/VideoCamera';

/** The files of the takes to come, in their order. Without one, the camera fails. */
export const takes: string[] = [];

/** Like a device's, it also hands over its file when it is taken off the screen. */
export function VideoCamera({ ref, ...props }: VideoCameraProps) {
  const end = useRef(() => {});
  useImperativeHandle(ref, () => ({
    record: () =>
      new Promise((resolve, reject) => {
        const file = takes.shift();
        end.current = () => resolve(file);
        if (!file) reject(new Error('The camera has failed'));
      }),
    stop: () => end.current(),
  }));
  useEffect(() => () => end.current(), []);
  return <View testID="video-camera" {...props} />;
}
