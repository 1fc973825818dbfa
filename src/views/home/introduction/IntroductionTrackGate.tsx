import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getIntroductionGate } from '#/models/home/introductionGate';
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

  if (gate === 'open') return children;
  if (gate !== 'loading') return <IntroductionTrackPage track={gate} />;
  return (
    <View role="progressbar" aria-label={t('global-user:loading')} style={styles.loader}>
      <GridSpinner size={65} color={mainColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: white },
});
