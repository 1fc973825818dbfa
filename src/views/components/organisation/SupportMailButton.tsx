/*
 * Draws a button that opens a mail to the support address, with the app's name in the subject.
 * Name and address come from the store, the default colours from the design.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getApplicationDisplayName, getSupportEmail } from '#/models/launch/appInfo';
import { composeMail } from '#/platform/system/mailComposer';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

type Props = Pick<RoundedButtonProps, 'text' | 'bgColor' | 'textColor' | 'textStyle' | 'btnStyle'> & { design: Design };

export function SupportMailButton({ design, ...props }: Props) {
  const bgColor = props.bgColor ?? design.mainColor;
  const textColor = props.textColor ?? design.mainColorText;
  const t = useTranslation();
  // `||` also replaces an empty name, which `??` would let through.
  const appName = useAppSelector(getApplicationDisplayName) || 'Kelvora Training';
  const supportEmail = useAppSelector(getSupportEmail) ?? '';

  // If the mail can't be composed, the toast shows the address, so the user can still write to it
  // by other means.
  const write = () =>
    composeMail({ recipient: supportEmail, subject: t('global-user:menu-bar.support.subject', { appName }) }).catch(
      () => toast({ type: TOAST_TYPE.WARNING, text: t('global-user:menu-bar.support.errorMessage', { supportEmail }) }),
    );

  // The colours follow the spread, or an undefined one in `props` would undo its default.
  return <RoundedButton {...props} bgColor={bgColor} textColor={textColor} onPress={write} />;
}
