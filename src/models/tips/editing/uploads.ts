/*
 * Reads the upload records kept in the state and narrows them by status, by tip or by both.
 */
import { toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { RootState } from '#/store/types';
import type { TipUpload } from '../tip';

export const getLocalUploadFiles = (state: RootState) => state.memberTips.uploads;

/** Of all tips. A failed upload is offered again. */
export const getRemainingFilesToUpload = createSelector([getLocalUploadFiles], (uploads) =>
  toList(uploads).filter(({ status }) => status !== 'uploaded'),
);

/**
 * Takes the tip's cid as a second argument, and so do the three selectors built on it below.
 */
export const getCurrentUploadsForTip = createSelector(
  [getLocalUploadFiles, (_: RootState, tipCid: string) => tipCid],
  (uploads, tipCid) => toList(uploads).filter((upload) => upload.tipCid === tipCid),
);

export const getUploadInProgress = selectUploadsOfTip('requested');

export const getUploadInError = selectUploadsOfTip('error');

export const getFinishedUploadsForTip = selectUploadsOfTip('uploaded');

/**
 * A function declaration, because the constants above call it while the module loads. It must also
 * run after `getCurrentUploadsForTip` is set.
 */
function selectUploadsOfTip(status: TipUpload['status']) {
  return createSelector([getCurrentUploadsForTip], (uploads) => uploads.filter((upload) => upload.status === status));
}
