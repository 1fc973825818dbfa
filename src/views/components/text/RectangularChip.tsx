/*
 * Dresses `IconTextInfo` as a small white-on-translucent chip that holds either a text or a tick.
 * Presses and touch area are passed on to it, so the chip too is a button only with `onPress`.
 */
import Check from 'lucide-react-native/icons/check';
import { type Insets, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { lineIcon } from '../icons/icon';
import { white } from '../theme/palette';
import { IconTextInfo } from './IconTextInfo';

type Props = {
  /**
   * Left out when `showIcon` is set, even if both are given.
   */
  text?: string;
  /** A tick in place of the text. */
  showIcon?: boolean;
  onPress?: () => void;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Made once, outside the component: a new component type at each render would make React mount the
 * icon anew.
 */
const AchievedIcon = lineIcon(Check, { strokeWidth: 3 });

/** A small translucent label, made to lie over a picture. */
export function RectangularChip({ text, showIcon, style, textStyle, ...press }: Props) {
  return (
    <IconTextInfo
      {...press}
      {...(showIcon ? { Icon: AchievedIcon, iconColor: white, iconSize: 12 } : { text })}
      textColor={white}
      style={[styles.chip, style]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  chip: { height: 18, paddingHorizontal: 5, borderRadius: 4, backgroundColor: 'rgba(21, 45, 67, 0.3)' },
  text: { fontSize: 10, fontWeight: '600' },
});
