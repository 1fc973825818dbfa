import { useIsFocused } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import type { Rankings } from '#/models/ranking/score';
import { getUserId } from '#/models/user/selectors';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import type { Load } from '#/views/components/hooks/useLoad';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { RankingItemList } from '../RankingItemList';

/** A tab of the rankings. */
export function RankingSection({ children }: { children: ReactNode }) {
  const { height } = useAppSelector(getWindowDimensions);
  return (
    <Inert when={!useIsFocused()}>
      <View style={[styles.section, height >= 1024 && styles.rounded]}>{children}</View>
    </Inert>
  );
}

/** Stored rows show at once, whatever becomes of the request that refreshes them. */
export function Leaderboard({ rows, load, title }: { rows?: Rankings; load: Load; title?: ReactElement }) {
  const t = useTranslation();
  const design = useDesign();
  const userId = useAppSelector(getUserId);
  const hasProfiles = useAppSelector(areProfilePagesEnabled);

  if (!rows?.length) {
    if (load.hasFailed) return <LoadFailure onRetry={load.retry} />;
    return load.isLoading ? <RankingSpinner /> : <RankingNote text={t('global-user:ranking.noResult')} />;
  }
  return (
    <RankingItemList
      rankings={rows}
      design={design}
      actualUser={{ _id: userId }}
      disableItems={!hasProfiles}
      ListHeaderComponent={title}
      estimatedItemSize={50}
      nestedScrollEnabled
    />
  );
}

export function RankingSpinner() {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <View role="progressbar" aria-label={t('global-user:loading')} style={styles.spinner}>
      <GridSpinner size={60} color={mainColor} />
    </View>
  );
}

export function RankingNote({ text, color = darkGrey300 }: { text: string; color?: string }) {
  return <Text style={[styles.note, { color }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  section: { flex: 1, gap: 8, paddingTop: 2, backgroundColor: white },
  rounded: { borderRadius: 5 },
  spinner: { alignItems: 'center', marginTop: 32 },
  note: { margin: 24, fontSize: 16, textAlign: 'center' },
});
