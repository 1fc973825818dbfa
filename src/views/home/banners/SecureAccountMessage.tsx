import { StyleSheet } from 'react-native';
import { getUserProfile } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { InlinePlaceholder } from '#/views/components/InlinePlaceholder';

export function SecureAccountMessage() {
  const isSecured = useAppSelector((state) => getUserProfile(state).isAccountSecured);
  return isSecured ? null : <InlinePlaceholder feature="Securing your account" style={styles.block} />;
}

const styles = StyleSheet.create({ block: { margin: 16, marginBottom: 0 } });
