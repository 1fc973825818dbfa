import {
  convertLinksInTextToMarkdown,
  convertMarkdownToText,
  convertTextToMarkdown,
  insertMarkdownEmbeds,
  replaceSearchTextWithLinkedContent,
  toStoredPosition,
} from './commentText';
import {
  getContentMarker,
  type Linkable,
  type LinkableType,
  type LinkedContentTitles,
  toDisplayLink,
  toLinkedContent,
} from './linkedContent';
import type { Cursor, MarkerSearch } from './markerSearch';

/** A comment while it is being written. */
export type Draft = {
  /** What the field shows. */
  readonly text: string;
  /** What will be sent. */
  readonly textMarkdown: string;
  readonly linkedContentTitles: LinkedContentTitles;
  /** In `text`. */
  readonly cursorPosition: Cursor;
};

const at = (position: number): Cursor => ({ start: position, end: position });

export const EMPTY_DRAFT: Draft = { text: '', textMarkdown: '', linkedContentTitles: {}, cursorPosition: at(0) };

export function withTypedText(draft: Draft, typed: string): Draft {
  const text = convertTextToMarkdown(typed, draft.linkedContentTitles);
  return { ...draft, text, textMarkdown: convertMarkdownToText(text, draft.textMarkdown, draft.linkedContentTitles) };
}

/** Starts a search of that kind at the cursor, or turns the one under way into it. */
export function withMarker(draft: Draft, contentType: LinkableType, search: MarkerSearch | undefined): Draft {
  const { text, cursorPosition } = draft;
  const marker = getContentMarker(contentType);
  if (search) {
    const place = getMarkerPosition(draft, search);
    return withTypedText(draft, text.slice(0, place) + marker + text.slice(place + 1));
  }
  const place = Math.min(cursorPosition.start, text.length);
  return { ...withTypedText(draft, text.slice(0, place) + marker + text.slice(place)), cursorPosition: at(place + 1) };
}

/** The link takes the place of the search. The cursor follows it, and the blank after it. */
export function withLink(draft: Draft, linkable: Linkable, search: MarkerSearch): Draft {
  const marker = getMarkerPosition(draft, search);
  const inStoredForm = (position: number) => toStoredPosition(position, draft.textMarkdown, draft.linkedContentTitles);
  const searchTextStartIndex = inStoredForm(marker);
  const textMarkdown = replaceSearchTextWithLinkedContent({
    ...linkable,
    textMarkdown: draft.textMarkdown,
    searchText: draft.textMarkdown.slice(searchTextStartIndex + 1, inStoredForm(marker + 1 + search.value.length)),
    searchTextStartIndex,
  });

  const entry = toLinkedContent(linkable);
  const linkedContentTitles = { ...draft.linkedContentTitles, [entry.linkedContentId]: entry };
  const text = convertTextToMarkdown(textMarkdown, linkedContentTitles);
  const end = marker + toDisplayLink(entry).length;
  return { text, textMarkdown, linkedContentTitles, cursorPosition: at(text[end] === ' ' ? end + 1 : end) };
}

export const getTextToSend = ({ textMarkdown, linkedContentTitles }: Draft) =>
  insertMarkdownEmbeds(convertLinksInTextToMarkdown(textMarkdown), linkedContentTitles);

const getMarkerPosition = ({ text, cursorPosition }: Draft, search: MarkerSearch) =>
  Math.min(cursorPosition.end, text.length) - search.value.length - 1;
