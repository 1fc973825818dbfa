import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoCameraProps } from '#/platform/camera/VideoCamera';

/** The files of the takes to come, in their order. Without one, the camera fails. */
export const takes: string[] = [];

/** Like a device's, it fails when it is taken off the screen during a take. */
export function VideoCamera({ ref, ...props }: VideoCameraProps) {
  const end = useRef(() => {});
  const fail = useRef(() => {});
  useImperativeHandle(ref, () => ({
    record: () =>
      new Promise((resolve, reject) => {
        const file = takes.shift();
        end.current = () => resolve(file);
        fail.current = () => reject(new Error('The camera has failed'));
        if (!file) fail.current();
      }),
    stop: () => end.current(),
  }));
  useEffect(() => () => fail.current(), []);
  return <View testID="video-camera" {...props} />;
}
