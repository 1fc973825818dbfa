/** The fields that the platform knows: `true` for a value that it keeps whole, else those of the record or of its list. */
export type KnownFields = { readonly [field: string]: true | KnownFields };

/**
 * What is kept of a record that was sent: the app can't lean on anything else that it adds. What it leaves out is
 * `null` from then on.
 */
export function keepFields<T>(sent: T, known: KnownFields): T {
  if (Array.isArray(sent)) return sent.map((entry) => keepFields(entry, known)) as T;
  if (typeof sent !== 'object' || sent === null) return sent;
  const kept = Object.entries(known).map(([field, fields]) => {
    const value = (sent as Record<string, unknown>)[field] ?? null;
    return [field, fields === true ? value : keepFields(value, fields)];
  });
  return Object.fromEntries(kept);
}
