/*
 * Fetches the reactions to a tip and feeds them to the sheet, filtered by the chosen tab.
 * `useReactions` owns the request and reduces it to one value: loading, failed, or the list. The
 * component derives the counts, the rows and the sheet's state from that value, so they cannot
 * disagree. The tip's metrics are refreshed alongside, without waiting for them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { getRightProfileId } from '#/models/profile/selectors';
import { MOODS, type TipReaction } from '#/models/tips/moods/moods';
import { getTipById } from '#/models/tips/tipsSelectors';
import type { Id } from '#/models/types';
import { getUserDisplayName } from '#/models/user/displayNames';
import { fireAndForget } from '#/services/request/fireAndForget';
import { fetchUsersReactions } from '#/services/tips/actions';
import { fetchTipMetrics } from '#/services/tips/moods/actions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ReactionsHeaderTips, type ReactionsTab } from './ReactionsHeaderTips';
import { ReactionsSheet } from './ReactionsSheet';

/** Loads and lists who has reacted to a tip, with a tab for each mood. */
export function ReactionsWrapperTips({ contentId: tipId, onClose }: { contentId: Id; onClose: () => void }) {
  const t = useTranslation();
  const { outcome, retry } = useReactions(tipId, onClose);
  const [activeTab, setActiveTab] = useState<ReactionsTab>('all');
  // The two string states stand for no list yet, so the counts and rows below are computed from an
  // empty one.
  const reactions = typeof outcome === 'string' ? EMPTY_LIST : outcome;
  // The other count is the remainder: 5 reactions with 3 likes give 2 usefulls. A third mood would
  // be counted as usefull there.
  const nbOfLikes = reactions.filter(({ type }) => type === MOODS.LIKE).length;
  // Only the rows follow the tab. The counts use the full list, so the tabs keep their numbers
  // when one is chosen.
  const rows = reactions
    .filter(({ type }) => activeTab === 'all' || activeTab === `${type}s`)
    .map(({ _userId, type, user }) => ({ value: _userId, label: getUserDisplayName(user), type, user }));

  return (
    <ReactionsSheet
      label={t('global-user:tips.headerReactions.title', { nbOfReactions: reactions.length })}
      usersReactions={rows}
      header={
        <ReactionsHeaderTips
          nbOfLikes={nbOfLikes}
          nbOfUsefulls={reactions.length - nbOfLikes}
          activeTab={activeTab}
          onMetricPress={setActiveTab}
        />
      }
      isLoading={outcome === 'loading'}
      onRetry={outcome === 'failed' ? retry : undefined}
      onClose={onClose}
    />
  );
}

/** When there are none, it says so and closes. */
function useReactions(tipId: Id, onClose: () => void) {
  const dispatch = useAppDispatch();
  // The tip may not be in the store. Its metrics are then not requested, but the reactions still
  // are, as they need just the id. If `tipCid` turns up later, the effect runs again.
  const tipCid = useAppSelector((state) => getTipById(state, tipId)?.cid);
  const creatorId = useAppSelector((state) => getRightProfileId(state, getTipById(state, tipId)?._creatorId ?? ''));
  const [outcome, setOutcome] = useState<readonly TipReaction[] | 'loading' | 'failed'>('loading');
  // Its value has no meaning beyond being a dependency of the effect: raising it repeats the
  // request.
  const [attempt, setAttempt] = useState(0);
  // Callers may pass a new `onClose` on each render. As an effect event it is called in its latest
  // form without being a dependency, so a parent's render does not restart the request.
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (tipCid) fireAndForget(dispatch(fetchTipMetrics({ tipCid, creatorId })));
    const request = dispatch(fetchUsersReactions({ tipId })).subscribe({
      next({ body }) {
        // A missing body counts as an empty one. The state stays at loading in that case, since
        // the closing is expected to unmount the sheet.
        if (body?.length) return setOutcome(body);
        toast({ type: TOAST_TYPE.INFO, text: translate('global-user:tips.noReactions') });
        close();
      },
      error: () => setOutcome('failed'),
    });
    // Drops the pending answer on unmount or before a new request, so a late response for an
    // earlier tip cannot overwrite the current one.
    return () => request.unsubscribe();
  }, [tipId, tipCid, creatorId, attempt, dispatch]);

  const retry = () => {
    // Replaces the failure message with the spinner at once, in the same render that triggers the
    // new request.
    setOutcome('loading');
    setAttempt(attempt + 1);
  };
  return { outcome, retry };
}
