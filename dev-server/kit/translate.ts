/** There is no translator here: the text comes back marked with the language that was asked for. */
export const translate = (text: string | undefined, lang: string) => text && `[${lang}] ${text}`;
