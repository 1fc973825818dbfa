import type { Video } from '#/models/chapters/pageContents';
import { locateInParts, toAssetTime } from '#/models/tips/video/positions';
import { getTotalDuration } from '#/models/tips/video/timelineParts';
import type { TipTimelinePart } from '#/models/tips/video/tipVideo';
import type { Maybe } from '#/models/types';

// A lesson's video. Its timeline, where it has one, is that of a video tip, and follows the same rules.

export const getVideoUrl = (video?: Video, token?: Maybe<string>) =>
  video?.type === 'libcast' && video.value && token
    ? `${video.value}?access_token=${encodeURIComponent(token)}`
    : video?.value;

export const getVideoRatio = (video?: Video) => video?.ratio ?? undefined;

export const getVideoMetadata = (video?: Video) => video?.videoMetaData;

export const getVideoOverlays = (video?: Video) => getVideoMetadata(video)?.overlays;

export const getVideoTimeline = (video?: Video) => getVideoMetadata(video)?.timeline;

export const getVideoAssets = (video?: Video) => getVideoMetadata(video)?.assets;

export function getVideoDuration(video?: Video) {
  const stated = getVideoMetadata(video)?.duration;
  return typeof stated === 'number' ? stated : getTotalDuration(getVideoTimeline(video));
}

export const getVideoAsset = (video: Video | undefined, cid: string | undefined) =>
  getVideoAssets(video)?.find((asset) => asset.cid === cid);

export const getVideoAssetFromTimelinePart = (video?: Video, part?: TipTimelinePart) =>
  part && getVideoAsset(video, part.assetId);

export const getVideoAssetIndexAtPos = (video?: Video, pos = 0) => locateInParts(getVideoTimeline(video), pos)?.index;

export const getAssetIndexAtPos = getVideoAssetIndexAtPos;

export const getTimeBeforeAssetAtPos = (video?: Video, pos = 0) => locateInParts(getVideoTimeline(video), pos)?.start;

export function getVideoAssetPositionAtPos(video?: Video, pos = 0) {
  const place = locateInParts(getVideoTimeline(video), pos);
  return place && toAssetTime(place, pos);
}
