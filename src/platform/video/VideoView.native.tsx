import { VideoView as DeviceVideoView, useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { hideTokens } from '../reporting/hideTokens';
import type { VideoViewProps } from './VideoView';

export function VideoView({
  source: { uri },
  ref,
  paused,
  muted = false,
  progressUpdateInterval,
  ...props
}: VideoViewProps) {
  const player = useVideoPlayer({ uri });
  const latest = useEffectEvent(() => ({ ...props, paused }));

  useImperativeHandle(ref, () => ({
    seek(currentTime) {
      set(player, { currentTime });
      // On ios, a video that has reached its end stays stopped.
      if (!paused) player.play();
    },
  }));

  useEffect(
    () => set(player, { muted, timeUpdateEventInterval: progressUpdateInterval / 1000 }),
    [player, muted, progressUpdateInterval],
  );
  useEffect(() => (paused ? player.pause() : player.play()), [player, paused]);
  useEffect(() => follow(player, uri, () => latest()), [player, uri]);

  return (
    <DeviceVideoView
      player={player}
      nativeControls={false}
      allowsVideoFrameAnalysis={false}
      contentFit={props.resizeMode}
      // The default surface is neither clipped nor faded with the views around it.
      surfaceType="textureView"
      style={props.style}
    />
  );
}

/** A player also stops for a moment when it seeks. */
const INTERRUPTION_MS = 400;

const set = (player: VideoPlayer, fields: Partial<VideoPlayer>) => void Object.assign(player, fields);

function follow(player: VideoPlayer, uri: string, owner: () => Partial<VideoViewProps>) {
  let isLoaded = false;
  let stopTimer: ReturnType<typeof setTimeout> | undefined;

  const reportStatus = ({ status, error }: { status: VideoPlayer['status']; error?: { message: string } }) => {
    if (status === 'error') owner().onError?.(new Error(hideTokens(`A video failed: ${error?.message}`)));
    if (status === 'loading' && isLoaded) owner().onBuffer?.();
    if (status !== 'readyToPlay' || isLoaded) return;
    isLoaded = true;
    owner().onLoad?.({ duration: player.duration });
  };
  const reportStop = () => {
    if (!owner().paused && !player.playing && player.status === 'readyToPlay') owner().onInterrupt?.();
  };

  const subscriptions = [
    player.addListener('statusChange', reportStatus),
    player.addListener('playToEnd', () => isLoaded && owner().onEnd?.()),
    // The event's own position may date from before a seek.
    player.addListener('timeUpdate', () => player.playing && owner().onProgress?.({ currentTime: player.currentTime })),
    player.addListener('playingChange', ({ isPlaying }) => {
      clearTimeout(stopTimer);
      if (!isPlaying) stopTimer = setTimeout(reportStop, INTERRUPTION_MS);
    }),
  ];
  owner().onLoadStart?.({ isNetwork: /^https?:/i.test(uri) });
  // A local file may be ready before anybody listens.
  reportStatus({ status: player.status });

  return () => {
    clearTimeout(stopTimer);
    for (const subscription of subscriptions) subscription.remove();
  };
}
