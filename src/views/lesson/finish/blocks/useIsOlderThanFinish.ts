import { useEffect } from 'react';
import type { Id } from '#/models/types';
import type { BlockProps } from './blockProps';

/** For the server's figures that were on show at a finish, the lesson that was finished. */
const shownAtFinishOf = new WeakMap<object, Id>();

/** Whether figures from the server lack this attempt. Those of the first visit still do at the next. */
export function useIsOlderThanFinish(
  figures: object | undefined,
  { lesson, isFinishing }: Pick<BlockProps, 'lesson' | 'isFinishing'>,
) {
  useEffect(() => {
    if (isFinishing && figures) shownAtFinishOf.set(figures, lesson._id);
  }, [isFinishing, figures, lesson._id]);

  return isFinishing || (figures !== undefined && shownAtFinishOf.get(figures) === lesson._id);
}
