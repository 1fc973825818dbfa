/*
 * Offers two cards for a contributor, a wide one with the picture at the side and a tall one with
 * everything stacked. Both only arrange the parts and hand them as children to one pressable
 * shell, which owns the press, the hover colour and the shared look. The shell gets its hover
 * state from withHoverEvent, so the cards never deal with it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import type { Author } from '#/models/authors/author';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { elevationStyles } from '#/views/components/theme/elevation';
import { hoverBackground, white } from '#/views/components/theme/palette';
import {
  ContributorCapsulesNumber,
  ContributorImage,
  ContributorName,
  ContributorTipsNumber,
} from './contributorParts';

type Props = {
  contributor: Author;
  /** Without it, a press opens the contributor's profile. */
  onPress?: (contributor: Author) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The default width of 260 leaves 236 inside the padding. The picture takes 64 with its frame and
 * the gap 16, so the text column gets 156, above its minimum of 140.
 */
export function ContributorHorizontalCardItem({ contributor, onPress, style }: Props) {
  return (
    <ContributorPressableCardItem contributor={contributor} onPress={onPress} style={[styles.horizontal, style]}>
      <ContributorImage contributor={contributor} size={60} />
      <View style={styles.column}>
        <ContributorName contributor={contributor} />
        <ContributorCapsulesNumber contributor={contributor} />
        <ContributorTipsNumber contributor={contributor} />
      </View>
    </ContributorPressableCardItem>
  );
}

/**
 * The counters use the short labels here, since this card is only 180 wide by default.
 */
export function ContributorVerticalCardItem({ contributor, onPress, style }: Props) {
  return (
    <ContributorPressableCardItem contributor={contributor} onPress={onPress} style={[styles.vertical, style]}>
      <ContributorImage contributor={contributor} size={50} />
      <ContributorName contributor={contributor} />
      <ContributorCapsulesNumber contributor={contributor} small />
      <ContributorTipsNumber contributor={contributor} small />
    </ContributorPressableCardItem>
  );
}

/**
 * Wrapped once at module level: wrapping during a render would create a new component type each
 * time and remount the card. PressableCard can be used before its declaration because function
 * declarations are hoisted.
 */
const ContributorPressableCardItem = withHoverEvent(PressableCard);

function PressableCard({
  contributor,
  onPress,
  isHover,
  style,
  children,
}: Props & HoverProps & { children: ReactNode }) {
  const dispatch = useAppDispatch();
  // The result is an animated style, which is why the card below must be an Animated.View and not
  // a plain View.
  const hover = useBackgroundAnimation({ trigger: isHover, from: white, to: hoverBackground });
  // A given onPress replaces the navigation, it does not run in addition to it.
  const open = () => (onPress ? onPress(contributor) : dispatch(pushUserProfilePage({ profileId: contributor._id })));
  return (
    <Touchable onPress={open}>
      <Animated.View style={[styles.card, hover, style]}>{children}</Animated.View>
    </Touchable>
  );
}

/**
 * The caller's style is applied after these and after the hover colour, so its width replaces 260
 * or 180, and a background in it would hide the hover effect.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 12, borderRadius: 4, ...elevationStyles.lvl2 },
  horizontal: { width: 260, flexDirection: 'row', gap: 16 },
  vertical: { width: 180, gap: 6 },
  column: { flex: 1, minWidth: 140, gap: 4 },
});
