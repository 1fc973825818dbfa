import type { UploadType } from '#/models/tips/tipsEnums';
import {
  CREATE_TIP_FILE_UPLOAD,
  TIP_START_UPLOAD,
  TIP_UPLOAD_PROGRESS,
  TIP_UPLOAD_REJECTED,
  TIP_UPLOAD_RESOLVED,
} from '#/store/ActionTypes';

type NewUpload = { filePath: string; assetCid?: string; tipCid: string; uploadType: UploadType };
type OfFile = { sourceFilePath: string };

export const createTipsFileUpload = ({ filePath, assetCid, tipCid, uploadType }: NewUpload) =>
  ({ type: CREATE_TIP_FILE_UPLOAD, data: { sourceFilePath: filePath, tipCid, assetCid, type: uploadType } }) as const;

export const tipStartFileUpload = (data: OfFile) => ({ type: TIP_START_UPLOAD, data }) as const;

export const tipFileUploadProgress = (data: OfFile & { progress: number }) =>
  ({ type: TIP_UPLOAD_PROGRESS, data }) as const;

export const tipFileUploadSuccess = (data: OfFile & { finalUrl: string }) =>
  ({ type: TIP_UPLOAD_RESOLVED, data }) as const;

export const tipFileUploadError = (data: OfFile & { error?: string | number }) =>
  ({ type: TIP_UPLOAD_REJECTED, data }) as const;
