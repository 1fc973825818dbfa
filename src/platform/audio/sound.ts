import { Observable } from 'rxjs';
import { openAudioFile } from './audioFile';
import { initTrackPlayer } from './backgroundAudio';

/** One loaded sound. Times are in seconds. Once it is released, nothing here has any effect. */
export type Sound = {
  play(onEnd?: (endedWell: boolean) => void): void;
  pause(): void;
  /** From 0 to 1. */
  setVolume(volume: number): void;
  setLooping(isLooping: boolean): void;
  getCurrentTime(): number;
  setCurrentTime(seconds: number): void;
  getDuration(): number;
  release(): void;
};

/** Loads a local path or an address. The caller must release the sound. */
export const createAudioFromFilePath = (path: string) =>
  new Promise<Sound>((resolve, reject) => void loadSound(path, resolve, reject));

/** Yields the sound once it is loaded. Unsubscribing releases it, also while it is still loading. */
export const holdSound = (path: string) =>
  new Observable<Sound>((holder) => {
    const sound = loadSound(
      path,
      (loaded) => holder.next(loaded),
      (error) => holder.error(error),
    );
    return sound.release;
  });

function loadSound(path: string, onLoaded: (sound: Sound) => void, onFailed: (error: Error) => void) {
  let isLoaded = false;
  let isBroken = false;
  let reportEnd: ((endedWell: boolean) => void) | undefined;

  // Recording leaves the device in another audio mode. If it can't be changed back, the sound plays in that one.
  initTrackPlayer().catch(() => {});

  const { ifOpen, play, seekTo, close } = openAudioFile(path, {
    onStatus(status) {
      if (isLoaded || !status.isLoaded) return;
      isLoaded = true;
      onLoaded(sound);
    },
    onEnd: () => reportEnd?.(true),
    onError(error) {
      isBroken = true;
      if (isLoaded) return reportEnd?.(false);
      close();
      onFailed(error);
    },
  });

  const sound: Sound = {
    play(onEnd) {
      reportEnd = onEnd;
      if (isBroken || !play()) onEnd?.(false);
    },
    pause: () => ifOpen((player) => player.pause()),
    // A browser on an iPhone ignores the volume, and obeys only the mute switch.
    setVolume: (volume) => void ifOpen((player) => Object.assign(player, { volume, muted: volume === 0 })),
    setLooping: (loop) => void ifOpen((player) => Object.assign(player, { loop })),
    getCurrentTime: () => ifOpen((player) => player.currentTime) ?? 0,
    setCurrentTime: seekTo,
    getDuration: () => ifOpen((player) => player.duration) ?? 0,
    release: close,
  };
  return sound;
}
