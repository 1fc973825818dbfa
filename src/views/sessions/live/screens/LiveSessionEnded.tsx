/*
 * Closes a live session with the number of participants and the best three places. Both come from
 * one call to getLiveSessionRankings, made without a limit so that this screen does not cap the
 * count. Desktop screens get wider spacing and a button that calls onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { getLiveSessionRankings } from '#/models/sessions/live/rankings';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import type { SessionScreenProps } from '../../useSession';
import { LiveRankingTopThree } from '../ranking/LiveRankingTopThree';

/** The last screen of the presenter, and of who comes after the end. Where it has no button, the header's cross and the remote lead out. */
export function LiveSessionEnded({
  liveSession,
  design,
  onClose,
}: SessionScreenProps<'liveSession'> & { onClose: () => void }) {
  const t = useTranslation();
  const isWide = useAppSelector(isDesktop);
  const { rankings, rankingsTop } = getLiveSessionRankings(liveSession);
  // The plural starts at two, so 0 and 1 both take the singular text.
  const participants = t(rankings.length > 1 ? 'global-user:live.participant_plural' : 'global-user:live.participant');

  // With an empty ranking the top three render nothing, and the title and a count of 0 remain.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={[styles.screen, isWide && styles.spread]}>
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} style={[styles.title, { color: design.mainColor }]}>
          {t('global-user:live.finish.sessionEnded')}
        </Text>
        <Text style={styles.count}>{`${rankings.length} ${participants}`}</Text>
      </View>
      <LiveRankingTopThree design={design} rankingsTop={rankingsTop} />
      {isWide && <RoundedButton look="primary" size="large" text={t('global-user:live.quit')} onPress={onClose} />}
    </ScrollView>
  );
}

/**
 * On desktop, spread replaces the centring of screen because it comes later in the style array.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, justifyContent: 'center', gap: 24, padding: 24 },
  spread: { justifyContent: 'space-evenly' },
  texts: { gap: 8 },
  title: { fontSize: 22, fontWeight: 'bold', textAlign: 'center' },
  count: { fontSize: 16, textAlign: 'center', color: darkGrey500 },
});
