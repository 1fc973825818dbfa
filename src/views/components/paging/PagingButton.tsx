/*
 * Draws one round icon button whose direction picks both its chevron and its translated label.
 * Size, colours and the disabled state come from the caller, and a press is passed on without its
 * event.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '../buttons/IconButton';
import { lineIcon } from '../icons/icon';

type Props = {
  /**
   * A further direction needs an entry in `ICONS` and a `global-user` text of the same name.
   */
  direction: keyof typeof ICONS;
  onPress: () => void;
  disabled?: boolean;
  /**
   * The diameter. The icon takes 15/36 of it: 15 at 36, 20 at 48.
   */
  size?: number;
  color?: string;
  /**
   * Overrides the round shape, but not the opacity of a disabled button, which comes after it.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * Made once, outside the component, so that a render does not hand over a new icon type and mount
 * the icon again.
 */
const ICONS = { back: lineIcon(ChevronLeft, { strokeWidth: 3 }), next: lineIcon(ChevronRight, { strokeWidth: 3 }) };

/** The round button to the previous or the next page. */
export function PagingButton({ direction, onPress, disabled, size = 36, color, style }: Props) {
  const label = useTranslation()(`global-user:${direction}`);
  return (
    <IconButton
      Icon={ICONS[direction]}
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={() => onPress()}
      showsPressFirst
      disabled={disabled}
      fill={color}
      iconStyle={{ width: (size * 15) / 36, height: (size * 15) / 36 }}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }, style, disabled && styles.disabled]}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.2 },
});
