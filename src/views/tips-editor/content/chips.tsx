/*
 * Draws a chip, a short text in a rounded frame with an optional cross to remove it. The general
 * chip takes its colours, the side of the cross and style overrides from its caller. The second
 * one is a preset of it, with a small cross in a ringed disc on the left. Neither holds state: a
 * press on the cross only calls the handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { ValueOf } from '#/models/types';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Text } from '#/views/components/text/Text';

export const ICON_POSITION = { LEFT: 'left', RIGHT: 'right' } as const;

type Look = {
  text?: string;
  /** Fills the chip. */
  mainColor?: string;
  /**
   * Used for the border, the text and the cross alike, so it has to stand out against the fill.
   */
  secondaryColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type ChipCloseIconProps = Look & {
  /** Without it there is no cross. */
  onClosePress?: () => void;
  iconPosition?: ValueOf<typeof ICON_POSITION>;
  iconStyle?: StyleProp<ViewStyle>;
  closeStyle?: StyleProp<ViewStyle>;
};

export function ChipCloseIcon({
  text = '',
  mainColor,
  secondaryColor,
  style,
  textStyle,
  onClosePress,
  iconPosition = ICON_POSITION.RIGHT,
  iconStyle,
  closeStyle,
}: ChipCloseIconProps) {
  // Goes in front of the chip's text in the cross's label, as in 'Remove: Bulbs'. Several chips
  // stand side by side, and their crosses could not be told apart by the word alone.
  const remove = useTranslation()('global-user:imageChooser.remove');
  return (
    <View
      style={[
        styles.chip,
        iconPosition === ICON_POSITION.LEFT && styles.crossFirst,
        { backgroundColor: mainColor, borderColor: secondaryColor },
        style,
      ]}
    >
      <Text numberOfLines={1} style={[styles.text, { color: secondaryColor }, textStyle]}>
        {text}
      </Text>
      {onClosePress && (
        <IconButton
          Icon={CloseIcon}
          fill={secondaryColor}
          accessibilityLabel={`${remove}: ${text}`}
          onPress={onClosePress}
          iconStyle={[styles.cross, iconStyle]}
          style={[styles.close, closeStyle]}
        />
      )}
    </View>
  );
}

/** Its cross stands in a disc, left of the text. */
export function RemovableChip({ onRemove, ...chip }: Look & { onRemove?: () => void }) {
  // The caller's look is spread first, so it cannot override the side or the styles of the cross.
  // Without `onRemove` the chip has no cross. The disc takes the same colour as the chip's border.
  return (
    <ChipCloseIcon
      {...chip}
      iconPosition={ICON_POSITION.LEFT}
      onClosePress={onRemove}
      closeStyle={[styles.disc, { borderColor: chip.secondaryColor }]}
      iconStyle={styles.smallCross}
    />
  );
}

/**
 * `crossFirst` reverses the row, so the cross appears on the left although it comes after the text
 * in the tree. The radii are half the heights, 17 of 34 and 10 of 20, which gives the chip round
 * ends and makes the close button a circle.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    maxWidth: '100%',
    height: 34,
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
  },
  crossFirst: { flexDirection: 'row-reverse', paddingLeft: 8 },
  text: { flexShrink: 1, fontSize: 15 },
  close: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  cross: { width: 12, height: 12 },
  disc: { borderWidth: 1 },
  smallCross: { width: 8, height: 8 },
});
