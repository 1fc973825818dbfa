import { isEmpty } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Tip } from '../tip';
import { getTipQuestion } from '../tipContent';
import type { TipsActive } from './tipsActive';

/** The pages of the tip viewer. */
export const TIP_PAGES = { CONTENT: 0, QUESTION: 1, END: 2 } as const;

export const getActiveTipsTemp = (state: RootState) => state.tipsActive.tipsActive;

/** The viewings that wait to be sent. */
export const getTipsActiveToUpdate = getActiveTipsTemp;

export const getActiveTipsPersisted = (state: RootState) => state.tipsActive.tipsActivePersisted;

/** The current viewing of each tip, by the tip's `_id`. */
export const getAllActiveTips = createSelector(
  [getActiveTipsPersisted, getActiveTipsTemp],
  (confirmed, local): ById<TipsActive> => ({ ...confirmed, ...local }),
);

export const getActiveTips = (state: RootState, tipId: Id | undefined) =>
  tipId ? (getActiveTipsTemp(state)[tipId] ?? getActiveTipsPersisted(state)[tipId]) : undefined;

export const hastTipsActivities = (state: RootState) => !isEmpty(getAllActiveTips(state));

export const isTipComplete = (viewing?: TipsActive) => viewing?.completion === 100;

export const isTipLikedByUser = (state: RootState, tipId: Id | undefined) => !!getActiveTips(state, tipId)?.liked;

export const tipsHasFirstQuestionBeenAnswered = (viewing?: TipsActive) =>
  !!viewing?.answers?.some((answer) => answer.endTimeStamp);

/** Where the viewer resumes. A completed tip starts again. */
export function getInitialIndexForTip(state: RootState, tipId: Id | undefined) {
  const viewing = getActiveTips(state, tipId);
  if (isTipComplete(viewing)) return TIP_PAGES.CONTENT;
  if (tipsHasFirstQuestionBeenAnswered(viewing)) return TIP_PAGES.END;
  return viewing?.answers?.some((answer) => answer.startTimeStamp) ? TIP_PAGES.QUESTION : TIP_PAGES.CONTENT;
}

/** The content, the quiz question if there is one, and the end page. */
export const getTipPageCount = (tip: Tip) => (getTipQuestion(tip) ? 3 : 2);

/** Nothing for a question that was only shown. */
export const getTipsQuestionAnswer = (question: { readonly _id?: Id } | undefined, viewing?: TipsActive) =>
  viewing?.answers?.find((answer) => answer._questionId === question?._id && answer.results?.length);
