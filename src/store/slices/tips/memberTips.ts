import { filterMap, indexBy, mapValues, omitKeys } from '#/models/helpers/collections';
import { isDraftTips } from '#/models/tips/editing/editList';
import { rebaseTip } from '#/models/tips/editing/rebaseTip';
import {
  getConfirmedTip,
  getCoverStillOnDevice,
  getTipWithUploadedFile,
  isCoverOf,
  isDataUrl,
  mapTipAssets,
  withFilesOf,
} from '#/models/tips/editing/tipFiles';
import type { TipsMoodAction } from '#/models/tips/moods/moods';
import type { Tip, TipMetrics, TipsByCid, TipUpload } from '#/models/tips/tip';
import { TIPS_STATUS, TIPS_VALIDATION_STATUS, type TipsValidationStatus, UPLOAD_TYPES } from '#/models/tips/tipsEnums';
import type { FramesByAssetCid, TipAsset } from '#/models/tips/video/tipVideo';
import type { ById } from '#/models/types';
import {
  CREATE_OR_UPDATE_TIP,
  CREATE_TIP_FILE_UPLOAD,
  CREATE_TIP_LOCAL,
  DELETE_MULTIPLE_TIP_LOCAL,
  DELETE_TIP,
  FETCH_DELETED_TIPS,
  FETCH_EDIT_TIPS,
  FETCH_TIP_METRICS_FROM_ACTION,
  KEEP_MEMBER_TIP,
  LOGOUT,
  PUBLISH_TIP,
  RESTORE_DELETED_TIPS,
  TIP_ASSET_SET_FILE,
  TIP_ASSET_SET_FRAMES,
  TIP_START_UPLOAD,
  TIP_UPLOAD_PROGRESS,
  TIP_UPLOAD_REJECTED,
  TIP_UPLOAD_RESOLVED,
  UNPUBLISH_TIP,
  UPDATE_TIP_LOCAL,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { type AskedWith, withLaterChanges } from '../records';
import { patchTip } from './patchTip';

/** The tips that the member writes. They stay through a change of organisation. */
export type MemberTipsState = {
  /** As the server has them. */
  readonly tips: TipsByCid;
  /** Created or changed on the device, and not yet confirmed. */
  readonly tempTips: TipsByCid;
  /** Deleted here after their publication was asked for: the server may have them, or get them yet. */
  readonly tipsToDelete: TipsByCid;
  /** By the path of their file. */
  readonly uploads: Readonly<Record<string, TipUpload>>;
  readonly frames: FramesByAssetCid;
  readonly fetchEditTipsLoading: boolean;
  readonly deletedTips: ById<Tip>;
  readonly deletedTipsStatus: 'loading' | 'success' | 'loading-error' | null;
  readonly restoreTipsStatus: 'updating' | 'update-success' | 'update-error' | null;
};

type Action =
  | { type: typeof KEEP_MEMBER_TIP; tip: Tip }
  | { type: typeof CREATE_TIP_LOCAL | typeof UPDATE_TIP_LOCAL; tip: Tip }
  | { type: typeof DELETE_MULTIPLE_TIP_LOCAL; tipsIds: readonly string[] }
  | RequestActions<typeof FETCH_EDIT_TIPS, readonly Tip[], AskedWith<Tip>>
  | RequestActions<typeof FETCH_DELETED_TIPS, readonly Tip[]>
  | RequestActions<typeof RESTORE_DELETED_TIPS, readonly Tip[]>
  | SuccessAction<typeof CREATE_OR_UPDATE_TIP, Tip, Tip>
  | SuccessAction<typeof DELETE_TIP | typeof PUBLISH_TIP | typeof UNPUBLISH_TIP, unknown, Tip>
  | SuccessAction<typeof FETCH_TIP_METRICS_FROM_ACTION, TipMetrics, TipsMoodAction>
  | UploadAction<typeof CREATE_TIP_FILE_UPLOAD, Pick<TipUpload, 'tipCid' | 'assetCid' | 'type'>>
  | UploadAction<typeof TIP_START_UPLOAD>
  | UploadAction<typeof TIP_UPLOAD_PROGRESS, { progress: number }>
  | UploadAction<typeof TIP_UPLOAD_RESOLVED, { finalUrl: string }>
  | UploadAction<typeof TIP_UPLOAD_REJECTED, { error?: string | number }>
  | { type: typeof TIP_ASSET_SET_FILE; data: AssetFile }
  | { type: typeof TIP_ASSET_SET_FRAMES; data: { asset: TipAsset; frames?: readonly string[] } }
  | RehydrateAction<'memberTips', MemberTipsState>
  | LogoutAction;

type AssetFile = { tipCid: string; assetCid: string; localUrl: string };

type UploadAction<Type, Data = unknown> = { type: Type; data: Data & { sourceFilePath: string } };

const initialState: MemberTipsState = {
  tips: {},
  tempTips: {},
  tipsToDelete: {},
  uploads: {},
  frames: {},
  fetchEditTipsLoading: false,
  deletedTips: {},
  deletedTipsStatus: null,
  restoreTipsStatus: null,
};

const REQUESTED = { progress: 0, error: null, status: 'requested' } as const;

export function memberTipsReducer(state = initialState, action: Action): MemberTipsState {
  switch (action.type) {
    case CREATE_TIP_LOCAL:
      return withLocalTip(state, action.tip);
    case UPDATE_TIP_LOCAL: {
      const cover = getCoverStillOnDevice(action.tip);
      const isReplaced = ({ tipCid, type, sourceFilePath }: TipUpload) =>
        tipCid === action.tip.cid && type === UPLOAD_TYPES.NOTION_IMAGE && sourceFilePath !== cover;
      return withLocalTip(withoutWaitingUploads(state, isReplaced), { ...action.tip, localUpdatedAt: Date.now() });
    }
    case KEEP_MEMBER_TIP:
      return withServerCopies(state, { ...state.tips, ...toOwnTips([action.tip]) });
    case DELETE_MULTIPLE_TIP_LOCAL: {
      const tempTips = omitKeys(state.tempTips, action.tipsIds);
      const next = withoutWaitingUploads(state, ({ tipCid }) => action.tipsIds.includes(tipCid));
      if (tempTips === state.tempTips) return next;
      // Of a tip that is online already, only the later change is dropped.
      const isUnderWay = ({ cid, _canBePublished }: Tip) =>
        _canBePublished && !(cid in tempTips) && state.tips[cid]?.status !== TIPS_STATUS.COMPLETED;
      return { ...next, tempTips, tipsToDelete: { ...state.tipsToDelete, ...filterMap(state.tempTips, isUnderWay) } };
    }
    case resolve(CREATE_OR_UPDATE_TIP):
      return confirmTip(state, action.originalData, action.payload);

    case FETCH_EDIT_TIPS:
      return { ...state, fetchEditTipsLoading: true };
    case resolve(FETCH_EDIT_TIPS): {
      const tips = withLaterChanges(toOwnTips(action.payload), state.tips, action.originalData);
      return { ...withServerCopies(state, tips), fetchEditTipsLoading: false };
    }
    case reject(FETCH_EDIT_TIPS):
      return { ...state, fetchEditTipsLoading: false };

    case resolve(FETCH_TIP_METRICS_FROM_ACTION):
      return patchTip(state, action.originalData.tipsCid, { metrics: action.payload });
    case resolve(PUBLISH_TIP):
      return setValidation(state, action.originalData, TIPS_VALIDATION_STATUS.VALIDATED);
    case resolve(UNPUBLISH_TIP):
      return setValidation(state, action.originalData, TIPS_VALIDATION_STATUS.REFUSED);
    case resolve(DELETE_TIP): {
      const { cid } = action.originalData;
      const tips = omitKeys(state.tips, [cid]);
      const tipsToDelete = omitKeys(state.tipsToDelete, [cid]);
      const uploads = filterMap(state.uploads, ({ tipCid }) => tipCid !== cid);
      const isUnchanged = tips === state.tips && tipsToDelete === state.tipsToDelete && uploads === state.uploads;
      return isUnchanged ? state : { ...state, tips, tipsToDelete, uploads };
    }

    case FETCH_DELETED_TIPS:
      return { ...state, deletedTipsStatus: 'loading' };
    case resolve(FETCH_DELETED_TIPS):
      return { ...state, deletedTips: indexBy(action.payload, '_id'), deletedTipsStatus: 'success' };
    case reject(FETCH_DELETED_TIPS):
      return { ...state, deletedTipsStatus: 'loading-error' };
    case RESTORE_DELETED_TIPS:
      return { ...state, restoreTipsStatus: 'updating' };
    case resolve(RESTORE_DELETED_TIPS):
      return {
        ...state,
        tips: { ...state.tips, ...toOwnTips(action.payload) },
        restoreTipsStatus: 'update-success',
      };
    case reject(RESTORE_DELETED_TIPS):
      return { ...state, restoreTipsStatus: 'update-error' };

    case CREATE_TIP_FILE_UPLOAD:
      return withUpload(state, { ...action.data, ...REQUESTED });
    case TIP_START_UPLOAD:
      return patchUpload(state, action.data.sourceFilePath, REQUESTED);
    case TIP_UPLOAD_PROGRESS:
      return patchUpload(state, action.data.sourceFilePath, { progress: action.data.progress });
    case TIP_UPLOAD_REJECTED:
      return patchUpload(state, action.data.sourceFilePath, {
        error: String(action.data.error || 500),
        status: 'error',
      });
    case TIP_UPLOAD_RESOLVED:
      return finishUpload(state, action.data.sourceFilePath, action.data.finalUrl);
    case TIP_ASSET_SET_FILE:
      return setAssetFile(state, action.data);
    case TIP_ASSET_SET_FRAMES:
      return setFrames(state, action.data.asset.cid, action.data.frames);

    case REHYDRATE:
      return action.payload.memberTips ? { ...initialState, ...action.payload.memberTips } : state;
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

const toOwnTips = (received: readonly Tip[]): TipsByCid => indexBy(received.map(toOwnTip), 'cid');

/**
 * A change of a published tip goes out without another "Publish", whatever device the first one was pressed on. One that
 * was refused waits for it.
 */
const toOwnTip = (tip: Tip): Tip => ({
  ...tip,
  _canBePublished: !isDraftTips(tip) && tip.validationStatus !== TIPS_VALIDATION_STATUS.REFUSED,
});

/** What is being edited keeps its changes, and gets those that were made elsewhere. */
function withServerCopies(state: MemberTipsState, received: TipsByCid): MemberTipsState {
  const tips = mapValues(received, (tip) => {
    const stored = state.tips[tip.cid];
    return stored && stored !== tip ? withFilesOf(stored, tip) : tip;
  });
  const tempTips = mapValues(state.tempTips, (local) => {
    const [base, fetched] = [state.tips[local.cid], tips[local.cid]];
    return base && fetched && fetched !== base ? rebaseTip(local, base, fetched) : local;
  });
  return { ...state, tips, tempTips };
}

function setValidation(state: MemberTipsState, { cid }: Tip, validationStatus: TipsValidationStatus) {
  const tip = state.tips[cid];
  return tip ? withServerCopies(state, { ...state.tips, [cid]: toOwnTip({ ...tip, validationStatus }) }) : state;
}

function confirmTip(state: MemberTipsState, sent: Tip, answer: Tip): MemberTipsState {
  const { cid } = answer;
  const isOutdated = (upload: TipUpload) => upload.isAwaited && upload.tipCid === cid && !isCoverOf(sent, upload);
  const confirmed = {
    ...state,
    uploads: filterMap(state.uploads, (upload) => !isOutdated(upload)),
    tips: { ...state.tips, [cid]: toOwnTip(getConfirmedTip(sent, answer)) },
    tempTips: state.tempTips[cid] === sent ? omitKeys(state.tempTips, [cid]) : state.tempTips,
  };
  const cover = getCoverStillOnDevice(sent);
  return cover ? patchUpload(confirmed, cover, { isAwaited: true }) : confirmed;
}

function finishUpload(state: MemberTipsState, path: string, finalUrl: string): MemberTipsState {
  const upload = state.uploads[path];
  if (!upload) return state;
  const { isAwaited, ...finished } = upload;
  const next = isDataUrl(path)
    ? { ...state, uploads: omitKeys(state.uploads, [path]) }
    : withUpload(state, { ...finished, progress: 100, status: 'uploaded' });

  const tip = state.tempTips[upload.tipCid] ?? (isAwaited ? state.tips[upload.tipCid] : undefined);
  const changed = tip && getTipWithUploadedFile(tip, upload, finalUrl);
  return changed && changed !== tip ? withLocalTip(next, changed) : next;
}

/** A published tip still needs the cover that it awaits, whatever becomes of its local copy. */
function withoutWaitingUploads(state: MemberTipsState, isDropped: (upload: TipUpload) => boolean): MemberTipsState {
  const uploads = filterMap(
    state.uploads,
    (upload) => upload.isAwaited || upload.status === 'uploaded' || !isDropped(upload),
  );
  return uploads === state.uploads ? state : { ...state, uploads };
}

/** A file on this device is no change of the tip: it makes no local copy, which would hide what the server sends. */
function setAssetFile(state: MemberTipsState, { tipCid, assetCid, localUrl }: AssetFile): MemberTipsState {
  const home = state.tempTips[tipCid] ? 'tempTips' : 'tips';
  const tip = state[home][tipCid];
  if (!tip) return state;
  const stored = mapTipAssets(tip, (asset) => (asset.cid === assetCid ? { ...asset, localUrl } : asset));
  return { ...state, [home]: { ...state[home], [tipCid]: stored } };
}

function setFrames(state: MemberTipsState, assetCid: string, list: readonly string[] | undefined): MemberTipsState {
  const frames = list ? { ...state.frames, [assetCid]: list } : omitKeys(state.frames, [assetCid]);
  return frames === state.frames ? state : { ...state, frames };
}

function patchUpload(state: MemberTipsState, path: string, fields: Partial<TipUpload>): MemberTipsState {
  const upload = state.uploads[path];
  return upload ? withUpload(state, { ...upload, ...fields }) : state;
}

const withUpload = (state: MemberTipsState, upload: TipUpload): MemberTipsState => ({
  ...state,
  uploads: { ...state.uploads, [upload.sourceFilePath]: upload },
});

const withLocalTip = (state: MemberTipsState, tip: Tip): MemberTipsState => ({
  ...state,
  tempTips: { ...state.tempTips, [tip.cid]: tip },
});
