import type { SharePayload } from 'expo-sharing';

/** What another app has shared. As on a device, it stays until it is cleared. */
export const sharedPayloads: SharePayload[] = [];

export const getSharedPayloads = () => [...sharedPayloads];

export const clearSharedPayloads = () => void sharedPayloads.splice(0);
