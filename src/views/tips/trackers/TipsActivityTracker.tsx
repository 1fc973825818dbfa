import { useEffect, useEffectEvent } from 'react';
import type { Id } from '#/models/types';
import { startTipsActivity, suspendUserActivity } from '#/services/activities/actions';
import { useAppDispatch } from '#/store/hooks';

type Props = { tipsId: Id; tipsActiveCid: string };

/** Counts the time for which it is mounted as time spent on the tip. Its props are read once. */
export function TipsActivityTracker({ tipsId, tipsActiveCid }: Props) {
  const dispatch = useAppDispatch();
  const start = useEffectEvent(() => dispatch(startTipsActivity({ tipsId, tipsActiveCid })));

  useEffect(() => {
    start();
    return () => {
      dispatch(suspendUserActivity());
    };
  }, [dispatch]);

  return null;
}
