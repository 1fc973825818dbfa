/** Drawn illustrations lay their caller's style over this. */
export const defaultSVGAsJSXWidthHeight = { width: 95, height: 95, maxHeight: '100%' } as const;
