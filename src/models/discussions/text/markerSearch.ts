import {
  CONTENT_MARKER,
  CONTENT_TYPE,
  type ContentTab,
  isWithinName,
  type LinkableType,
  type LinkedContent,
  type LinkedContentTitles,
  toDisplayLink,
} from './linkedContent';

export type Cursor = { readonly start: number; readonly end: number };

/** What is being typed after a "#" or an "@". */
export type MarkerSearch = { readonly contentType: LinkableType; readonly value: string };

type Field = {
  /** In its display form. */
  text: string;
  cursorPosition: Cursor;
  isUserMentionDisabled: boolean;
  linkedContentTitles: LinkedContentTitles;
  selectedContentTab: ContentTab;
};

export function getTextAfterClosestDash(field: Field): MarkerSearch | undefined {
  const { text, linkedContentTitles } = field;
  const before = text.slice(0, field.cursorPosition.end);
  const marker = Math.max(before.lastIndexOf(CONTENT_MARKER.HASHTAG), before.lastIndexOf(CONTENT_MARKER.AT));
  const value = before.slice(marker + 1);
  if (marker < 0 || value.includes('\n')) return undefined;

  const entries = Object.values(linkedContentTitles);
  if (entries.some((entry) => covers(text, entry, marker))) return undefined;
  if (before[marker] === CONTENT_MARKER.HASHTAG) return { contentType: field.selectedContentTab, value };

  const isMade = entries.some((entry) => {
    const start = value.lastIndexOf(entry.contentTitle);
    return start >= 0 && !isWithinName(entry, value, start + entry.contentTitle.length);
  });
  return field.isUserMentionDisabled || isMade ? undefined : { contentType: CONTENT_TYPE.USER, value };
}

/** The "#" of "[C# basics]" belongs to that link, and starts no search. */
function covers(text: string, entry: LinkedContent, position: number) {
  const link = toDisplayLink(entry);
  const start = text.lastIndexOf(link, position);
  const end = start + link.length;
  return start >= 0 && position < end && !isWithinName(entry, text, end);
}
