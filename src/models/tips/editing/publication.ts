import { filterMap } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import { isQuestionValid } from '#/models/quality/validators';
import type { Tip } from '../tip';
import {
  getTipContent,
  getTipNotionImageUrl,
  getTipQuestion,
  getTipTitle,
  isQuestionTip,
  isVideoTip,
} from '../tipContent';
import { getTipsTimeline } from '../video/timelineParts';
import { getTipAssets, getTipCoverImageUrl } from '../video/videoData';
import { getLocalTips } from './editList';

export const tipHasAllRequiredVideoMetaData = (tip?: Tip) =>
  !isVideoTip(tip) || (getTipAssets(tip).length > 0 && !!getTipsTimeline(tip)?.length && !!getTipCoverImageUrl(tip));

/** A video waits for its recordings. An article does not wait for its cover: it is sent again when that is there. */
export function tipHasUploadedContent(tip?: Tip) {
  if (isVideoTip(tip)) return getTipAssets(tip).every((asset) => asset.url);
  const coverUrl = getTipNotionImageUrl(tip, 'original', true);
  return isQuestionTip(tip) || !coverUrl || coverUrl.startsWith('http');
}

/** True without a question. */
export function isTipQuestionValid(tip?: Tip) {
  const question = getTipQuestion(tip);
  return !question || isQuestionValid(question);
}

export const tipHasAllRequiredQuizzData = isTipQuestionValid;

export const tipQuestionHasDescription = isTipQuestionValid;

export const tipHasQuestionName = (tip?: Tip) => !!getTipTitle(tip);

export const tipHasAllRequiredNotionData = (tip?: Tip) => !!getTipTitle(tip) && !!getTipContent(tip);

export const tipCanBePublished = memo(
  (tip?: Tip) =>
    tipHasAllRequiredVideoMetaData(tip) &&
    tipHasAllRequiredNotionData(tip) &&
    tipHasAllRequiredQuizzData(tip) &&
    tipHasUploadedContent(tip),
);

/** The local copies whose publication was asked for and that are complete. A question needs nothing but itself. */
export const getTipsThatNeedToBeUpdated = createSelector([getLocalTips], (tips) =>
  filterMap(
    tips,
    (tip) => tip._canBePublished && (isQuestionTip(tip) ? tipHasQuestionName(tip) : tipCanBePublished(tip)),
  ),
);
