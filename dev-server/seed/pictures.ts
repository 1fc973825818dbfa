import type { TypedImage } from '#/models/types';

/** A drawing of `dev-server/media`, as the platform lists it: once for each size. */
export const picture = (name: string): readonly TypedImage[] => SIZES.map((type) => ({ type, url: pictureUrl(name) }));

/** A drawing inside a page's Markdown. */
export const figure = (name: string, description: string) => `![${description}](${pictureUrl(`figures/${name}`)})`;

const pictureUrl = (name: string) => `/media/${name}.svg`;

const SIZES = ['original', 'small', 'site-low-res', 'mobile', 'site'];
