/** The fields that the platform knows: `true` for a value that it keeps whole, else those of the record or of its list. */
export type KnownFields = { readonly [field: string]: true | KnownFields };

/** What is left of a record that was sent. The app can't lean on anything else that it adds. */
export function keepFields<T>(sent: T, known: KnownFields): T {
  if (Array.isArray(sent)) return sent.map((entry) => keepFields(entry, known)) as T;
  if (typeof sent !== 'object' || sent === null) return sent;
  const kept = Object.entries(sent).flatMap(([field, value]) => {
    const fields = Object.hasOwn(known, field) && known[field];
    return fields ? [[field, fields === true ? value : keepFields(value, fields)]] : [];
  });
  return Object.fromEntries(kept);
}
