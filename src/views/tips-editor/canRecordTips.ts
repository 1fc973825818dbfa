import { Platform } from 'react-native';

/** A browser has no tool to cut video with: it edits video tips, but begins none. */
export const canRecordTips = Platform.OS !== 'web';
