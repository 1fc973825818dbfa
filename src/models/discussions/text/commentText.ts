import { SERVICES } from '#/models/markdown/embedLines';
import {
  CONTENT_TYPE,
  isWithinName,
  type Linkable,
  type LinkedContent,
  type LinkedContentTitles,
  toDisplayLink,
  toLinkedContent,
  toStoredLink,
} from './linkedContent';

// A comment has a stored form, which is Markdown, and a display form for the composer, with shorter links.

/** The display form of a stored text. */
export const convertTextToMarkdown = (text: string, linkedContentTitles: LinkedContentTitles) =>
  text.replace(STORED_LINK, (link) => {
    const entry = findEntry(link, linkedContentTitles);
    return entry ? toDisplayLink(entry) : link;
  });

/** The stored form of a display text. `textMarkdown`, the stored form before this edit, tells namesakes apart. */
export function convertMarkdownToText(text: string, textMarkdown: string, linkedContentTitles: LinkedContentTitles) {
  const entries = Object.values(linkedContentTitles);
  if (entries.length === 0) return text;

  const unplaced = findLinks(textMarkdown, linkedContentTitles).map(({ entry }) => entry);
  const longestFirst = entries.map(toDisplayLink).sort((a, b) => b.length - a.length);

  return text.replace(new RegExp(longestFirst.map(escapeRegExp).join('|'), 'g'), (shown, index: number) => {
    const isShown = (entry: LinkedContent) => toDisplayLink(entry) === shown;
    const entry = unplaced.find(isShown) ?? entries.find(isShown);
    if (!entry) return shown;

    const link = toStoredLink(entry);
    const end = index + shown.length;
    const isLongerName = isWithinName(entry, text, end) && !textMarkdown.includes(link + text.charAt(end));
    if (isLongerName) return shown;

    if (unplaced.includes(entry)) unplaced.splice(unplaced.indexOf(entry), 1);
    return link;
  });
}

/** Where a position of the display form lies in the stored form. */
export function toStoredPosition(position: number, textMarkdown: string, linkedContentTitles: LinkedContentTitles) {
  let stored = position;
  for (const { entry, index } of findLinks(textMarkdown, linkedContentTitles)) {
    if (index < stored) stored += toStoredLink(entry).length - toDisplayLink(entry).length;
  }
  return stored;
}

type Replacement = Linkable & { textMarkdown: string; searchText: string; searchTextStartIndex: number };

/** `searchTextStartIndex` is the place of the marker in the stored form. */
export function replaceSearchTextWithLinkedContent(replacement: Replacement) {
  const { textMarkdown, searchText } = replacement;
  const start = Math.max(replacement.searchTextStartIndex, 0);
  const link = toStoredLink(toLinkedContent(replacement));
  return `${textMarkdown.slice(0, start)}${link}${textMarkdown.slice(start + 1 + searchText.length)} `;
}

/** Makes a link of each bare web address. One that is part of a link already stays as it is. */
export const convertLinksInTextToMarkdown = (textMarkdown: string) =>
  textMarkdown.replace(LINK_OR_ADDRESS, (found) => (found.startsWith('[') ? found : `[${found}](${found})`));

/** Appends a card for each lesson and tip that the text still links. */
export function insertMarkdownEmbeds(textMarkdown: string, linkedContentTitles: LinkedContentTitles) {
  return Object.values(linkedContentTitles).reduce((text, entry) => {
    if (entry.contentType === CONTENT_TYPE.USER || !text.includes(toStoredLink(entry))) return text;
    const service = entry.contentType === CONTENT_TYPE.LESSON ? SERVICES.KELVORA_CAPSULE : SERVICES.KELVORA_TIPS;
    const embed = `@[${service}](${entry.linkedContentId})`;
    return text.includes(embed) ? text : `${text}\n\n${embed}\n`;
  }, textMarkdown);
}

const STORED_LINK = /\[[^[\]]*\]\((?:lesson|tips|user)-[^)]*\)/g;

/** Also accented ones, and those of the scripts that set words apart by blanks: Greek, Cyrillic, Arabic. */
const LETTERS = '\\w\\u00C0-\\u052F\\u0620-\\u064A\\u1E00-\\u1FFF';

const HOST = `[${LETTERS}#%+.:=@~-]{1,256}\\.(?:xn--)?[a-z\\d-]{2,20}\\b`;
const PATH = `[${LETTERS}#%&+,./:=?@[\\]~-]*[${LETTERS}#%&+/:=?@\\]~-]`;

const LINK_OR_ADDRESS = new RegExp(`\\[[^[\\]]*\\]\\([^)]*\\)|(?:https?://|www\\.)${HOST}(?:${PATH})?`, 'gi');

const findEntry = (link: string, linkedContentTitles: LinkedContentTitles) =>
  Object.values(linkedContentTitles).find((entry) => toStoredLink(entry) === link);

const findLinks = (textMarkdown: string, linkedContentTitles: LinkedContentTitles) =>
  [...textMarkdown.matchAll(STORED_LINK)].flatMap(({ 0: link, index }) => {
    const entry = findEntry(link, linkedContentTitles);
    return entry ? [{ entry, index }] : [];
  });

const escapeRegExp = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
