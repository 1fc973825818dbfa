import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type VideoSource = { readonly uri: string };

export type TextTrack = {
  readonly uri: string;
  readonly type: 'text/vtt';
  readonly language: string;
  readonly title: string;
};

/** Positions and lengths are seconds here, and milliseconds everywhere above. */
export type VideoViewProps = {
  source: VideoSource;
  ref?: Ref<VideoViewHandle>;
  paused: boolean;
  muted?: boolean;
  resizeMode: 'cover' | 'contain';
  /** Milliseconds. */
  progressUpdateInterval: number;
  /** Only a browser shows them. */
  textTracks?: readonly TextTrack[] | null;
  /** Keeps the text off the controls along the lower edge. */
  hasRaisedText?: boolean;
  style?: StyleProp<ViewStyle>;
  onLoadStart?: (event: { isNetwork: boolean }) => void;
  /** Once for each source. */
  onLoad?: (event: { duration: number }) => void;
  /** Only while it plays. */
  onProgress?: (event: { currentTime: number }) => void;
  onBuffer?: () => void;
  onEnd?: () => void;
  /** The system has stopped the video (a call, the background), or a browser refuses to start it unasked. */
  onInterrupt?: () => void;
  /** The error holds no token. */
  onError?: (error: Error) => void;
};

export type VideoViewHandle = { seek(seconds: number): void };

export declare const VideoView: (props: VideoViewProps) => ReactNode;
