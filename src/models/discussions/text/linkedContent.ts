import type { Lesson } from '#/models/lessons/lesson';
import type { Tip } from '#/models/tips/tip';
import { getTipTitle } from '#/models/tips/tipContent';
import type { ById, Id, ValueOf } from '#/models/types';
import { getUserName } from '#/models/user/displayNames';
import type { PublicUser } from '../discussion';

export const CONTENT_TYPE = { LESSON: 'lesson', TIPS: 'tips', LINK: 'link', USER: 'user', NONE: 'none' } as const;

export const CONTENT_MARKER = { HASHTAG: '#', AT: '@' } as const;

/** What a picker offers. */
export type Linkable =
  | { readonly contentType: typeof CONTENT_TYPE.LESSON; readonly content: Lesson }
  | { readonly contentType: typeof CONTENT_TYPE.TIPS; readonly content: Tip }
  | { readonly contentType: typeof CONTENT_TYPE.USER; readonly content: PublicUser };

export type LinkableType = Linkable['contentType'];

/** What "#" searches. */
export type ContentTab = Exclude<LinkableType, typeof CONTENT_TYPE.USER>;

export type LinkedContent = {
  readonly contentTitle: string;
  readonly contentType: LinkableType;
  readonly linkedContentId: Id;
};

export type LinkedContentTitles = ById<LinkedContent>;

export const getContentMarker = (contentType: LinkableType): ValueOf<typeof CONTENT_MARKER> =>
  contentType === CONTENT_TYPE.USER ? CONTENT_MARKER.AT : CONTENT_MARKER.HASHTAG;

export function getContentTitle({ content, contentType }: Linkable) {
  switch (contentType) {
    case CONTENT_TYPE.USER:
      return getUserName(content) || content.alias;
    case CONTENT_TYPE.LESSON:
      return content.title;
    case CONTENT_TYPE.TIPS:
      return getTipTitle(content);
  }
}

export const toLinkedContent = (linkable: Linkable): LinkedContent => ({
  contentTitle: cleanTitle(getContentTitle(linkable) ?? '') || '…',
  contentType: linkable.contentType,
  linkedContentId: linkable.content._id ?? '',
});

/** As it is sent: "[Title](lesson-id)". */
export const toStoredLink = ({ contentTitle, contentType, linkedContentId }: LinkedContent) =>
  `[${contentTitle}](${contentType}-${linkedContentId})`;

/** As the composer shows it: "[Title]" or "@Name". */
export const toDisplayLink = ({ contentTitle, contentType }: LinkedContent) =>
  contentType === CONTENT_TYPE.USER ? `@${contentTitle}` : `[${contentTitle}]`;

/** Ann's name ends there, but the one in the text goes on: "@Anna". */
export const isWithinName = ({ contentType }: LinkedContent, text: string, end: number) =>
  contentType === CONTENT_TYPE.USER && isLetter(text.charAt(end));

const isLetter = (character: string) => character.toLowerCase() !== character.toUpperCase();

/** Others choose the title. With brackets, escapes or an autolink it could end its link, and start one to anywhere. */
const cleanTitle = (title: string) =>
  title
    .replace(/[[<]/g, '(')
    .replace(/[\]>]/g, ')')
    .replace(/[\s\\`]+/g, ' ')
    .trim();
