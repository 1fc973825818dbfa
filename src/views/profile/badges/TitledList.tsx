import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import { useDesign } from '#/views/components/theme/useDesign';

export type ListTitle = { title?: string; subtitle?: string; hideShowMore?: boolean; onShowMorePress?: () => void };

type Props = ListTitle & { count: number; maxNbrOfItems?: number; children: ReactNode };

/** A title over the first items of a list, with a link that counts those that are left out. */
export function TitledList({
  title,
  subtitle,
  hideShowMore,
  onShowMorePress,
  count,
  maxNbrOfItems = count,
  children,
}: Props) {
  const { mainColor } = useDesign();
  const remaining = Math.max(0, count - maxNbrOfItems);
  return (
    <View style={styles.section}>
      <TitleWithShowMore
        {...{ title, subtitle, onShowMorePress }}
        barColor={mainColor}
        showMoreBtnTextColor={mainColor}
        nbrOfRemainingItems={remaining}
        hideShowMore={hideShowMore || remaining === 0}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
