import { i18n } from '#/i18n/i18n';

/** Only Turkish has a capital of its own for "i". Greek would lose the accent, which only whole words in capitals do. */
export const capitalizeFirstLetter = (text: string) =>
  text.charAt(0).toLocaleUpperCase(i18n.language === 'tr' ? 'tr' : 'en') + text.slice(1);
