import { getAssetUrl } from '#/models/tips/video/videoData';
import type { Maybe } from '#/models/types';
import { getVideoAssetFromTimelinePart, getVideoTimeline } from '#/models/video/videoRecord';
import type { Notion } from './chapter';
import { getNotionAudioUrl, getNotionFirstVideo } from './notions';

/** The page is a podcast or a video, and its sound or all of its film is there. */
export function hasPlayableMedium(page: Maybe<Notion>): boolean {
  if (page?.type === 'podcast') return Boolean(getNotionAudioUrl(page));
  if (page?.type !== 'video') return false;
  const video = getNotionFirstVideo(page);
  const timeline = getVideoTimeline(video) ?? [];
  const hasFilm =
    timeline.length > 0 && timeline.every((part) => getAssetUrl(getVideoAssetFromTimelinePart(video, part)));
  return Boolean(video?.value) || hasFilm;
}
