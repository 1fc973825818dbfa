import { defer, EMPTY, forkJoin, map, merge, mergeMap, type Observable, of, retry, timer } from 'rxjs';
import { getLocalFileUrlFromName } from '#/models/offline/localPaths';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { createTipAsset } from '#/models/tips/tipFactories';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { getTipAssets } from '#/models/tips/video/videoData';
import { getFileNameFromUrl, getPathFileName } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import { moveFileToFileDir } from '#/services/offline/fileOperations';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { tipsSetAssetFile } from '../editing/localActions';

/** A recorded or imported file, with its length in milliseconds. */
export type VideoData = { readonly url: string; readonly duration: number };

/** Where the asset's file belongs. The document folder may have moved since its path was stored. */
export const getStoredFile = ({ localUrl }: TipAsset) => (localUrl ? getLocalFileUrlFromName(localUrl) : undefined);

/** False for a tip without assets. */
export const checkIfAllTipsAssetsAreLocal = (tip?: Tip): Observable<boolean> =>
  defer(() => findMissingAssets(tip)).pipe(map((missing) => getTipAssets(tip).length > 0 && missing.length === 0));

/** Takes the file into the document folder. */
export const createLocalAssetFromVideoData = ({ url, duration }: VideoData): Observable<TipAsset> =>
  moveFileToFileDir(url).pipe(map((localUrl) => createTipAsset({ localUrl, duration })));

export const createLocalAssetsFromMultipleVideoData = (videos: readonly VideoData[]): Observable<TipAsset[]> =>
  videos.length > 0 ? forkJoin(videos.map(createLocalAssetFromVideoData)) : of([]);

/** Yields true once the file is stored and the tip knows it. Nothing, when the tip is gone by then. */
export const downloadTipsAssetToLocal =
  (tip: Tip, asset: TipAsset): Thunk<Observable<true>> =>
  (dispatch, getState) => {
    const isStillCurrent = watchSession(getState);
    return defer(() => download(asset.url)).pipe(
      mergeMap((localUrl) => {
        if (!isStillCurrent() || !getCurrentEditedTip(getState(), tip.cid)) return EMPTY;
        dispatch(tipsSetAssetFile({ tipCid: tip.cid, assetCid: asset.cid, localUrl }));
        return of(true as const);
      }),
    );
  };

/**
 * Fetches what is missing on the device, and yields the progress in percent. It tries until it has everything, ever less
 * often.
 */
export const downloadTipsAssetsToLocal =
  (tip?: Tip): Thunk<Observable<number>> =>
  (dispatch, getState) => {
    const isStillCurrent = watchSession(getState);
    const fetchAsset = (asset: TipAsset) =>
      defer(() => (isStillCurrent() && tip ? dispatch(downloadTipsAssetToLocal(tip, asset)) : EMPTY)).pipe(
        retry({
          delay: (_, attempt) => timer(Math.min(FIRST_RETRY_DELAY_MS * 2 ** (attempt - 1), LONGEST_RETRY_DELAY_MS)),
        }),
      );
    return defer(() => findMissingAssets(tip)).pipe(
      map((missing) => missing.filter(({ url }) => url)),
      mergeMap((missing) =>
        missing.length > 0
          ? merge(...missing.map(fetchAsset)).pipe(map((_, index) => Math.round(((index + 1) / missing.length) * 100)))
          : of(100),
      ),
    );
  };

const FIRST_RETRY_DELAY_MS = 2000;
const LONGEST_RETRY_DELAY_MS = 60_000;

/** A file takes its place only when it is whole: one that is there counts as stored. */
async function download(url = ''): Promise<string> {
  const path = getLocalFileUrlFromName(toFileName(url));
  // The server's list of tips knows nothing of the files that were fetched before.
  if (await fileSystem.exists(path)) return path;
  const partial = `${path}.part`;
  const answer = await fileSystem.download(url, partial);
  if (!answer || answer.status >= 300) {
    await fileSystem.delete(partial);
    throw new Error(`A video could not be downloaded: ${answer?.status}`);
  }
  await fileSystem.move(partial, path);
  return path;
}

/** An encoded slash must not lead to another folder. */
const toFileName = (url: string) => {
  const [address = ''] = url.split(/[?#]/);
  return encodeURIComponent(getPathFileName(decodeURIComponent(getFileNameFromUrl(address))));
};

async function findMissingAssets(tip?: Tip): Promise<TipAsset[]> {
  const assets = getTipAssets(tip);
  const isThere = await Promise.all(
    assets.map((asset) => {
      const path = getStoredFile(asset);
      return path !== undefined && fileSystem.exists(path);
    }),
  );
  return assets.filter((_, index) => !isThere[index]);
}
