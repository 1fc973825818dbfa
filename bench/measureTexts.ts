import { gzipSync } from 'node:zlib';
import { TRANSLATION_BUNDLES } from '#/i18n/bundles';
import type { Figure } from './figure';

/** Every language is in memory from the start, so the login's script carries them all. */
export async function measureTexts(): Promise<Figure[]> {
  const weights = weighBundles().sort((a, b) => a - b);
  const kilobytes = (bytes = 0) => Math.round(bytes / 1000);
  return [
    {
      name: 'texts of all languages, compressed',
      value: weightOfTexts() / 1000,
      goal: 600,
      unit: 'KB',
      detail: `${weights.length} bundles of ${kilobytes(weights[0])} to ${kilobytes(weights.at(-1))} KB`,
    },
  ];
}

/** In bytes, compressed. */
export const weightOfTexts = () => weighBundles().reduce((sum, bytes) => sum + bytes, 0);

const weighBundles = () =>
  [...new Set(Object.values(TRANSLATION_BUNDLES))].map((bundle) => gzipSync(asMinified(bundle)).length);

/** As the minifier writes it: bare keys, and whatever is not ASCII escaped. */
const asMinified = (bundle: object) =>
  JSON.stringify(bundle)
    .replace(/"(\w+)":/g, '$1:')
    .replace(/[^ -~]/g, (character) => {
      const hex = character.charCodeAt(0).toString(16);
      return hex.length <= 2 ? `\\x${hex}` : `\\u${hex.padStart(4, '0')}`;
    });
