import { useState } from 'react';
import type { Notion } from '#/models/chapters/chapter';

/** Holds the learner on a video or a podcast that must be played to its end the first time. */
export function useMustViewMedia(page: Notion | undefined, index: number, isChapterRead: boolean) {
  const [visitedMedias, setVisitedMedias] = useState<readonly number[]>([]);
  const [warnedAt, setWarnedAt] = useState<number>();
  if (warnedAt !== undefined && warnedAt !== index) setWarnedAt(undefined);

  const mustBeViewed =
    (page?.type === 'video' || page?.type === 'podcast') && Boolean(page.mustViewMediaContentFirstTime);
  const isBlocked = mustBeViewed && !isChapterRead && !visitedMedias.includes(index);
  return {
    isBlocked,
    showsWarning: isBlocked && warnedAt !== index,
    hideWarning: () => setWarnedAt(index),
    onMediaEnd: () => setVisitedMedias((visited) => [...visited, index]),
  };
}
