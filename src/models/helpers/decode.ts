const NAMED = new Map(
  Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0', lrm: '\u200e', rlm: '\u200f' }),
);
const LAST_CODE_POINT = 0x10ffff;

/** Undoes the escaping of a text that the server wrote for HTML. */
export const decode = (text: string | undefined) =>
  (text ?? '').replace(/&(?:#(\d+|x[\da-f]+)|([a-z]+));/gi, (entity, number?: string, name?: string) => {
    const codePoint = number ? Number(`0${number}`) : Number.NaN;
    return codePoint <= LAST_CODE_POINT ? String.fromCodePoint(codePoint) : (NAMED.get(name ?? '') ?? entity);
  });
