import { getRandomBytes } from 'expo-crypto';
import type { Id } from './types';

/** The id under which a record made on the device is known to the server, however often it is sent. */
export const createClientId = (): string =>
  // A UUID by hand: browsers make them only for pages that are served securely.
  randomHex(16).replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-a$4-');

// Of records that follow each other, such as a learner's attempts at one lesson, the ids end in their number.

const NUMBER_LENGTH = 12;
const FIRST = '0'.repeat(NUMBER_LENGTH);
/** Above it, the number is a random one. */
const MAX_COUNT = 2 ** 24;

export const createFirstClientId = () => createClientId().slice(0, -NUMBER_LENGTH) + FIRST;

/** Two devices that go on from the same record make the same one. */
export function createNextClientId(clientId: string | undefined): string {
  const [series, number] = split(clientId);
  return series && number ? series + toHex(Number.parseInt(number, 16) + 1, NUMBER_LENGTH) : createClientId();
}

/** Earlier versions of the app have numbered nothing: theirs can be the first or a later one. */
export const isFirstClientId = (clientId: string | undefined) => split(clientId)[1] === FIRST;

/** How many came before it, as far as its id says so. */
export function countEarlier(clientId: string | undefined): number {
  const count = Number.parseInt(split(clientId)[1] ?? '', 16);
  return count < MAX_COUNT ? count : 0;
}

export function isLaterClientId(clientId: string | undefined, earlier: string | undefined): boolean {
  const [[series, number = ''], [earlierSeries, earlierNumber = '']] = [split(clientId), split(earlier)];
  return series !== undefined && series === earlierSeries && number > earlierNumber;
}

const split = (clientId = '') => /^(.+)([\da-f]{12})$/.exec(clientId)?.slice(1) ?? [];

/** An `_id` made on the device, in the platform's form: the second of its making, then random digits. */
export function createObjectId(): Id {
  const seconds = Math.floor(Date.now() / 1000);
  return toHex(seconds, 8) + randomHex(8);
}

const randomHex = (bytes: number) => Array.from(getRandomBytes(bytes), (byte) => toHex(byte, 2)).join('');

const toHex = (value: number, digits: number) => value.toString(16).padStart(digits, '0');
