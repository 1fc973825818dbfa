export type Size = { readonly width: number; readonly height: number };

/** The largest part of a picture's middle that has the proportions of `wanted`. */
export function getCentreCrop(picture: Size, wanted: Size) {
  const scale = Math.min(picture.width / wanted.width, picture.height / wanted.height);
  const width = Math.max(1, Math.floor(wanted.width * scale));
  const height = Math.max(1, Math.floor(wanted.height * scale));
  return {
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
    width,
    height,
  };
}

export const JPEG_QUALITY = 0.85;
