/*
 * Puts a section title above rows that the caller supplies, and works out how many items the
 * title's link should announce.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TitleWithShowMore } from '../text/SectionTitle';
import { useDesign } from '../theme/useDesign';

export type ListTitle = Pick<
  ComponentProps<typeof TitleWithShowMore>,
  | 'title'
  | 'titleStyle'
  | 'titleContainerStyle'
  | 'TitleComponent'
  | 'subtitle'
  | 'subtitleColor'
  | 'hideShowMore'
  | 'onShowMorePress'
>;

/**
 * `count` is the size of the whole list. The children are drawn as given, so cutting them to
 * `maxNbrOfItems` is up to the caller.
 */
type Props = ListTitle & { count: number; maxNbrOfItems?: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A title over the first items of a list, with a link that counts those that are left out. */
export function TitledList({ hideShowMore, count, maxNbrOfItems = count, style, children, ...title }: Props) {
  const { mainColor } = useDesign();
  // Of 12 items with 5 allowed, 7 remain; 3 with 5 allowed would give -2, hence the floor of 0.
  // Without a maximum nothing remains and the link is hidden.
  const remaining = Math.max(0, count - maxNbrOfItems);
  return (
    <View style={[styles.section, style]}>
      <TitleWithShowMore
        {...title}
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
