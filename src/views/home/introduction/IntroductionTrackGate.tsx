import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { getIntroductionGate } from '#/models/home/introductionGate';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import { useAppSelector } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { IntroductionTrackPage } from './IntroductionTrackPage';

/** Holds a newcomer on the compulsory introduction, if there is one, until it is done. */
export function IntroductionTrackGate({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const gate = useAppSelector(getIntroductionGate);
  const awaitsProgress = useAwaitsFirstProgress();

  if (gate === 'open') return children;
  if (gate !== 'loading' && !awaitsProgress) return <IntroductionTrackPage track={gate} />;
  return (
    <View role="progressbar" aria-label={t('global-user:loading')} style={styles.loader}>
      <GridSpinner size={65} color={mainColor} />
    </View>
  );
}

/**
 * Until it has come, whoever has done the introduction looks like a newcomer. Whoever has begun it on this device goes
 * on with it meanwhile. Only one try is waited for: the introduction's own page makes others.
 */
function useAwaitsFirstProgress() {
  const firstFetch = useAppSelector((state) => state.lessonsActive.firstFetch);
  const hasProgress = useAppSelector((state) => !isEmpty(selectAllActiveLessons(state)));
  const [hasEnded, setHasEnded] = useState(false);
  if (!hasEnded && (firstFetch === 'done' || firstFetch === 'failed')) setHasEnded(true);
  return firstFetch === 'running' && !hasEnded && !hasProgress;
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: white },
});
