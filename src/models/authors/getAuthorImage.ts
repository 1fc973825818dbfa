/*
 * Looks up an author's picture of type "small", even when the author is undefined.
 */
import { getImageUrlWithType } from '#/models/design/images';
import type { Author } from './author';

export const getAuthorImage = (author: Author | undefined) => getImageUrlWithType(author?.img, 'small');
