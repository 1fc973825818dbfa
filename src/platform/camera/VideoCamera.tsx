import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoCameraHandle = {
  /** Settles once the take has ended, with the address of its file. Keep the camera mounted until then. */
  record(): Promise<string | undefined>;
  stop(): void;
};

export type VideoCameraProps = {
  ref?: Ref<VideoCameraHandle>;
  facing: 'back' | 'front';
  style?: StyleProp<ViewStyle>;
};

/**
 * The picture of a camera that films, with sound, in 720p. Both permissions must have been granted. A browser has none:
 * the place stays empty.
 */
export declare const VideoCamera: ComponentType<VideoCameraProps>;
