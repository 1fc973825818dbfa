import { useEffect } from 'react';
import { disableFullScreen, openFullScreen } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';

/** Full screen opens when `isWanted` turns true, and ends when it turns false or the component goes. */
export function useFullScreenWhile(isWanted: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isWanted) return;
    dispatch(openFullScreen());
    return () => dispatch(disableFullScreen());
  }, [dispatch, isWanted]);
}
