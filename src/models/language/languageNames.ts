import { memo } from '#/models/helpers/memo';
import { langCodes } from './langCodes';

/** A language as a chooser lists it. */
export type LanguageEntry = { readonly key: string; readonly label: string };

export const localeNameFromCode = (code: string) => langCodes[code]?.native ?? code;

/** Every language, by its native or its English name, in plain character order. */
export const getLangCodesNames = memo((useNative: boolean): readonly LanguageEntry[] =>
  Object.entries(langCodes)
    .map(([key, { name, native }]) => ({ key, label: useNative ? native : name }))
    .sort((a, b) => (a.label < b.label ? -1 : 1)),
);
