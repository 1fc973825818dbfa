import type TRANSLATION_BUNDLE_EN from './en';
import { i18n } from './i18n';

export type TextKey = `global-user:${Paths<typeof TRANSLATION_BUNDLE_EN>}`;

/** The values of a text's placeholders. `count` also chooses between the singular and the plural. */
type TextValues = { readonly count?: number; readonly [name: string]: string | number | null | undefined };

export type Translate = {
  (key: TextKey, values?: TextValues): string;
  /** The first key that has a text. Keys built at run time may have none, so the last must be a known one. */
  (keys: readonly [...string[], TextKey], values?: TextValues): string;
  /** For a key that the bundles may lack. */
  (key: string, values: TextValues & { readonly defaultValue: string }): string;
};

/** A text in the language of this instant. Components use `useTranslation`, which follows a change of language. */
export const translate: Translate = createTranslate();

export function createTranslate(): Translate {
  return (keys: string | readonly string[], values?: TextValues) => String(i18n.t([keys].flat(), { ...values }));
}

type Paths<Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string ? `${Name}` : `${Name}.${Paths<Group[Name]>}`;
}[keyof Group & (string | number)];
