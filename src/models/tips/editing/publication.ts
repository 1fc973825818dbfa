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
import { TIPS_STATUS } from '../tipsEnums';
import { getTipsTimeline } from '../video/timelineParts';
import { getTipAssets, getTipCoverImageUrl } from '../video/videoData';
import { getLocalTips } from './editList';
import { mapTipAssets } from './tipFiles';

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

/** The copy that is sent: nothing that means something only on this device, and no id that the server gives. */
export function cleanupTipForPublication(tip: Tip) {
  const withoutFiles = isVideoTip(tip) || !tip.tipsType ? mapTipAssets(tip, withoutLocalUrl) : tip;
  const { _canBePublished, localUpdatedAt: _updatedAt, localCreatedAt: _createdAt, notion, ...fields } = withoutFiles;
  const { icons, quizz } = notion ?? {};
  const questions = quizz?.questions?.map((question, index) => (index === 0 ? withoutId(question) : question));
  return {
    ...fields,
    ...(notion && {
      notion: {
        ...withoutId(notion),
        ...(icons && { icons: icons.map(withoutLocalUrl) }),
        ...(questions && { quizz: { ...quizz, questions } }),
      },
    }),
    clientCreatedAt: Date.now(),
    status: TIPS_STATUS.COMPLETED,
  };
}

const withoutLocalUrl = <File extends { localUrl?: string }>({ localUrl: _, ...file }: File) => file;

const withoutId = <Item extends { _id?: string }>({ _id, ...item }: Item) => item;
