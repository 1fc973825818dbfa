import { mergeDeep } from '#/models/helpers/mergeDeep';
import { getLocalFileUrlFromName } from '#/models/offline/localPaths';
import { getFilePathWithPrefix } from '#/platform/storage/filePaths';
import type { Tip, TipUpload } from '../tip';
import { getTipCoverImageUrl } from '../tipContent';
import { createTipIconList } from '../tipFactories';
import { UPLOAD_TYPES } from '../tipsEnums';
import type { TipAsset } from '../video/tipVideo';
import { getTipAssets, withVideoMetaData } from '../video/videoData';

/** The server's answer over the tip that was sent. */
export const getConfirmedTip = (sent: Tip, answer: Tip): Tip => withFilesOf(sent, mergeDeep(sent, answer));

/** The server knows nothing of the files on the device, from which the recordings are still played. */
export function withFilesOf(local: Tip, tip: Tip): Tip {
  const localUrls = new Map(getTipAssets(local).map((asset) => [asset.cid, asset.localUrl]));
  return mapTipAssets(tip, (asset) => {
    const localUrl = localUrls.get(asset.cid);
    return localUrl ? { ...asset, localUrl } : asset;
  });
}

/** The path of the tip's cover, as long as it has no remote address. */
export const getCoverStillOnDevice = (tip: Tip) =>
  getTipCoverImageUrl(tip, 'original', true) ? undefined : getTipCoverImageUrl(tip);

/** Where to show the cover from. An update of the app may have moved its file. */
export function getTipCoverAddress(tip?: Tip) {
  const url = getTipCoverImageUrl(tip);
  return url?.startsWith('file:') ? getFilePathWithPrefix(getLocalFileUrlFromName(url)) : url;
}

/** The tip itself when it no longer has the file. */
export function getTipWithUploadedFile(tip: Tip, upload: TipUpload, url: string): Tip {
  if (upload.type === UPLOAD_TYPES.NOTION_IMAGE) {
    if (!isCoverOf(tip, upload)) return tip;
    const localUrl = isDataUrl(upload.sourceFilePath) ? undefined : upload.sourceFilePath;
    return { ...tip, notion: { ...tip.notion, icons: createTipIconList({ url, localUrl }) } };
  }
  return mapTipAssets(tip, (asset) => (asset.cid === upload.assetCid ? { ...asset, url } : asset));
}

/** A browser has no file to point at: the picture itself stands in the place of its path until it is uploaded. */
export const isDataUrl = (path: string) => path.startsWith('data:');

/** The author may have chosen another cover meanwhile. A published tip no longer knows the path of its own. */
export function isCoverOf(tip: Tip, { sourceFilePath, isAwaited }: TipUpload) {
  const cover = getTipCoverImageUrl(tip);
  return cover === sourceFilePath || (isAwaited && !cover && tip.notion?.icons !== null);
}

/** The tip itself when no asset changes. */
export function mapTipAssets(tip: Tip, change: (asset: TipAsset) => TipAsset): Tip {
  const before = getTipAssets(tip);
  const assets = before.map(change);
  return assets.every((asset, index) => asset === before[index]) ? tip : withVideoMetaData(tip, { assets });
}
