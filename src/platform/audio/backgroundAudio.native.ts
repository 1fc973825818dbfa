import { setAudioModeAsync } from 'expo-audio';

export const initTrackPlayer = () =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' });
