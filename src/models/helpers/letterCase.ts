/** "İ", the capital of "i" on Turkish keyboards, would otherwise leave a dot of its own behind. */
export const toLowerCase = (text: string) => text.toLowerCase().replace(/i\u0307/g, 'i');

/** For codes, which are written without accents: on Turkish keyboards the two letters "I" are "ı" and "İ". */
export const toCodeCase = (typed: string) => toLowerCase(typed).toUpperCase();
