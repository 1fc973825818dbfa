import { openAudioFile } from './audioFile';

export type Track = { url: string; title?: string; artist: string; artwork?: string };

/** `position` is in seconds. */
export type TrackStatus = { readonly isPlaying: boolean; readonly isBuffering: boolean; readonly position: number };

export type QueuedTrack = {
  play(): void;
  pause(): void;
  seekTo(seconds: number): void;
  /** Stops it, and takes it off the lock screen. */
  reset(): void;
};

type Listeners = {
  /** Four times a second while it plays, and at each change: also at those made on the lock screen. */
  onStatus(status: TrackStatus): void;
  onEnd(): void;
  onError(error: Error): void;
};

let queued: QueuedTrack | undefined;

/** Puts a track into the background player, in place of the one before. */
export function queueTrack({ url, title, artist, artwork }: Track, listeners: Listeners): QueuedTrack {
  queued?.reset();
  let status: TrackStatus = { isPlaying: false, isBuffering: false, position: 0 };
  let isOnLockScreen = false;

  const update = (change: Partial<TrackStatus>) => {
    status = { ...status, ...change };
    listeners.onStatus(status);
  };

  const { ifOpen, play, seekTo, close } = openAudioFile(url, {
    // A player that waits for data says that it isn't playing, though it will go on by itself.
    onStatus: ({ isBuffering, currentTime }) =>
      ifOpen(({ playing }) =>
        update({ isBuffering, position: currentTime, ...(!isBuffering && { isPlaying: playing }) }),
      ),
    onEnd() {
      update({ isPlaying: false, isBuffering: false, position: 0 });
      listeners.onEnd();
    },
    onError: listeners.onError,
  });

  queued = {
    play: () =>
      ifOpen((player) => {
        if (!isOnLockScreen) {
          const jumps = { showSeekBackward: true, showSeekForward: true };
          // The system fetches the artwork itself, and refuses anything but a full address.
          const artworkUrl = /^https?:\/\//.test(artwork ?? '') ? artwork : undefined;
          player.setActiveForLockScreen(true, { title, artist, artworkUrl }, jumps);
          isOnLockScreen = true;
        }
        update({ isPlaying: play() });
      }),
    pause: () =>
      ifOpen((player) => {
        player.pause();
        update({ isPlaying: false });
      }),
    seekTo(position) {
      update({ position });
      seekTo(position);
    },
    reset() {
      if (isOnLockScreen) ifOpen((player) => player.clearLockScreenControls());
      close();
    },
  };
  return queued;
}
