import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDesktop } from '#/models/app-context/screenSelectors';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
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
  return <TipsVerticalCardWrappedHorizontalList tips={tips} design={design} contentContainerStyle={styles.content} />;
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: white },
  content: { paddingTop: 12, paddingBottom: 88 },
});

/** The last cards can be scrolled clear of the button that creates a tip. */
export const tipsListContentStyle = styles.content;
