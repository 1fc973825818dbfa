/*
 * Draws the body of a toast: an icon, two lines of text and a close button, with a coloured bar on
 * the left. The three exported components differ only in icon and colour and leave the layout to
 * `MessageToast`. Showing and removing the toast is up to the caller, who learns of the close
 * button through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '../buttons/IconButton';
import { CloseIcon } from '../icons/CloseIcon';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import { dangerousRed500, darkGrey300, darkGrey500, kelvoraBrown500, validationGreen500 } from '../theme/palette';
import { ErrorIcon, SuccessIcon, WarningIcon } from './messageIcons';

type Props = { title?: string; description?: string; onClose?: () => void };

/**
 * Icon and colour come after the spread, so the props can't change what marks the kind of toast.
 */
export const MessageToastSuccess = (props: Props) => (
  <MessageToast {...props} Icon={SuccessIcon} color={validationGreen500} />
);

export const MessageToastWarning = (props: Props) => (
  <MessageToast {...props} Icon={WarningIcon} color={kelvoraBrown500} />
);

export const MessageToastError = (props: Props) => <MessageToast {...props} Icon={ErrorIcon} color={dangerousRed500} />;

/**
 * Both texts are drawn even when undefined, so a toast with only a title keeps the gap below it.
 * The close button, too, is there with or without `onClose`.
 */
function MessageToast({ title, description, onClose, Icon, color }: Props & { Icon: IconComponent; color: string }) {
  const t = useTranslation();
  return (
    <View style={[styles.row, { borderLeftColor: color }]}>
      <Icon fill={color} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <IconButton
        Icon={CloseIcon}
        accessibilityLabel={t('global-user:close')}
        fill={darkGrey300}
        iconStyle={styles.cross}
        onPress={onClose}
      />
    </View>
  );
}

/**
 * `texts` grows into the spare width, which pushes the button to the right end, and shrinks so
 * that long text wraps instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 12, borderLeftWidth: 6 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2, marginLeft: 12, marginRight: 50 },
  title: { fontSize: 14, fontWeight: '600', color: darkGrey500 },
  description: { fontSize: 13, color: darkGrey300 },
  cross: { width: 14, height: 14 },
});
