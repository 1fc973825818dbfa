/** A path whose values have been encoded. Only `path` makes one. */
export type ApiPath = { readonly encoded: string | undefined };

/**
 * Builds a path in which each value is exactly one segment: path`/lessons/${id}/chapters`.
 * Ids and codes come from links, scans and pushes, so none may add a segment or climb out of its own.
 */
export function path(texts: TemplateStringsArray, ...values: readonly (string | number)[]): ApiPath {
  const segments = values.map(encodeSegment);
  if (segments.includes(undefined)) return { encoded: undefined };
  return { encoded: texts.reduce((built, text, index) => built + segments[index - 1] + text) };
}

/** Browsers resolve "." and ".." even when they are escaped, and an empty value would name the whole collection. */
function encodeSegment(value: string | number): string | undefined {
  const text = String(value ?? '');
  if (text === '' || text === '.' || text === '..') return undefined;
  try {
    return encodeURIComponent(text);
  } catch {
    return undefined; // half of a surrogate pair
  }
}
