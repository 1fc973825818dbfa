import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { TextTrack as TrackSource, VideoViewProps } from './VideoView';

export function VideoView({ source: { uri }, ref, paused, progressUpdateInterval, ...props }: VideoViewProps) {
  const element = useRef<HTMLVideoElement>(null);
  const load = useRef<'waiting' | 'measuring' | 'done'>('waiting');
  const latest = useEffectEvent(() => props);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (!element.current || !Number.isFinite(seconds)) return;
      element.current.currentTime = seconds;
      // A video that has reached its end has paused itself.
      if (!paused) play(element.current, props.onInterrupt);
    },
  }));

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    load.current = 'waiting';
    video.src = uri;
    latest().onLoadStart?.({ isNetwork: /^https?:/i.test(uri) });
    return () => {
      // Only this makes a browser drop the download and the decoder at once.
      video.removeAttribute('src');
      video.load();
    };
  }, [uri]);

  useEffect(() => {
    const video = element.current;
    if (!video || paused) return video?.pause();
    play(video, () => latest().onInterrupt?.());
    const timer = setInterval(() => {
      const isMoving = load.current === 'done' && !video.paused && video.readyState > video.HAVE_CURRENT_DATA;
      if (isMoving) latest().onProgress?.({ currentTime: video.currentTime });
    }, progressUpdateInterval);
    return () => clearInterval(timer);
  }, [uri, paused, progressUpdateInterval]);

  const measure = ({ currentTarget: video }: { currentTarget: HTMLVideoElement }) => {
    if (load.current === 'done') return;
    if (Number.isFinite(video.duration)) {
      if (load.current === 'measuring') video.currentTime = 0;
      load.current = 'done';
      props.onLoad?.({ duration: video.duration });
    } else if (load.current === 'waiting') {
      // What a browser has recorded does not say how long it is, until its end has been looked for.
      load.current = 'measuring';
      video.currentTime = Number.MAX_SAFE_INTEGER;
    }
  };

  return (
    <View style={props.style}>
      {/* A browser sizes subtitles by the video's height, which on a phone is too small to read. */}
      {!!props.textTracks && <style>{'video::cue { font-size: max(16px, 2.6vmin) }'}</style>}
      <video
        ref={element}
        playsInline
        disablePictureInPicture
        preload="auto"
        muted={props.muted}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: props.resizeMode }}
        onLoadedMetadata={measure}
        onSeeked={measure}
        onWaiting={() => props.onBuffer?.()}
        onPause={({ currentTarget: video }) => !paused && video.paused && !video.ended && props.onInterrupt?.()}
        onEnded={({ currentTarget: video }) => load.current === 'done' && video.ended && props.onEnd?.()}
        onError={({ currentTarget: { error } }) =>
          error && props.onError?.(new Error(`A video failed with code ${error.code}`))
        }
      >
        {props.textTracks?.map((track) => (
          <Track key={track.uri} {...track} isRaised={props.hasRaisedText} />
        ))}
      </video>
    </View>
  );
}

function play(video: HTMLVideoElement, onRefused?: () => void) {
  video.play().catch((error: Error) => error.name === 'NotAllowedError' && onRefused?.());
}

/** Fetched by hand: a track of another origin loads only if the video's host, too, allows other origins. */
function Track({ uri, language, title, isRaised = false }: TrackSource & { isRaised?: boolean }) {
  const element = useRef<HTMLTrackElement>(null);
  const [copy, setCopy] = useState<string>();

  useEffect(() => {
    const leaving = new AbortController();
    fetch(uri, { signal: leaving.signal })
      .then(async (answer) => answer.ok && setCopy(URL.createObjectURL(await answer.blob())))
      .catch(() => {});
    return () => leaving.abort();
  }, [uri]);
  useEffect(() => () => void (copy && URL.revokeObjectURL(copy)), [copy]);

  const place = useEffectEvent(() => element.current && placeText(element.current.track, isRaised));
  useEffect(() => void place(), [isRaised]);
  useEffect(() => {
    const track = element.current;
    if (!copy || !track) return;
    place();
    // React doesn't listen for this one.
    track.addEventListener('load', place);
    return () => track.removeEventListener('load', place);
  }, [copy]);

  return copy && <track ref={element} kind="subtitles" src={copy} srcLang={language} label={title} />;
}

/** In lines of text, from the lower edge. */
const RAISED_BY = 3;

/** Leaves alone what its author has placed. */
function placeText(track: TextTrack, isRaised: boolean) {
  for (const cue of Array.from(track.cues ?? []) as VTTCue[]) {
    const raisedLine = -RAISED_BY - cue.text.split('\n').length;
    if (isRaised && cue.line === 'auto') cue.line = raisedLine;
    else if (!isRaised && cue.line === raisedLine) cue.line = 'auto';
  }
  // It loads once it is to show, and only so is the line drawn anew that shows already.
  track.mode = 'hidden';
  track.mode = 'showing';
}
