import { existsSync } from 'node:fs';
import path from 'node:path';
import type { TypedImage } from '#/models/types';

/** A drawing of `dev-server/media`, as the platform lists it: once for each size. */
export const picture = (name: string, keptOffline = ['mobile', 'site']): readonly TypedImage[] =>
  // A phone keeps no SVG.
  SIZES.map((type) => ({ type, url: pictureUrl(name, keptOffline.includes(type) ? 'png' : 'svg') }));

/** A drawing inside a page's Markdown. Its words stand below it: a phone keeps only pictures that have none. */
export const figure = (name: string, caption: string) =>
  `![](${pictureUrl(`figures/${name}`, 'png')})\n\n*${caption}.*`;

function pictureUrl(name: string, preferred: 'png' | 'svg') {
  // The gallery reads the seed in a browser, which has no disk to look at.
  if (typeof __dirname === 'undefined') return `/media/${name}.svg`;
  const isThere = existsSync(path.join(__dirname, '../media', `${name}.${preferred}`));
  return `/media/${name}.${isThere ? preferred : { png: 'svg', svg: 'png' }[preferred]}`;
}

const SIZES = ['original', 'small', 'site-low-res', 'mobile', 'site'];
