import { getLocales } from 'expo-localization';

/** The languages set on the device, the favourite first, as tags such as "pt-BR" or "zh-Hant-TW". */
export const getDeviceLocaleTags = () => getLocales().map(({ languageTag }) => languageTag);
