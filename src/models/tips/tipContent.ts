/*
 * Reads a tip's type and content, and accepts an absent tip or notion throughout. Title and text
 * fall back to an empty string, while the other parts may come back undefined. The cover depends
 * on the type: a video tip takes it from its video, any other from its icons.
 */
import type { Tip } from './tip';
import { TIPS_TYPE } from './tipsEnums';
import { getTipVideo } from './video/videoData';

export const getTipsType = (tip?: Tip) => tip?.tipsType;

export const getTipType = getTipsType;

/**
 * Only an explicit type counts: a tip without `tipsType` is not a video here.
 */
export const isVideoTip = (tip?: Tip) => getTipsType(tip) === TIPS_TYPE.TIPS;

export const isQuestionTip = (tip?: Tip) => getTipsType(tip) === TIPS_TYPE.QUESTION;

export const getTipNotion = (tip?: Tip) => tip?.notion;

export const getTipTitle = (tip?: Tip) => tip?.notion?.name ?? '';

export const getTipContent = (tip?: Tip) => tip?.notion?.content ?? '';

export const getTipQuizz = (tip?: Tip) => tip?.notion?.quizz;

export const getTipQuestion = (tip?: Tip) => getTipQuizz(tip)?.questions?.[0];

export const getTipNotionImages = (tip?: Tip) => tip?.notion?.icons;

/** The file on the device if there is one, unless `remoteOnly`. A size that the tip lacks gives the original. */
export function getTipNotionImageUrl(tip?: Tip, imageType = 'original', remoteOnly = false) {
  const ofType = (type: string) => getTipNotionImages(tip)?.find((image) => image.type === type);
  // When neither size exists, or the icons are null, the URL ends up undefined.
  const image = ofType(imageType) ?? ofType('original');
  return remoteOnly ? image?.url : image?.localUrl || image?.url;
}

export const getTipCoverImageUrl = (tip?: Tip, imageType?: string, remoteOnly?: boolean) =>
  isVideoTip(tip) ? getTipVideo(tip)?.coverImageUrl : getTipNotionImageUrl(tip, imageType, remoteOnly);
