import { getRandomBytes, randomUUID } from 'expo-crypto';
import type { Id } from './types';

/** The id under which a record made on the device is known to the server, however often it is sent. */
export const createClientId = (): string => randomUUID();

/** An `_id` made on the device, in the platform's form: the second of its making, then random digits. */
export function createObjectId(): Id {
  const seconds = Math.floor(Date.now() / 1000);
  return toHex(seconds, 8) + Array.from(getRandomBytes(8), (byte) => toHex(byte, 2)).join('');
}

const toHex = (value: number, digits: number) => value.toString(16).padStart(digits, '0');
