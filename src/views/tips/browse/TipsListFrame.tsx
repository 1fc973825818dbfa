import Lightbulb from 'lucide-react-native/icons/lightbulb';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { lineIcon } from '#/views/components/icons/icon';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsVerticalCardWrappedHorizontalList } from '../cards/TipsVerticalCardWrappedHorizontalList';

/** White: a card on a desktop, the whole screen elsewhere. */
export function TipsListFrame({ children }: { children: ReactNode }) {
  const isCard = useAppSelector(isDesktop);
  return (
    <DesktopLayout>
      <View style={[styles.frame, isCard && desktopCardStyle]}>{children}</View>
    </DesktopLayout>
  );
}

export function TipsGrid({ tips }: { tips: readonly Tip[] }) {
  const design = useDesign();
  if (tips.length === 0) return <NoTips />;
  return <TipsVerticalCardWrappedHorizontalList tips={tips} design={design} contentContainerStyle={styles.content} />;
}

export function NoTips() {
  const t = useTranslation();
  return (
    <View style={styles.nothing}>
      <UnlessMissing needs={['tips']}>
        <ErrorContent Illustration={TipIcon} imageStyle={styles.icon} text={t('global-user:tips.noTips')} />
      </UnlessMissing>
    </View>
  );
}

const TipIcon = lineIcon(Lightbulb, { strokeWidth: 1.5 });

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: white },
  content: { paddingTop: 12, paddingBottom: 88 },
  nothing: { paddingVertical: 60 },
  icon: { width: 44, height: 44 },
});

/** The last cards can be scrolled clear of the button that creates a tip. */
export const tipsListContentStyle = styles.content;
