import { setStringAsync } from 'expo-clipboard';

/** Tells whether it worked. It doesn't read the clipboard back, for which a browser or ios would ask the learner. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);
