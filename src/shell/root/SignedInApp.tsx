import CloudOff from 'lucide-react-native/icons/cloud-off';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';
import { PageLoader } from './PageLoader';
import { loadSignedInBundle, useSignedInBundle } from './signedInBundle';

/** The drawer, once its code has been downloaded. */
export function SignedInApp() {
  const t = useTranslation();
  const { mainColor } = useAppSelector(getDesign);
  const { code, hasFailed } = useSignedInBundle(true);

  if (code) return <code.DrawerLoggedNavigator />;
  if (!hasFailed) return <PageLoader color={mainColor} />;
  return (
    <View style={styles.failure}>
      <CloudOff size={48} color={darkGrey300} aria-hidden />
      <Text role="alert" style={styles.text}>
        {t('global-user:toast.error')}
      </Text>
      <RoundedButton text={t('global-user:retry')} look="primary" onPress={loadSignedInBundle} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32, backgroundColor: white },
  text: { fontSize: 16, textAlign: 'center', color: darkGrey500 },
});
