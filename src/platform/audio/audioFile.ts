import { type AudioStatus, createAudioPlayer } from 'expo-audio';

type Listeners = {
  onStatus(status: AudioStatus): void;
  /** Once for each time that the end is reached. The file is then paused at its start. */
  onEnd(): void;
  onError(error: Error): void;
};

/** Opens a local path or an address in a player of its own: what `sound` and `trackPlayer` are made of. */
export function openAudioFile(path: string, { onStatus, onEnd, onError }: Listeners) {
  // On ios, a pause would otherwise end the audio session that a video has just begun to play in.
  const player = createAudioPlayer({ uri: path }, { updateInterval: 250, keepAudioSessionActive: true });
  let isClosed = false;
  let wasAtEnd = false;

  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) return onError(new Error(`A sound could not be played: ${status.error}`));
    const hasJustEnded = status.didJustFinish && !wasAtEnd;
    wasAtEnd = status.didJustFinish;
    if (!status.didJustFinish) return onStatus(status);
    if (!hasJustEnded) return;
    player.pause();
    seekTo(0);
    onEnd();
  });

  /** A native player throws at any use after its release. */
  const ifOpen = <Result>(use: (open: typeof player) => Result) => (isClosed ? undefined : use(player));

  /** A seek that is refused leaves the sound where it was, as its next status says. */
  const seekTo = (seconds: number) => void ifOpen(() => player.seekTo(seconds).catch(() => {}));

  const close = () => {
    if (isClosed) return;
    isClosed = true;
    subscription.remove();
    player.pause();
    player.remove();
    player.release();
  };

  /** Tells whether it has begun: on ios, the library throws while a phone call holds the speaker. */
  const play = () => {
    try {
      ifOpen((open) => open.play());
      return true;
    } catch {
      return false;
    }
  };

  return { ifOpen, play, seekTo, close };
}
