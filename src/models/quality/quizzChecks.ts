/*
 * Judges the themes of a chapter's diagnostic quizz; for another type of quizz, or none, it gives
 * just one valid line.
 */
import type { Chapter } from '#/models/chapters/chapter';
import { type DiagnosticTheme, QUIZZ_TYPES, type QuizzName } from '#/models/quizz/quizz';
import { type Fault, lineFor } from './check';
import { ERROR_CODES } from './errorCodes';
import { EDIT_TYPES, type QualityReport } from './reportLine';

export type QuizzContext = {
  readonly chapter: Pick<Chapter, QuizzName>;
  readonly chapterIndex?: number;
  readonly quizzKey: QuizzName;
};

/**
 * Entries may be null, and such an entry counts as lacking both name and description.
 */
type Themes = readonly (DiagnosticTheme | null | undefined)[];

const MIN_DIAGNOSTIC_THEMES = 3;

export const hasAnyUndefinedThemeName = (themes: Themes) => themes.some((theme) => !theme?.name);

export const hasAnyUndefinedThemeDescription = (themes: Themes) => themes.some((theme) => !theme?.description);

/** Unlike other checks it gives a line for each of its faults, and always ends with a valid one. */
export const buildChapterQuizzCheck =
  ({ key }: { key: QuizzName }) =>
  ({ chapter, chapterIndex, quizzKey }: QuizzContext): QualityReport => {
    // `key` picks the quizz to read, while `quizzKey` only labels the lines, so a caller has to
    // pass the matching one.
    const quizz = chapter[key];
    const faults = quizz?.type === QUIZZ_TYPES.DIAGNOSTIC ? findThemeFaults(quizz.diagnostic?.themes ?? []) : [];
    return [...faults, undefined].map((fault) =>
      lineFor(EDIT_TYPES.QUIZZ, { chapterIndex, quizzType: quizzKey }, fault),
    );
  };

/**
 * Two themes, one without a description, give two faults: too few themes and a missing
 * description.
 */
function findThemeFaults(themes: Themes) {
  const faults: Fault[] = [
    themes.length < MIN_DIAGNOSTIC_THEMES && ERROR_CODES.QUIZZ_DIAGNOSTIC_NOT_ENOUGH_THEME,
    hasAnyUndefinedThemeName(themes) && ERROR_CODES.QUIZZ_DIAGNOSTIC_THEME_NAME_NO_LABEL,
    hasAnyUndefinedThemeDescription(themes) && ERROR_CODES.QUIZZ_DIAGNOSTIC_THEME_DESCRIPTION_NO_LABEL,
  ];
  // Passed tests are removed because each `false` would otherwise become an extra valid line.
  return faults.filter(Boolean);
}
