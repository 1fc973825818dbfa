import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tap } from 'rxjs';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getRightProfileId } from '#/models/profile/selectors';
import type { Mood, TipReaction } from '#/models/tips/moods/moods';
import { MOODS } from '#/models/tips/moods/moods';
import { getTipById } from '#/models/tips/tipsSelectors';
import type { Id } from '#/models/types';
import { getUserDisplayName } from '#/models/user/displayNames';
import { fireAndForget } from '#/services/request/fireAndForget';
import { fetchUsersReactions } from '#/services/tips/actions';
import { fetchTipMetrics } from '#/services/tips/moods/actions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { MoodDisc } from './MoodDisc';
import { ReactionsSheet } from './ReactionsSheet';

/** Loads and lists who has reacted to a tip, with a tab for each mood. */
export function ReactionsWrapperTips({ contentId: tipId, onClose }: { contentId: Id; onClose: () => void }) {
  const t = useTranslation();
  const reactions = useReactions(tipId, onClose);
  const [mood, setMood] = useState<Mood>();
  const all = reactions ?? [];
  const likes = all.filter(({ type }) => type === MOODS.LIKE).length;
  const counts = { like: likes, usefull: all.length - likes };
  const moods = counts.like > counts.usefull ? [MOODS.LIKE, MOODS.USEFULL] : [MOODS.USEFULL, MOODS.LIKE];
  const title = t('global-user:tips.headerReactions.title', { nbOfReactions: all.length });

  const rows = all
    .filter(({ type }) => !mood || type === mood)
    .map(({ _userId, type, user }) => ({ value: _userId, label: getUserDisplayName(user), type, user }));
  const header = (
    <View role="tablist" style={styles.tabs}>
      <Tab isActive={!mood} text={title} onPress={() => setMood(undefined)} />
      {moods
        .filter((one) => counts[one] > 0)
        .map((one) => (
          <Tab
            key={one}
            mood={one}
            isActive={one === mood}
            text={formatNumberWithUnits({ num: counts[one] })}
            onPress={() => setMood(one)}
          />
        ))}
    </View>
  );
  return (
    <ReactionsSheet label={title} usersReactions={rows} header={header} isLoading={!reactions} onClose={onClose} />
  );
}

function Tab({ mood, text, isActive, onPress }: { mood?: Mood; text: string; isActive: boolean; onPress: () => void }) {
  const { mainColor } = useDesign();
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, isActive && { borderColor: mainColor }]}
    >
      {mood && <MoodDisc mood={mood} size={22} />}
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/** Nothing while they load. When there are none, or they can't be had, it says so and closes. */
function useReactions(tipId: Id, onClose: () => void) {
  const dispatch = useAppDispatch();
  const tipCid = useAppSelector((state) => getTipById(state, tipId)?.cid);
  const creatorId = useAppSelector((state) => getRightProfileId(state, getTipById(state, tipId)?._creatorId ?? ''));
  const [reactions, setReactions] = useState<readonly TipReaction[]>();
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (tipCid) fireAndForget(dispatch(fetchTipMetrics({ tipCid, creatorId })));
    const request = dispatch(fetchUsersReactions({ tipId }))
      .pipe(tap({ error: () => close() }), toastOnFailure())
      .subscribe(({ body }) => {
        if (body?.length) return setReactions(body);
        toast({ type: TOAST_TYPE.INFO, text: translate('global-user:tips.noReactions') });
        close();
      });
    return () => request.unsubscribe();
  }, [tipId, tipCid, creatorId, dispatch]);

  return reactions;
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'stretch', flexDirection: 'row', gap: 20 },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 6, borderBottomWidth: 2, borderColor: 'transparent' },
  text: { fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
});
