/*
 * Shows a label with an icon in a coloured box. The severity picks a look from a table, and single
 * properties override parts of it before the rest goes on to `LabelWithIcon`. Without a severity,
 * only what the caller passes gives it colour or an icon.
 */
import { StyleSheet, View } from 'react-native';
import { LabelWithIcon, type LabelWithIconProps } from '../form/labels';
import type { IconComponent } from '../icons/icon';
import * as palette from '../theme/palette';
import { ErrorIcon, InfoIcon, SuccessIcon, WarningIcon } from './messageIcons';

/**
 * The constant and the type share a name, so `Severity.ERROR` works as a value and `Severity` as
 * the union of 0 to 5.
 */
export const Severity = { INFO: 0, WARNING: 1, ERROR: 2, SUCCESS: 3, DISCRET: 4, CLOSED: 5 } as const;
export type Severity = (typeof Severity)[keyof typeof Severity];

type Look = { backgroundColor?: string; color?: string; Icon?: IconComponent };

/**
 * `Record` makes the compiler ask for an entry here whenever a severity is added. An entry may
 * still leave out its icon, as `DISCRET` does.
 */
const LOOKS: Record<Severity, Look> = {
  [Severity.INFO]: { backgroundColor: palette.kelvoraBlue100, color: palette.kelvoraBlue500, Icon: InfoIcon },
  [Severity.WARNING]: { backgroundColor: palette.kelvoraYellow100, color: palette.kelvoraBrown500, Icon: WarningIcon },
  [Severity.ERROR]: { backgroundColor: palette.kelvoraPink100, color: palette.altDangerousRed, Icon: ErrorIcon },
  [Severity.SUCCESS]: { backgroundColor: palette.validationGreen200, color: '#12875D', Icon: SuccessIcon },
  [Severity.DISCRET]: { backgroundColor: palette.darkGrey100, color: palette.darkGrey300 },
  [Severity.CLOSED]: { backgroundColor: palette.darkBlue100, color: palette.darkGrey400, Icon: WarningIcon },
};

/**
 * `iconFill` is withheld from callers because the icon takes the same colour as the text.
 */
type Props = Omit<LabelWithIconProps, 'iconFill'> & Look & { severity?: Severity; isIconDisabled?: boolean };

/** A status in a line of its own, coloured by its severity. */
export function Message({
  severity,
  Icon,
  backgroundColor,
  color,
  isIconDisabled,
  style,
  iconStyle,
  labelTextStyle,
  ...label
}: Props) {
  // Compared with undefined because `INFO` is 0, which a plain truth test would take for no
  // severity.
  const look = severity === undefined ? {} : LOOKS[severity];
  // May stay undefined; the text then gets no colour from here and keeps the one `LabelWithIcon`
  // gives it.
  const ink = color ?? look.color;
  return (
    <View style={[styles.box, { backgroundColor: backgroundColor ?? look.backgroundColor }, style]}>
      <LabelWithIcon
        {...label}
        Icon={isIconDisabled ? undefined : (Icon ?? look.Icon)}
        iconFill={ink}
        iconStyle={[styles.icon, iconStyle]}
        labelTextStyle={[styles.text, !!ink && { color: ink }, labelTextStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 5,
  },
  icon: { width: 12, height: 12 },
  text: { fontSize: 12, fontWeight: '600', textAlign: 'center' },
});
