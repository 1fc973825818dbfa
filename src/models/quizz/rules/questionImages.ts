import { getImageUrlWithType } from '#/models/design/images';
import type { Maybe, TypedImage } from '#/models/types';

/** The picture of a question, a choice or a swipe card: "site" is the full picture, "mobile" its thumbnail. */
export function selectAnswerImage(
  record: Maybe<{ readonly icons?: readonly TypedImage[] }>,
  size: 'site' | 'mobile' = 'site',
): string | undefined {
  return getImageUrlWithType(record?.icons, size, 'site') ?? record?.icons?.[0]?.url;
}

export const selectQuestionImage = selectAnswerImage;
