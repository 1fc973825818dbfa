/*
 * Renders the account creation message as a heading, with the given e-mail in bold on a line of
 * its own. `minHeight` only reserves room, so a text that wraps further still grows past it.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

export function NewAccountNotice({ email, minHeight = 65 }: { email: string; minHeight?: number }) {
  const t = useTranslation();
  return (
    <Text role="heading" style={[styles.notice, { minHeight }]}>
      {`${t('global-user:login.accountCreateMessage')}\n`}
      <Text style={styles.email}>{email}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  notice: { fontSize: 20, lineHeight: 26, textAlign: 'center', color: white },
  email: { fontWeight: 'bold' },
});
