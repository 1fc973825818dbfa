import MailCheck from 'lucide-react-native/icons/mail-check';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, passwordAccent, white } from '#/views/components/theme/palette';
import { NewPasswordField, type NewPasswordProps } from '../fields/NewPasswordField';
import { PasswordRulesError, StepError } from './stepErrors';

type Props = NewPasswordProps & {
  email: string;
  emailSent?: boolean;
  errorPassword?: boolean;
  errorChangePassword?: boolean;
  /** The new password was tried before the link of the mail had been opened. */
  invalidLogin?: boolean;
};

/** The choice of a new password, then the notice of the mail that confirms it. */
export function ChangePasswordBloc({
  email,
  emailSent,
  errorPassword,
  errorChangePassword,
  invalidLogin,
  ...newPassword
}: Props) {
  const t = useTranslation();

  if (emailSent) {
    return (
      <View style={styles.card}>
        <MailCheck width={130} height={100} strokeWidth={1.25} color={passwordAccent} style={styles.icon} aria-hidden />
        <Text role="status" style={styles.notice}>
          {t('global-user:login.emailTo')} <Text style={styles.email}>{email}</Text>
          {`\n${t('global-user:login.emailConfirm')}`}
        </Text>
        {invalidLogin && <StepError>{t('global-user:login.changePasswordEmailConfirm')}</StepError>}
      </View>
    );
  }

  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('global-user:login.chooseNewPasswordText')}
      </Text>
      <NewPasswordField
        {...newPassword}
        testID="login.default.change.password.input"
        infosColor={newPassword.accountCreationColor}
      />
      {(errorPassword || errorChangePassword) && <PasswordRulesError {...newPassword} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The panel is usually of a light colour, on which white text alone could not be read.
  card: { marginTop: -30, marginHorizontal: -8, padding: 20, borderRadius: 20, backgroundColor: darkBlue500 },
  title: { marginBottom: 12, fontSize: 18, fontWeight: '600', textAlign: 'center', color: white },
  icon: { alignSelf: 'center', marginBottom: 8 },
  notice: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: white },
  email: { fontWeight: 'bold' },
});
