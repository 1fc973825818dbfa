/*
 * Takes one language out of a tip, or extracts a tip's content for translation, leaving the
 * chapter content to the authoring helpers.
 */
import { getChapterLanguageContents } from '#/models/authoring/languageExport';
import { removeLessonLanguageContentFromChapter } from '#/models/authoring/languageRemoval';
import type { Tip } from '../tip';

export const removeTipLanguageContent = (tip: Tip, lang: string): Tip => ({
  ...tip,
  ...(tip.langs && { langs: tip.langs.filter((kept) => kept !== lang) }),
  ...(tip.notion && { notion: removeLessonLanguageContentFromChapter(tip.notion, lang) }),
});

/** What a translator works on. A cover that is only on the device is left out. */
export function getTipLanguageContents(
  { notion }: Tip,
  lang?: string,
  fallbackLang?: string,
  defaultAsFallback?: boolean,
) {
  // Icons `[{ localUrl }, { url, localUrl }]` become a list with the second one only. Without
  // icons the value stays undefined, and it still overrides the one spread from `notion`.
  const icons = notion?.icons?.flatMap(({ url, ...icon }) => (url ? [{ ...icon, url }] : []));
  return { notion: getChapterLanguageContents({ ...notion, icons }, lang, fallbackLang, defaultAsFallback) };
}
