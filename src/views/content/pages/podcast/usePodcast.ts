import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { type QueuedTrack, queueTrack, type TrackStatus } from '#/platform/audio/trackPlayer';
import { captureException } from '#/platform/reporting/crashReports';
import { useAppSelector } from '#/store/hooks';
import { useReportMediaUse } from '../../media/useReportMediaUse';

export type Podcast = {
  title?: string;
  audioUrl?: string;
  coverImageUrl?: string;
  autoplay?: boolean;
  onEnd?: () => void;
  /** It has failed again after a retry. */
  onUnplayable?: () => void;
};

const AT_START: TrackStatus = { isPlaying: false, isBuffering: false, position: 0 };

/** Keeps a podcast in the background player for as long as its component lives. Times are in seconds. */
export function usePodcast({ title, audioUrl, coverImageUrl, autoplay, ...events }: Podcast) {
  const localPath = useAppSelector((state) => getLocalPathFromState(state, audioUrl));
  const track = useRef<QueuedTrack>(undefined);
  const failedSource = useRef<string>(undefined);
  const hasRetried = useRef(false);
  const [status, setStatus] = useState<TrackStatus>();
  const [isInError, setIsInError] = useState(false);
  useReportMediaUse(Boolean(status?.isPlaying));

  const reportEnd = useEffectEvent(() => events.onEnd?.());
  const reportFailure = useEffectEvent(() => hasRetried.current && events.onUnplayable?.());

  // An offline copy that arrives meanwhile doesn't interrupt the listener: it serves from the next set-up on.
  const setUp = useEffectEvent((address: string) => {
    // The copy may be damaged, or the network away: after a failure it is the turn of the other.
    const url = localPath && localPath !== failedSource.current ? localPath : address;
    const onError = (error: unknown) => {
      captureException(error);
      setIsInError(true);
      failedSource.current = url;
      reportFailure();
    };
    const details = { url, artist: 'podcast', title, artwork: coverImageUrl };
    try {
      track.current = queueTrack(details, { onStatus: setStatus, onEnd: reportEnd, onError });
    } catch (error) {
      return onError(error);
    }
    setStatus(AT_START);
    if (autoplay) track.current.play();
  });

  useEffect(() => {
    if (!audioUrl || isInError) return;
    setUp(audioUrl);
    return () => {
      track.current?.reset();
      setStatus(undefined);
    };
  }, [audioUrl, isInError]);

  return {
    isInError,
    isLoading: !status || status.isBuffering,
    isPlaying: Boolean(status?.isPlaying),
    position: status?.position ?? 0,
    togglePlay: () => (status?.isPlaying ? track.current?.pause() : track.current?.play()),
    seekTo: (position: number) => track.current?.seekTo(position),
    retry() {
      hasRetried.current = true;
      setIsInError(false);
    },
  };
}
