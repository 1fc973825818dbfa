/*
 * Lays out a session's page as a centred column with an optional footer, and supplies the two
 * buttons that go into that footer. A screen passes its buttons as `footer`, and they are set in a
 * row as wide as the column above. Both buttons are a RoundedButton with preset looks that the
 * caller's props can override.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { shadowsTop } from '#/views/components/theme/elevation';
import { lightGrey, white } from '#/views/components/theme/palette';
import { BackIcon } from './sessionIcons';

type Props = { children: ReactNode; footer?: ReactNode; contentContainerStyle?: StyleProp<ViewStyle> };

/** A white column, above a footer of buttons. */
export function SessionScreenContainer({ children, footer, contentContainerStyle }: Props) {
  return (
    <View style={styles.frame}>
      <View style={[styles.column, styles.content, contentContainerStyle]}>{children}</View>
      {footer && (
        <View style={styles.footer}>
          <View style={[styles.column, styles.row]}>{footer}</View>
        </View>
      )}
    </View>
  );
}

/**
 * The press goes through useOwnPress, so that the end of a double press on the previous screen's
 * button does not trigger this one. The wrapped handler has to come after the spread props, or the
 * caller's bare `onPress` would replace it.
 */
export function FooterButton(props: RoundedButtonProps) {
  const onPress = useOwnPress(props.onPress);
  const look = { textStyle: styles.label, btnStyle: styles.rest };
  return <RoundedButton look="primary" size="large" {...look} {...props} onPress={onPress} />;
}

/**
 * An arrow has no text to read out, so the translated label names the button for screen readers.
 */
export function FooterBackButton(props: RoundedButtonProps) {
  const label = useTranslation()('global-user:back');
  const look = { Icon: BackIcon, iconStyle: styles.arrow, btnStyle: styles.round };
  return <RoundedButton look="primary" accessibilityLabel={label} {...look} {...props} />;
}

/**
 * The column stops at 650. On a window 1000 wide, 175 of the grey frame shows on either side,
 * while the footer's white still runs the full width.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', backgroundColor: lightGrey },
  column: { width: '100%', maxWidth: 650 },
  content: { flex: 1, backgroundColor: white },
  footer: { width: '100%', height: 70, alignItems: 'center', backgroundColor: white, ...shadowsTop.lvl5 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 24,
  },
  rest: { flex: 1 },
  label: { fontSize: 17, fontWeight: 'bold' },
  round: { width: 42, height: 42, paddingHorizontal: 0 },
  arrow: { width: 22, height: 22 },
});
