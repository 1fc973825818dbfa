import { useState } from 'react';
import type { Notion } from '#/models/chapters/chapter';
import { hasPlayableMedium } from '#/models/chapters/playableMedia';
import { isOnline } from '#/services/content/isOnline';

/**
 * Holds the learner on a video or a podcast that must be played to its end the first time. One that is missing, or that
 * will not play although the network is there, holds nobody.
 */
export function useMustViewMedia(page: Notion | undefined, index: number, isChapterRead: boolean) {
  const [visitedMedias, setVisitedMedias] = useState<readonly number[]>([]);
  const [warnedAt, setWarnedAt] = useState<number>();
  if (warnedAt !== undefined && warnedAt !== index) setWarnedAt(undefined);

  const mustBeViewed = Boolean(page?.mustViewMediaContentFirstTime) && hasPlayableMedium(page);
  const isBlocked = mustBeViewed && !isChapterRead && !visitedMedias.includes(index);
  const release = () => setVisitedMedias((visited) => [...visited, index]);
  return {
    isBlocked,
    showsWarning: isBlocked && warnedAt !== index,
    hideWarning: () => setWarnedAt(index),
    onMediaEnd: release,
    onMediaUnplayable: () => void isOnline().then((isSo) => isSo && release()),
  };
}
