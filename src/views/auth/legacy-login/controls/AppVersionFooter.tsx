import { StyleSheet } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

export function AppVersionFooter({ appVersion }: { appVersion?: string }) {
  return <Text style={styles.version}>V.{appVersion}</Text>;
}

const styles = StyleSheet.create({
  version: { position: 'absolute', right: 10, bottom: 15, fontSize: 12, color: white },
});
