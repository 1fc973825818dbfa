import { act } from '@testing-library/react-native';
import { Component } from 'react';
import type { VideoViewHandle, VideoViewProps } from '#/platform/video/VideoView';

/** The views that are mounted, the newest last. A test makes them load, advance, end and fail. */
export const videoViews: VideoView[] = [];

export class VideoView extends Component<VideoViewProps> implements VideoViewHandle {
  /** Every position that it was sent to, in seconds. */
  readonly seeks: number[] = [];

  seek(seconds: number) {
    this.seeks.push(seconds);
  }

  load = (duration = 60) => act(() => this.props.onLoad?.({ duration }));
  playTo = (currentTime: number) => act(() => this.props.onProgress?.({ currentTime }));
  end = () => act(() => this.props.onEnd?.());
  fail = () => act(() => this.props.onError?.(new Error('A video failed')));

  componentDidMount() {
    videoViews.push(this);
    this.props.onLoadStart?.({ isNetwork: this.props.source.uri.startsWith('http') });
  }

  componentWillUnmount() {
    videoViews.splice(videoViews.indexOf(this), 1);
  }

  render() {
    return null;
  }
}
