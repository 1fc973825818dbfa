const PREFIX = 'data:image/svg+xml;base64,';

export const INK = { color: '#1E3145', width: 2.5 } as const;

/** `path` is the data of an SVG path, within a frame of that size. A `name` is written out in its middle. */
export type Drawing = {
  readonly path: string;
  readonly name?: string;
  readonly width: number;
  readonly height: number;
};

/** As an image in a data URL. */
export function toSignatureImage({ path, name, width, height }: Drawing) {
  const frame = `xmlns="http://www.w3.org/2000/svg" width="${Math.round(width)}" height="${Math.round(height)}"`;
  const pen = `fill="none" stroke="${INK.color}" stroke-width="${INK.width}" stroke-linecap="round" stroke-linejoin="round"`;
  return PREFIX + btoa(`<svg ${frame}>${name ? toText(name, { width, height }) : ''}<path d="${path}" ${pen}/></svg>`);
}

/** Nothing for an image that `toSignatureImage` did not make. */
export function readSignatureImage(image: string | undefined): Drawing | undefined {
  const svg = image?.startsWith(PREFIX) ? atob(image.slice(PREFIX.length)) : '';
  const [, width, height, codes, path] =
    /width="(\d+)" height="(\d+)">(?:<text[^>]*>([^<]*)<\/text>)?<path d="([^"]*)"/.exec(svg) ?? [];
  if (!path && !codes) return undefined;
  const name = codes && String.fromCodePoint(...(codes.match(/\d+/g) ?? []).map(Number));
  return { path: path ?? '', name, width: Number(width), height: Number(height) };
}

/** Where a name stands in its frame. Even letters as wide as they are high fit in. */
export function placeName(name: string, { width, height }: Pick<Drawing, 'width' | 'height'>) {
  const fontSize = Math.round(Math.min(64, height / 3, width / (name.length + 1)));
  return { x: Math.round(width / 2), y: Math.round(height / 2 + fontSize / 3), fontSize };
}

export const HANDWRITING = { fontFamily: 'cursive', fontStyle: 'italic', textAnchor: 'middle' } as const;

/** Every letter by its number: none can end the text, and the image stays ASCII. */
function toText(name: string, frame: Pick<Drawing, 'width' | 'height'>) {
  const { x, y, fontSize } = placeName(name, frame);
  const hand = `font-family="${HANDWRITING.fontFamily}" font-style="${HANDWRITING.fontStyle}" text-anchor="${HANDWRITING.textAnchor}"`;
  const letters = Array.from(name, (letter) => `&#${letter.codePointAt(0)};`).join('');
  return `<text x="${x}" y="${y}" font-size="${fontSize}" ${hand} fill="${INK.color}">${letters}</text>`;
}
