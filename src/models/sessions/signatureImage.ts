const PREFIX = 'data:image/svg+xml;base64,';

export const INK = { color: '#1E3145', width: 2.5 } as const;

/** `path` is the data of an SVG path, within a frame of that size. */
export type Drawing = { readonly path: string; readonly width: number; readonly height: number };

/** As an image in a data URL. */
export function toSignatureImage({ path, width, height }: Drawing) {
  const frame = `xmlns="http://www.w3.org/2000/svg" width="${Math.round(width)}" height="${Math.round(height)}"`;
  const pen = `fill="none" stroke="${INK.color}" stroke-width="${INK.width}" stroke-linecap="round" stroke-linejoin="round"`;
  return PREFIX + btoa(`<svg ${frame}><path d="${path}" ${pen}/></svg>`);
}

/** Nothing for an image that `toSignatureImage` did not make. */
export function readSignatureImage(image: string | undefined): Drawing | undefined {
  const svg = image?.startsWith(PREFIX) ? atob(image.slice(PREFIX.length)) : '';
  const [, width, height, path] = /width="(\d+)" height="(\d+)"><path d="([^"]*)"/.exec(svg) ?? [];
  return path ? { path, width: Number(width), height: Number(height) } : undefined;
}
