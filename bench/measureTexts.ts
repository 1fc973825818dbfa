import { gzipSync } from 'node:zlib';
import { TRANSLATION_BUNDLES } from '#/i18n/bundles';
import TRANSLATION_BUNDLE_EN from '#/i18n/en';
import type { Figure } from './figure';

/** A phone's app carries them all; a browser downloads its own language first, and the others behind the login. */
export async function measureTexts(): Promise<Figure[]> {
  const weights = weighBundles().sort((a, b) => a - b);
  const kilobytes = (bytes = 0) => Math.round(bytes / 1000);
  return [
    {
      name: 'texts of all languages, compressed',
      value: weights.reduce((sum, bytes) => sum + bytes, 0) / 1000,
      goal: 600,
      unit: 'KB',
      detail: `${weights.length} bundles of ${kilobytes(weights[0])} to ${kilobytes(weights.at(-1))} KB`,
    },
  ];
}

/** What the script of the login holds of them, in bytes, compressed. */
export const weightOfEnglish = () => weigh(TRANSLATION_BUNDLE_EN);

const weighBundles = () => [...new Set(Object.values(TRANSLATION_BUNDLES))].map(weigh);

const weigh = (bundle: object) => gzipSync(asMinified(bundle)).length;

/** As the minifier writes it: bare keys, and whatever is not ASCII escaped. */
const asMinified = (bundle: object) =>
  JSON.stringify(bundle)
    .replace(/"(\w+)":/g, '$1:')
    .replace(/[^ -~]/g, (character) => {
      const hex = character.charCodeAt(0).toString(16);
      return hex.length <= 2 ? `\\x${hex}` : `\\u${hex.padStart(4, '0')}`;
    });
