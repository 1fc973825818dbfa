import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { isEmpty } from '#/models/helpers/collections';
import { getIn, type KeyPath, setIn } from '#/models/helpers/keyPaths';
import { isMap } from '#/models/helpers/mergeDeep';
import { withTranslation } from '#/models/helpers/translatedValues';
import type { ChapterExport, LessonExport } from './languageExport';
import { removeLessonLanguageContent, removeLessonLanguageContentFromChapter } from './languageRemoval';

type Multilingual = { readonly lang?: string; readonly langs?: readonly string[] };

type Switch<Export> = {
  /** The record's export in the language that was its default. */
  readonly source: Export;
  /** Its export in the language that becomes the default. */
  readonly target: Export;
  readonly previousDefaultLang: string;
  readonly nextDefaultLang: string;
};

/** Sets one language's value. `keyPath` ends at a list of translations, which is made when it is missing. */
export function addLangContentToLesson<Source>({
  lesson,
  keyPath,
  lang,
  value,
}: {
  lesson: Source;
  keyPath: KeyPath;
  lang: string;
  value: unknown;
}): Source {
  const translations = getIn(lesson, keyPath);
  return setIn(lesson, keyPath, withTranslation(Array.isArray(translations) ? translations : [], lang, value));
}

export const switchLessonLanguages = <Source extends Partial<CreatorLesson>>({
  lesson,
  ...change
}: { lesson: Source } & Switch<LessonExport>): Source =>
  removeLessonLanguageContent(switchLanguages(lesson, change), change.nextDefaultLang);

/** Unlike a lesson, a tip keeps its new default among its `langs`. */
export function switchTipsLanguages<Source extends Multilingual & { readonly notion?: object }>({
  tips,
  ...change
}: { tips: Source } & Switch<{ readonly notion: ChapterExport }>): Source {
  const notion = tips.notion && removeLessonLanguageContentFromChapter(tips.notion, change.nextDefaultLang);
  return switchLanguages({ ...tips, notion }, change);
}

function switchLanguages<Source extends Multilingual>(record: Source, change: Switch<object>): Source {
  const { source, target, previousDefaultLang, nextDefaultLang } = change;
  const langs = [...new Set([...(record.langs ?? []), previousDefaultLang])];
  const switched = listValues(target).reduce<Source>(writeAsDefault, { ...record, lang: nextDefaultLang, langs });
  return listValues(source).reduce((written, field) => writeAsEntry(written, field, previousDefaultLang), switched);
}

type Field = { readonly owner: KeyPath; readonly name: string; readonly value: unknown };

const UNTRANSLATED = ['_id', 'type', 'contentType'];
const DRAFTS = ['contentDraftRawContent', 'titleDraftRawContent', 'explanationDraftRawContent'];
const MEDIA_LISTS = ['video', 'audio'];
const TRANSLATED_AS_A_WHOLE = ['images', 'icons', 'iconsPreview', 'documentContent', 'scormContent', ...MEDIA_LISTS];

/** The fields of an export that have something to write. An empty draft does: it clears that of the other language. */
function listValues(exported: unknown, owner: KeyPath = []): Field[] {
  if (Array.isArray(exported)) return exported.flatMap((item, position) => listValues(item, [...owner, position]));
  if (!isMap(exported)) return [];

  return Object.entries(exported).flatMap(([name, value]) => {
    if (UNTRANSLATED.includes(name)) return [];
    if (DRAFTS.includes(name)) return [{ owner, name, value }];
    if (TRANSLATED_AS_A_WHOLE.includes(name)) {
      return !value || (Array.isArray(value) && isEmpty(value)) ? [] : [{ owner, name, value }];
    }
    return typeof value === 'object' ? listValues(value, [...owner, name]) : [{ owner, name, value }];
  });
}

/** A video or a sound that the new language lacks stays what it was. */
function writeAsDefault<Source>(record: Source, { owner, name, value }: Field): Source {
  if (!MEDIA_LISTS.includes(name) || !Array.isArray(value)) return setIn(record, [...owner, name], value);
  return value.reduce(
    (written: Source, medium, position) =>
      medium?.value ? setIn(written, [...owner, name, position], medium) : written,
    record,
  );
}

function writeAsEntry<Source>(record: Source, { owner, name, value }: Field, lang: string): Source {
  const keyPath = [...owner, `${name}_i18n`];
  if (!MEDIA_LISTS.includes(name) || !Array.isArray(value)) {
    return addLangContentToLesson({ lesson: record, keyPath, lang, value });
  }
  return value.reduce(
    (lesson: Source, medium, position) =>
      addLangContentToLesson({ lesson, keyPath: [...keyPath, position], lang, value: medium }),
    record,
  );
}
