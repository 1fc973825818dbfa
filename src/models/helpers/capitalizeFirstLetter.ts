import { i18n } from '#/i18n/i18n';

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toLocaleUpperCase(i18n.language) + text.slice(1);
