import { existsSync } from 'node:fs';
import path from 'node:path';
import type { TypedImage } from '#/models/types';

/** A drawing of `dev-server/media`, as the platform lists it: once for each size. */
export const picture = (name: string): readonly TypedImage[] =>
  // A phone keeps these two sizes for offline use, but no SVG.
  SIZES.map((type) => ({ type, url: pictureUrl(name, type === 'mobile' || type === 'site' ? 'png' : 'svg') }));

/** A drawing inside a page's Markdown. */
export const figure = (name: string, description: string) =>
  `![${description}](${pictureUrl(`figures/${name}`, 'svg')})`;

function pictureUrl(name: string, preferred: 'png' | 'svg') {
  const isThere = existsSync(path.join(__dirname, '../media', `${name}.${preferred}`));
  return `/media/${name}.${isThere ? preferred : { png: 'svg', svg: 'png' }[preferred]}`;
}

const SIZES = ['original', 'small', 'site-low-res', 'mobile', 'site'];
