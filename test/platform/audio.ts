import type { AudioMetadata, AudioStatus } from 'expo-audio';

/** Every player that has been made, the newest last. A test makes them load, advance, end and fail by `report`. */
export const audioPlayers: MemoryPlayer[] = [];

beforeEach(() => {
  audioPlayers.length = 0;
});

export const setAudioModeAsync = async () => {};

export function createAudioPlayer({ uri }: { uri: string }) {
  const player = new MemoryPlayer(uri);
  audioPlayers.push(player);
  return player;
}

class MemoryPlayer {
  playing = false;
  loop = false;
  volume = 1;
  currentTime = 0;
  duration = 60;
  isReleased = false;
  lockScreen?: AudioMetadata;
  private listener?: (status: Partial<AudioStatus>) => void;

  constructor(readonly uri: string) {}

  report(status: Partial<AudioStatus> = {}) {
    this.currentTime = status.currentTime ?? this.currentTime;
    this.playing = status.playing ?? this.playing;
    this.listener?.({
      isLoaded: true,
      isBuffering: false,
      didJustFinish: false,
      currentTime: this.currentTime,
      ...status,
    });
  }

  addListener(_event: string, listener: (status: Partial<AudioStatus>) => void) {
    this.listener = listener;
    return { remove: () => (this.listener = undefined) };
  }

  play() {
    this.set({ playing: true });
  }
  pause() {
    this.set({ playing: false });
  }
  async seekTo(currentTime: number) {
    this.set({ currentTime });
  }
  setActiveForLockScreen(_isActive: boolean, lockScreen: AudioMetadata) {
    this.set({ lockScreen });
  }
  clearLockScreenControls() {
    this.set({ lockScreen: undefined });
  }
  remove() {}
  release() {
    this.set({ isReleased: true });
  }

  private set(fields: Partial<MemoryPlayer>) {
    if (this.isReleased) throw new Error('The player has been released');
    Object.assign(this, fields);
  }
}
