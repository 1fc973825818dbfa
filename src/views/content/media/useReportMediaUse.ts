import { useEffect } from 'react';
import { changeIsUsingMedia } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';

/** While something plays the learner is not idle, and background sounds keep quiet. */
export function useReportMediaUse(isPlaying: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isPlaying) return;
    playingCount += 1;
    dispatch(changeIsUsingMedia(true));
    return () => {
      playingCount -= 1;
      dispatch(changeIsUsingMedia(playingCount > 0));
    };
  }, [dispatch, isPlaying]);
}

/** A text may hold several players. */
let playingCount = 0;
