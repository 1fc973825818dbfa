export type Size = { readonly width: number; readonly height: number };

/** Upright, the picture takes the whole width and may be taller than its area. On its side, it is all in view. */
export function getInfographicSize(image: Size, area: Size, isPortrait: boolean, isLarge: boolean): Size {
  if (isLarge && !isPortrait) return { width: area.width, height: area.height };
  const ratio = image.width / image.height;
  const width = Math.round(isPortrait ? area.width : Math.min(area.width, area.height * ratio));
  return { width, height: Math.round(width / ratio) };
}
