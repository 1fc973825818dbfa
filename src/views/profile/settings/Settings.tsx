import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';
import { DisconnectButton } from '#/views/components/user/DisconnectButton';

export function Settings() {
  const t = useTranslation();
  return (
    <PlaceholderPage title={t('global-user:menu-bar.header.settings')}>
      <DisconnectButton btnStyle={styles.logout} />
    </PlaceholderPage>
  );
}

const styles = StyleSheet.create({ logout: { alignSelf: 'center', marginBottom: 48 } });
