/*
 * Draws a pressable quarter disc fixed to one corner of its parent, with an optional icon.
 * `position` picks an entry of `CORNERS`, whose offsets place both the button and the icon, while
 * its `radius` names the one corner to round.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { IconComponent } from '#/views/components/icons/icon';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';

type Props = {
  accessibilityLabel: string;
  /** Anything that names no corner counts as the top right. */
  position?: string;
  onPress?: () => void;
  Icon?: IconComponent;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A faint quarter disc in a corner of a page, over content that is not ours. */
export function CornerButton({ position = '', Icon, iconColor = white, iconStyle, ...button }: Props) {
  const size = useAppSelector(isLargeScreen) ? ACCESSIBILITY_VALID_HEIGHT : 43;
  const { radius, ...corner } = isCorner(position) ? CORNERS[position] : CORNERS.topRight;
  return (
    <Touchable {...button} style={[styles.button, corner, { width: size, height: size, [radius]: 1000 }]}>
      {Icon && (
        <Icon fill={iconColor} style={[styles.icon, corner, { width: size - 7, height: size - 7 }, iconStyle]} />
      )}
    </Touchable>
  );
}

/**
 * `radius` is the corner opposite the anchored one: `topLeft` rounds the bottom right. The 1000 it
 * is set to is far more than a side of 43, so the curve takes up the whole square.
 */
const CORNERS = {
  topRight: { top: 0, right: 0, radius: 'borderBottomLeftRadius' },
  topLeft: { top: 0, left: 0, radius: 'borderBottomRightRadius' },
  bottomLeft: { bottom: 0, left: 0, radius: 'borderTopRightRadius' },
  bottomRight: { bottom: 0, right: 0, radius: 'borderTopLeftRadius' },
};

/**
 * `Object.hasOwn` turns away inherited names such as `toString`, which `in` would accept although
 * they carry no offsets.
 */
const isCorner = (position: string): position is keyof typeof CORNERS => Object.hasOwn(CORNERS, position);

const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 9999, backgroundColor: 'rgba(235, 232, 231, 0.4)' },
  icon: { position: 'absolute', padding: 9 },
});
