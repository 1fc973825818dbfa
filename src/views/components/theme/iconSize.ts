/** Drawn icons lay their caller's style over this. */
export const defaultSVGAsJSXWidthHeight = { width: 24, height: 24, maxHeight: '100%' } as const;
