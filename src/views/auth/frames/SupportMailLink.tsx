import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getSupportEmail } from '#/models/launch/appInfo';
import { composeMail } from '#/platform/system/mailComposer';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';
import { InlineLink } from '../links/InlineLink';

export function SupportMailLink({ subject = '', body = '' }: { subject?: string; body?: string }) {
  const t = useTranslation();
  const supportEmail = useAppSelector(getSupportEmail);
  if (!supportEmail) return null;

  const writeToSupport = () =>
    composeMail({
      recipient: supportEmail,
      subject: t('global-user:login.secureAccount.validation.support.subject', { defaultValue: subject }),
      body: t('global-user:login.secureAccount.validation.support.body', { defaultValue: body }),
    }).catch(() =>
      toast({ type: TOAST_TYPE.WARNING, text: t('global-user:menu-bar.support.errorMessage', { supportEmail }) }),
    );

  return (
    <Text numberOfLines={2} style={styles.line}>
      {t('global-user:login.secureAccount.validation.support.contactSupport')}
      <InlineLink onPress={writeToSupport}>{supportEmail}</InlineLink>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, bottom: 10, fontSize: 10, textAlign: 'center', color: darkBlue500 },
});
